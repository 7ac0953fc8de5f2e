import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { columnWidths } from "@/core/theme/measures";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { type LightBoxViewProps, toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { onDialogBack } from "@/ui-framework/dialogs/frame/onDialogBack";
import { useShownRecord } from "@/ui-framework/dialogs/frame/useShownRecord";
import { ThemeProvider, useTheme } from "@/ui-framework/styles/ThemeContext";
import { ReviewGradeTooltip } from "./ReviewGradeTooltip";

const LightBoxReviewGradeTooltip = observer(function LightBoxReviewGradeTooltip(props: LightBoxViewProps) {
  // Whoever opened it may want to know when it closes.
  useShownRecord("dialog", props);
  const { width, height } = useWindowDimensions();
  const isBeside = width > height;
  return (
    <LightBoxFrame
      {...props}
      containerStyle={isBeside ? styles.beside : styles.container}
      innerStyle={isBeside ? styles.half : styles.inner}
    >
      <ReviewGradeTooltip
        isBeside={isBeside}
        closeTooltip={() => props.navigatorDelegate.dismissLightBox()}
      />
    </LightBoxFrame>
  );
});

const styles = StyleSheet.create({
  // Above the grade buttons and their title.
  container: { justifyContent: "flex-end", paddingHorizontal: 16, paddingBottom: 180 },
  // Over the card: on a lying screen the buttons stand to its right.
  beside: { justifyContent: "center", paddingHorizontal: 16 },
  half: { width: "49%", alignSelf: "flex-start" },
  inner: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center" },
});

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
    const theme = useTheme();
    return (
      <ThemeProvider theme={screen.passedProps.theme ?? theme}>
        <LightBoxReviewGradeTooltip {...toLightBoxViewProps(screen)} />
      </ThemeProvider>
    );
  },
});
