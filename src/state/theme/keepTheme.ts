import { autorun, reaction, runInAction } from "mobx";
import { ThemeTrigger } from "@/core/enums/ThemeTrigger";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import type { RootStores } from "@/core/store/RootStores";
import { appearance } from "@/platform/appearance";

/** `public/theme.js` reads it too. */
const KEY = "THEME";

/** Shows the app in the theme that its learner has chosen, and from the first moment of the next start. */
export async function keepTheme({
  themeStore,
  userStore,
}: Pick<RootStores, "themeStore" | "userStore">): Promise<void> {
  const choose = (trigger: ThemeTrigger) =>
    runInAction(() => {
      themeStore.trigger = trigger;
    });
  reaction(
    () => userStore.currentUser && userStore.settings.themeSettings.trigger,
    (trigger) => {
      if (!trigger) return;
      choose(trigger);
      void KeyValueStorage.saveString(KEY, trigger);
    },
    { fireImmediately: true },
  );
  const last = await KeyValueStorage.getString(KEY).catch(() => undefined);
  const known = Object.values(ThemeTrigger).find((trigger) => trigger === last);
  if (known && !userStore.currentUser) choose(known);
  autorun(() => {
    const { followsSystem, theme } = themeStore;
    appearance.setColorScheme(followsSystem ? "auto" : theme);
  });
}
