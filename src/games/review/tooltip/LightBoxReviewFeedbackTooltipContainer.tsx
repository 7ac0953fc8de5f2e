/*
 * Registers the feedback tooltip as a light box and gives it a theme: the opener's if there is
 * one, otherwise the surrounding one.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { onDialogBack } from "@/ui-framework/dialogs/frame/onDialogBack";
import { ThemeProvider, useTheme } from "@/ui-framework/styles/ThemeContext";
import { LightBoxReviewFeedbackTooltip } from "./LightBoxReviewFeedbackTooltip";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** In place of the app's theme. */
    [ScreenName.LIGHT_BOX_REVIEW_FEEDBACK_TOOLTIP]: { theme?: Theme };
  }
}

export const LightBoxReviewFeedbackTooltipContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_REVIEW_FEEDBACK_TOOLTIP,
  onBack: onDialogBack,
  view: (screen) => {
    // Read outside the new provider, so this is the surrounding theme. The hook has to run at each
    // drawing, even when the opener's theme replaces its result.
    const theme = useTheme();
    return (
      <ThemeProvider theme={screen.passedProps.theme ?? theme}>
        <LightBoxReviewFeedbackTooltip {...toLightBoxViewProps(screen)} />
      </ThemeProvider>
    );
  },
});
