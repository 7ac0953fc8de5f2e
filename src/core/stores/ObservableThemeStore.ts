import { Theme } from "../enums/Theme";
import { ObservableStore } from "../store/ObservableStore";

/** Screens are drawn light, whatever the device prefers; some ask for the dark set themselves. */
export class ObservableThemeStore extends ObservableStore {
  readonly theme: Theme = Theme.LIGHT;
  readonly themeDark: Theme = Theme.DARK;

  override reset(): void {}
}
