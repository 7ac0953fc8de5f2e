/*
 * Shows the review feedback tooltip inside a light box. The frame passes its theme to the content,
 * and closing the tooltip dismisses the light box through the navigator.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import type { LightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { useShownRecord } from "@/ui-framework/dialogs/frame/useShownRecord";
import { ReviewFeedbackTooltip } from "./ReviewFeedbackTooltip";

export const LightBoxReviewFeedbackTooltip = observer(function LightBoxReviewFeedbackTooltip(
  props: LightBoxViewProps,
) {
  // Whoever opened it may want to know when it closes.
  useShownRecord("dialog", props);
  return (
    <LightBoxFrame {...props} containerStyle={() => styles.container} innerStyle={styles.inner}>
      {(theme) => (
        <ReviewFeedbackTooltip theme={theme} closeTooltip={() => props.navigatorDelegate.dismissLightBox()} />
      )}
    </LightBoxFrame>
  );
});

/**
 * In a container 400 wide, the padding of 16 on both sides leaves 368; in one 800 wide, 768 is cut
 * to 640.
 */
const styles = StyleSheet.create({
  // Above the grade buttons and their title.
  container: { justifyContent: "flex-end", paddingHorizontal: 16, paddingBottom: 180 },
  inner: { width: "100%", maxWidth: 640, alignSelf: "center" },
});
