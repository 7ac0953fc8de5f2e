/*
 * Registers the tutorial under its screen name by joining three parts: a model built from the
 * passed props, a delegate for the learner's actions, and a view that receives both.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableQuickTutorialScreen } from "./ObservableQuickTutorialScreen";
import { QuickTutorialScreen } from "./QuickTutorialScreen";
import { QuickTutorialScreenDelegate } from "./QuickTutorialScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.QUICK_TUTORIAL_SCREEN]: {
      /** Starts with the pictures at once. */
      isPassFirstScreen?: boolean;
    };
  }
}

export const QuickTutorialScreenContainer = defineScreen({
  name: ScreenName.QUICK_TUTORIAL_SCREEN,
  // Opened without `isPassFirstScreen`, the model falls back to `false` and begins with the
  // introduction instead of the slides.
  model: ({ passedProps }) => new ObservableQuickTutorialScreen(passedProps.isPassFirstScreen),
  delegate: ({ observableScreen, navigatorDelegate }) =>
    new QuickTutorialScreenDelegate(observableScreen, navigatorDelegate),
  view: ({ observableScreen, screenDelegate }) => (
    <QuickTutorialScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
