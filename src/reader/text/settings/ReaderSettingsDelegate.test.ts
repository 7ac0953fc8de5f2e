import { Theme } from "@/core/enums/Theme";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { ObservableThemeStore } from "@/core/store/ObservableThemeStore";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import { ReaderSettingsDelegate } from "./ReaderSettingsDelegate";

test("the reader follows the device again once the learner wants what the device has", () => {
  const userStore = new ObservableUserStore();
  const themeStore = new ObservableThemeStore();
  themeStore.systemTheme = Theme.DARK;
  userStore.setUser({ userId: "1", email: "a@b.c", username: "a", extraData: [] });
  const eventBus = {
    request: async (_: unknown, { user }: { user: object }) => userStore.existingCurrentUser.update(user),
  } as unknown as EventBus;
  const observableScreen = new ObservableClipboardReaderScreen();
  const delegate = new ReaderSettingsDelegate(
    createFakeScreen({ observableScreen, eventBus, rootStore: { userStore, themeStore } }),
  );
  const getTrigger = () => userStore.currentUser?.getSetting(UserExtraDataName.GLOBAL_THEME);
  expect(delegate.theme).toBe(Theme.DARK);
  delegate.changeDarkTheme();
  expect([delegate.theme, getTrigger()]).toEqual([Theme.LIGHT, { trigger: ThemeTrigger.ALWAYS_LIGHT }]);
  delegate.changeDarkTheme();
  expect([delegate.theme, getTrigger()]).toEqual([Theme.DARK, { trigger: ThemeTrigger.SYSTEM }]);
});
