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
  /** What the learner is trying out, before it is stored. */
  @observable accessor preview: ThemeTrigger | undefined;
  /** What the device prefers. On phones it says so only while the app follows it. */
  @observable accessor systemTheme: Theme = appearance.getColorScheme() === "dark" ? Theme.DARK : Theme.LIGHT;

  @computed get followsSystem(): boolean {
    return this.shown === ThemeTrigger.SYSTEM;
  }

  /** The theme of all screens but those that bring their own. */
  @computed get theme(): Theme {
    if (this.followsSystem) return this.systemTheme;
    return this.shown === ThemeTrigger.ALWAYS_DARK ? Theme.DARK : Theme.LIGHT;
  }

  private get shown(): ThemeTrigger {
    return this.preview ?? this.trigger;
  }

  override reset(): void {}
}
