import { createElement, Fragment } from "react";
import { developerMode } from "@/state/settings/developerMode";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { InfoSettingScreenDelegate, ObservableInfoSettingScreen } from "./InfoSettingScreenDelegate";

test.each([
  { code: "opensesame", typed: "opensesame", isOn: true },
  { code: "opensesame", typed: "Opensesame", isOn: false },
  { code: "opensesame", typed: "opensesame ", isOn: false },
  { code: undefined, typed: "", isOn: false },
  { code: "", typed: "", isOn: false },
])("developer mode with the code $code, after typing $typed: $isOn", async ({ code, typed, isOn }) => {
  await developerMode.set(false);
  const screen = new ObservableInfoSettingScreen();
  const dialogs = createFakeDialogs({
    confirm({ onConfirm }) {
      screen.codeDevMod = typed;
      onConfirm();
    },
  });
  new InfoSettingScreenDelegate(screen, dialogs, code).inputCodeToOpenDevMode(createElement(Fragment));
  expect([screen.isDevMob, await developerMode.isOn()]).toEqual([isOn, isOn]);
});
