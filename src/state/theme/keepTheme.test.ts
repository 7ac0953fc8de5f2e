/*
 * Plays several starts of the app on one device and checks which theme shows before sign-in, after
 * a choice, during a preview and for another learner. The stores are made anew for each start, so
 * a choice reaches the next one through the stored value alone.
 */
import { runInAction } from "mobx";
import { Theme } from "@/core/enums/Theme";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { toSettingRows } from "../settings/saveUserSettings";
import type { UserRecord } from "../user/ObservableUser";
import { ObservableUserStore } from "../user/ObservableUserStore";
import { keepTheme } from "./keepTheme";

/** The app after a start on this device. */
async function start() {
  const stores = { themeStore: new ObservableThemeStore(), userStore: new ObservableUserStore() };
  // A dark system differs from the light default, which shows that the system has no say until the
  // learner chooses to follow it.
  stores.themeStore.systemTheme = Theme.DARK;
  await keepTheme(stores);
  const signIn = (userId: string, trigger?: ThemeTrigger) => {
    // Without a trigger there are no rows, as for a learner who has never chosen.
    const extraData = trigger ? toSettingRows({ [UserExtraDataName.GLOBAL_THEME]: { trigger } }) : [];
    stores.userStore.setUser({ userId, email: "a@b.c", username: "a", extraData } as UserRecord);
    return stores.themeStore.theme;
  };
  return { ...stores, signIn };
}

test("the app is light until its learner chooses, and the next start begins with their choice", async () => {
  const first = await start();
  expect(first.themeStore.theme).toBe(Theme.LIGHT);
  expect(first.signIn("1")).toBe(Theme.LIGHT);
  expect(first.signIn("1", ThemeTrigger.SYSTEM)).toBe(Theme.DARK);
  expect(first.signIn("1", ThemeTrigger.ALWAYS_LIGHT)).toBe(Theme.LIGHT);
  expect(first.signIn("1", ThemeTrigger.ALWAYS_DARK)).toBe(Theme.DARK);

  // Nobody has signed in yet, so the dark theme comes from the last choice above.
  const second = await start();
  expect(second.themeStore.theme).toBe(Theme.DARK);
  // What is only being tried shows at once, and is forgotten.
  const preview = (trigger?: ThemeTrigger) =>
    runInAction(() => {
      second.themeStore.preview = trigger;
    });
  preview(ThemeTrigger.ALWAYS_LIGHT);
  expect(second.themeStore.theme).toBe(Theme.LIGHT);
  // A third start is still dark although the second is previewing light.
  expect((await start()).themeStore.theme).toBe(Theme.DARK);
  preview();
  // Another learner of this device has never chosen.
  expect(second.signIn("2")).toBe(Theme.LIGHT);
});
