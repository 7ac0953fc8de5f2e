import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import type { LightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { useShownRecord } from "@/ui-framework/dialogs/frame/useShownRecord";
import { ReviewGradeTooltip } from "./ReviewGradeTooltip";

export const LightBoxReviewGradeTooltip = observer(function LightBoxReviewGradeTooltip(
  props: LightBoxViewProps,
) {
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
