/*
 * Registers the look-up card as a light box that can open over any screen. Opening it builds one
 * model with two halves, the card's state and the translation's, and a delegate that works on
 * both. Mounting hands the request to the delegate and starts the search; the view then draws from
 * the two halves. Closing goes through the `closePopup` passed in by the opener.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTranslateScreen } from "../translate/ObservableTranslateScreen";
import { ObservablePopupLookupScreen } from "./ObservablePopupLookupScreen";
import { PopupLookup } from "./PopupLookup";
import { PopupLookupDelegate } from "./PopupLookupDelegate";
import type { PopupRequest } from "./PopupRequest";

class ObservableGlobalLookupScreen extends ObservableScreen {
  readonly popup = new ObservablePopupLookupScreen(true);
  /**
   * Set in the constructor because its languages come with the request; either may be undefined.
   */
  readonly translate: ObservableTranslateScreen;

  constructor(languageCode?: string, explainedIn?: string) {
    super();
    this.translate = new ObservableTranslateScreen(languageCode, explainedIn);
  }
}

interface Params {
  args: PopupRequest;
  closePopup(): void;
}

/**
 * Merges this screen's parameters into the shared map, so that `passedProps` is typed by the
 * screen's name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.POPUP_LOOK_UP]: Params;
  }
}

/** The look-up card over any screen of the app. */
export const PopupLookupScreenContainer = defineLightBox({
  name: ScreenName.POPUP_LOOK_UP,
  model: ({ passedProps }) =>
    new ObservableGlobalLookupScreen(passedProps.args.languageCode, passedProps.args.explainedIn),
  delegate: (screen) =>
    new PopupLookupDelegate(screen, screen.observableScreen, {
      closePopup: screen.passedProps.closePopup,
      getSource: "global",
    }),
  onMount: ({ screenDelegate, passedProps: { args } }) => {
    screenDelegate.setUp();
    // Must come before `prepareAndSearch`, which takes no arguments and so can't receive the
    // request itself.
    screenDelegate.showPopup(args, args.text);
    screenDelegate.prepareAndSearch();
  },
  onUnmount: ({ screenDelegate }) => screenDelegate.stopSound(),
  onBack: ({ observableScreen, screenDelegate }) => {
    // Both flags are read before anything is hidden, so the result still tells what was open. With
    // both open, one step back closes the edit view and leaves the dictionary.
    const { showEditSubFull, showDictionaryFull } = observableScreen.popup;
    if (showEditSubFull) screenDelegate.hideEditSubFull();
    else if (showDictionaryFull) screenDelegate.hideDictionaryFull();
    return showEditSubFull || showDictionaryFull;
  },
  view: ({ observableScreen, screenDelegate, passedProps }) => (
    <Screen observableScreen={observableScreen} disableForceUseSafeAreaView>
      <PopupLookup
        screenLayout={observableScreen.screenLayout}
        observableScreen={observableScreen.popup}
        observableTranslateScreen={observableScreen.translate}
        screenDelegate={screenDelegate}
        closePopup={passedProps.closePopup}
      />
    </Screen>
  ),
});
