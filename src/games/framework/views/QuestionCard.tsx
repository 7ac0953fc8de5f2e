import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { onPaper } from "@/exercises/stage/onPaper";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID?: string;
  /** What to do. */
  label: string;
  text: string;
  /** Helps to find the answer. */
  hint?: string;
  onListen?(): void;
  /** Below the text. */
  children?: ReactNode;
}

/** What a game asks. */
export const QuestionCard = onPaper(function QuestionCard({
  testID = "QUESTION",
  label,
  text,
  hint,
  onListen,
  children,
}: Props) {
  const { surface, text: color, secondaryText } = usePalette();
  return (
    <View testID={testID} style={[styles.card, { backgroundColor: surface }]}>
      <DefaultText kind="label" style={{ color: secondaryText, textAlign: "center" }}>
        {label}
      </DefaultText>
      <DefaultText kind={getSize(text)} style={[styles.text, { color }]}>
        {text}
      </DefaultText>
      {onListen ? (
        <IconButton
          testID="LISTEN_BTN"
          kind="tinted"
          icon="volume-2"
          label={gameViewStrings.listen}
          onPress={onListen}
        />
      ) : null}
      {hint ? <DefaultText style={[styles.text, { color }]}>{hint}</DefaultText> : null}
      {children}
    </View>
  );
});

/** Long sentences are set smaller, so that the answers stay in view. */
function getSize({ length }: string): "display" | "title" | "heading" {
  if (length > 80) return "heading";
  return length > 24 ? "title" : "display";
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 140,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    borderRadius: corners.lessonCard,
    padding: 20,
  },
  text: { textAlign: "center" },
});
