/*
 * Opens the grade tooltip as a light box and gives it a theme: the one passed by the opener, or
 * else the app's own. The view gets its props from toLightBoxViewProps and not the screen object
 * itself.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { onDialogBack } from "@/ui-framework/dialogs/frame/onDialogBack";
import { ThemeProvider, useTheme } from "@/ui-framework/styles/ThemeContext";
import { LightBoxReviewGradeTooltip } from "./LightBoxReviewGradeTooltip";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** In place of the app's theme. */
    [ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP]: { theme?: Theme };
  }
}

export const LightBoxReviewGradeTooltipContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_REVIEW_GRADE_TOOLTIP,
  onBack: onDialogBack,
  view: (screen) => {
    // Has to be read outside the provider below, since inside it the hook would return the theme
    // already chosen.
    const theme = useTheme();
    return (
      <ThemeProvider theme={screen.passedProps.theme ?? theme}>
        <LightBoxReviewGradeTooltip {...toLightBoxViewProps(screen)} />
      </ThemeProvider>
    );
  },
});
