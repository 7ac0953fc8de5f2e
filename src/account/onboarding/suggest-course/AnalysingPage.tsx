/*
 * Shows a ring that fills while the start is prepared, and then a button to see it. The delegate's
 * timer moves percent and finishLoading in the model, and this observer redraws at each change.
 * The button calls checkItOut, which makes the screen replace this page with the suggestion.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import { Button } from "@/ui-framework/controls/Button";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { SuggestPageProps } from "./OnboardingSuggestCourseScreenDelegate";

export const AnalysingPage = observer(function AnalysingPage(props: SuggestPageProps) {
  const { observableScreen, screenDelegate } = props;
  // The delegate sets both in one action, and finishLoading becomes true in the step that brings
  // percent to 100. At 5 a step that is the twentieth, so the green ring, the check and the button
  // come together.
  const { percent, finishLoading } = observableScreen;
  const { text, success } = usePalette();
  const isFull = percent === 100;
  const title = finishLoading ? strings.lessonsAreReady : strings.kestIsAnalyzing;
  // The title is also the label of the ring, so a screen reader hears the state and not just a
  // number. The button is laid out from the start; being see-through would not stop a press, so it
  // is disabled as well until the end.
  return (
    <View style={styles.page}>
      <CircularProgress
        size={130}
        strokeWidth={6}
        strokeCap="round"
        fillValue={percent}
        bgColor={isFull ? success : paint.accent}
        label={title}
      >
        {finishLoading ? (
          <Feather name="check" size={48} color={success} />
        ) : (
          <DefaultText kind="title" style={{ color: text }}>
            {formatPercent(percent)}
          </DefaultText>
        )}
      </CircularProgress>
      <DefaultText role="heading" kind="title" style={[styles.title, { color: text }]}>
        {title}
      </DefaultText>
      <View style={[styles.button, finishLoading ? undefined : styles.hidden]}>
        <Button
          testID="CHECK_IT_OUT_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.checkItOut}
          disabled={!finishLoading}
          onPress={screenDelegate.checkItOut}
        />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 24 },
  title: { textAlign: "center" },
  button: { alignSelf: "stretch" },
  // Keeps its place, so that nothing moves when it comes.
  hidden: { opacity: 0 },
});
