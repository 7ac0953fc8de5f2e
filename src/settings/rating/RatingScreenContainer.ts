import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { ReportBugDelegate } from "../contact/ReportBugDelegate";
import { ObservableRatingScreen } from "./ObservableRatingScreen";
import { RatingScreen } from "./RatingScreen";
import { RatingScreenDelegate } from "./RatingScreenDelegate";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** `onBack` goes on with what the question interrupted. */
    [ScreenName.RATING_SCREEN]: { onBack?(): void; momentFrom?: string };
  }
}

export const RatingScreenContainer = defineScreen({
  name: ScreenName.RATING_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.RATING_SCREEN, {
    visible: false,
    testID: "THEME_TOP_BAR",
  }),
  model: ({ componentId, passedProps }) => new ObservableRatingScreen(componentId, passedProps.momentFrom),
  delegate: ({ props, passedProps, observableScreen, screenFactory, navigatorDelegate }) =>
    new RatingScreenDelegate(
      observableScreen,
      props.rootStore.globalVarStore,
      new ReportBugDelegate(props.rootStore.userStore),
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
      passedProps.onBack,
    ),
  onBack: ({ screenDelegate }) => {
    screenDelegate.leave();
    return true;
  },
  view: RatingScreen,
});
