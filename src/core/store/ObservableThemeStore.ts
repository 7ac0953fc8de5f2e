import { computed, observable } from "mobx";
import { appearance } from "@/platform/appearance";
import { config } from "../config/config";
import { Theme } from "../enums/Theme";
import { ThemeTrigger } from "../enums/ThemeTrigger";
import { ObservableStore } from "./ObservableStore";

export class ObservableThemeStore extends ObservableStore {
  readonly themeDark: Theme = Theme.DARK;
  /** What the learner has chosen. */
  @observable accessor trigger: ThemeTrigger = config.user.defaultThemeSettings.trigger;
  /** What the device prefers. On phones it says so only while the app follows it. */
  @observable accessor systemTheme: Theme = appearance.getColorScheme() === "dark" ? Theme.DARK : Theme.LIGHT;

  /** The theme of all screens but those that bring their own. */
  @computed get theme(): Theme {
    if (this.trigger === ThemeTrigger.SYSTEM) return this.systemTheme;
    return this.trigger === ThemeTrigger.ALWAYS_DARK ? Theme.DARK : Theme.LIGHT;
  }

  override reset(): void {}
}
