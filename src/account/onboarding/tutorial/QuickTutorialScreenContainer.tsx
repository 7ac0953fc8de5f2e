import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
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
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.QUICK_TUTORIAL_SCREEN, { visible: false }),
  model: ({ componentId, passedProps }) =>
    new ObservableQuickTutorialScreen(componentId, passedProps.isPassFirstScreen),
  delegate: ({ observableScreen, navigatorDelegate }) =>
    new QuickTutorialScreenDelegate(observableScreen, navigatorDelegate),
  view: ({ observableScreen, screenDelegate }) => (
    <QuickTutorialScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
