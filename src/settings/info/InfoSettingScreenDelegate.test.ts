/*
 * Checks which typed codes switch developer mode on, by running the delegate against a fake dialog
 * that answers at once.
 */
import { createElement, Fragment } from "react";
import { developerMode } from "@/state/settings/developerMode";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { InfoSettingScreenDelegate, ObservableInfoSettingScreen } from "./InfoSettingScreenDelegate";

// The match is exact, so a capital letter or a trailing space fails. The last two rows show that
// an empty entry doesn't match a missing or empty code.
test.each([
  { code: "opensesame", typed: "opensesame", isOn: true },
  { code: "opensesame", typed: "Opensesame", isOn: false },
  { code: "opensesame", typed: "opensesame ", isOn: false },
  { code: undefined, typed: "", isOn: false },
  { code: "", typed: "", isOn: false },
])("developer mode with the code $code, after typing $typed: $isOn", async ({ code, typed, isOn }) => {
  // The mode outlives a single case, so it is reset first.
  await developerMode.set(false);
  const screen = new ObservableInfoSettingScreen();
  const dialogDelegate = createFakeDialogs({
    confirm({ onConfirm }) {
      // Has to happen inside confirm, because the delegate clears the field just before it opens
      // the dialog.
      screen.codeDevMod = typed;
      onConfirm();
    },
  });
  const open = createFakeScreen({ observableScreen: screen, dialogDelegate });
  new InfoSettingScreenDelegate(open, code).inputCodeToOpenDevMode(createElement(Fragment));
  expect([screen.isDevMob, await developerMode.isOn()]).toEqual([isOn, isOn]);
});
