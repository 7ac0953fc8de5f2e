import { observable } from "mobx";
import { appearance } from "@/platform/appearance";
import { Theme } from "../enums/Theme";
import { ObservableStore } from "./ObservableStore";

/** Screens are drawn light, whatever the device prefers; some ask for the dark set themselves. */
export class ObservableThemeStore extends ObservableStore {
  readonly theme: Theme = Theme.LIGHT;
  readonly themeDark: Theme = Theme.DARK;
  /** What the device prefers. */
  @observable accessor systemTheme: Theme = appearance.getColorScheme() === "dark" ? Theme.DARK : Theme.LIGHT;

  override reset(): void {}
}
