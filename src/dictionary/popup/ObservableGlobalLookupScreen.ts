/*
 * Holds the state of a look-up that stands by itself: a card marked as global, beside a translate
 * model that takes the two optional constructor arguments as they are.
 */
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";

export class ObservableGlobalLookupScreen extends ObservableScreen {
  readonly popup = new ObservablePopupLookupScreen(true);
  readonly translate: ObservableTranslateScreen;

  constructor(languageCode?: string, explainedIn?: string) {
    super();
    this.translate = new ObservableTranslateScreen(languageCode, explainedIn);
  }
}
