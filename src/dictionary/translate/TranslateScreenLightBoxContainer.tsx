/*
 * Registers the translator as a light box and ties its parts together: the model is built from the
 * passed languages, the factory makes the delegate, and the sheet draws both.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableTranslateLightBox } from "./ObservableTranslateLightBox";
import { TranslateLightBoxFactory } from "./TranslateLightBoxFactory";
import { TranslateLightBoxScreen } from "./TranslateLightBoxScreen";

interface Params {
  from?: string;
  to?: string;
  text?: string;
}

/**
 * Adds this screen's parameters to the shared interface by declaration merging.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TRANSLATE_SCREEN]: Params;
  }
}

/** Translates a text over the current screen. */
export const TranslateScreenLightBoxContainer = defineLightBox({
  name: ScreenName.TRANSLATE_SCREEN,
  factory: TranslateLightBoxFactory<Params>,
  model: ({ passedProps: { from, to } }) => new ObservableTranslateLightBox(from, to),
  // The screen is dismissed only when the delegate's `close` is called, not while it is being
  // made.
  delegate: ({ screenFactory, observableScreen, navigatorDelegate }) =>
    screenFactory.createScreenDelegate(observableScreen, () => navigatorDelegate.dismissScreen()),
  // Runs the first search if a text was passed; without one only the word book and the phonetic
  // table are prepared.
  onMount: ({ screenDelegate, passedProps }) => screenDelegate.prepare(passedProps.text),
  onUnmount: ({ screenDelegate }) => screenDelegate.stopSound(),
  view: ({ observableScreen, screenDelegate }) => (
    <Screen observableScreen={observableScreen} disableForceUseSafeAreaView>
      <TranslateLightBoxScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </Screen>
  ),
});
