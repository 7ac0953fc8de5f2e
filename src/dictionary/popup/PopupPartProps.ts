import type { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import type { PopupColors } from "./initThemeStyle";
import type { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";
import type { PopupLookupDelegate } from "./PopupLookupDelegate";

/** What the parts of the look-up card draw from. */
export interface PopupPartProps {
  colors: PopupColors;
  /** Of the card. */
  width: number;
  observableScreen: ObservablePopupLookupScreen;
  observableTranslateScreen: ObservableTranslateScreen;
  screenDelegate: PopupLookupDelegate;
  closePopup(): void;
}
