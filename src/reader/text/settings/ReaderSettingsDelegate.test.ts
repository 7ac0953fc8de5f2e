/*
 * Tests the dark theme switch against real theme and user stores, with a faked event bus. The
 * steps build on each other, because the stores and the remembered replacement carry over from one
 * press to the next.
 */
import { runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import type { ActionType } from "@/core/actions/ActionType";
import { Theme } from "@/core/enums/Theme";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { toSettingRows } from "@/state/settings/saveUserSettings";
import { keepTheme } from "@/state/theme/keepTheme";
import type { UserRecord } from "@/state/user/ObservableUser";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ReaderSettingsDelegate } from "./ReaderSettingsDelegate";

const { SYSTEM, ALWAYS_LIGHT, ALWAYS_DARK } = ThemeTrigger;

async function open(trigger: ThemeTrigger, userId: string) {
  const rootStore = { themeStore: new ObservableThemeStore(), userStore: new ObservableUserStore() };
  const { themeStore, userStore } = rootStore;
  const change = (extraData: unknown) =>
    userStore.setUser({ userId, email: "a@b.c", username: "a", extraData } as UserRecord);
  const choose = (chosen: ThemeTrigger) =>
    change(toSettingRows({ [UserExtraDataName.GLOBAL_THEME]: { trigger: chosen } }));
  const turnDevice = (theme: Theme) =>
    runInAction(() => {
      themeStore.systemTheme = theme;
    });
  // The device starts dark, so the first press under SYSTEM has to ask for light.
  turnDevice(Theme.DARK);
  choose(trigger);
  await keepTheme(rootStore);
  // Stands in for the server: the edited settings go straight back into the user store, from which
  // the theme is taken.
  const request = async (_: ActionType, { user }: PayloadOf<ActionType.USER__EDIT>) => change(user.extraData);
  const eventBus = { request } as never;
  const { changeDarkTheme } = new ReaderSettingsDelegate(
    createFakeScreen({ eventBus, rootStore, observableScreen: undefined as never }),
  );
  const press = async () => {
    await changeDarkTheme();
    return [themeStore.trigger, themeStore.theme];
  };
  return { press, choose, turnDevice };
}

test("the switch gives back 'Same as device' only in the place of what it has itself put there", async () => {
  const { press, choose, turnDevice } = await open(SYSTEM, "an");
  expect(await press()).toEqual([ALWAYS_LIGHT, Theme.LIGHT]);
  expect(await press()).toEqual([SYSTEM, Theme.DARK]);

  // It never does nothing.
  await press();
  turnDevice(Theme.LIGHT);
  // Going back to SYSTEM would still show light here, so after a short wait the delegate runs
  // again and picks dark.
  expect(await press()).toEqual([ALWAYS_DARK, Theme.DARK]);
  expect(await press()).toEqual([SYSTEM, Theme.LIGHT]);

  // Chosen on another device.
  await press();
  choose(ALWAYS_LIGHT);
  // The remembered replacement was ALWAYS_DARK and no longer matches the trigger, so the switch
  // just turns to the opposite theme.
  expect(await press()).toEqual([ALWAYS_DARK, Theme.DARK]);
  expect(await press()).toEqual([ALWAYS_LIGHT, Theme.LIGHT]);
  // The press after this leaves ALWAYS_DARK remembered for “an”.
  choose(SYSTEM);
  await press();

  // The trigger is the same as the remembered one but the learner is another, so SYSTEM must not
  // come back.
  const next = await open(ALWAYS_DARK, "binh");
  expect(await next.press()).toEqual([ALWAYS_LIGHT, Theme.LIGHT]);
});
