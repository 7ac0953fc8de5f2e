/*
 * Shows an instruction and, on a card below it, the question with an optional listen button, hint
 * and further content. The length of the text picks a type size, and `useWordFit` takes that size
 * as its upper limit.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { typography } from "@/core/theme/typography";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { Instruction } from "@/exercises/stage/Instruction";
import { onPaper } from "@/exercises/stage/onPaper";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";

interface Props {
  testID?: string;
  /** What to do. It stands above the card. */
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
  const { surface, text: color } = usePalette();
  const kind = getSize(text);
  // The width is measured on the outer view, but the text stands inside the padded card. So the
  // padding of both sides, 2 * 20 = 40, is given as taken; without it the fit would reckon with
  // too much room.
  const fit = useWordFit(text, { largest: typography[kind].fontSize, taken: 2 * PADDING });
  return (
    <View style={styles.question} onLayout={fit.onLayout}>
      <Instruction text={label} />
      <View testID={testID} style={[styles.card, { backgroundColor: surface }]}>
        <DefaultText kind={kind} style={[styles.text, fit.style, { color }]}>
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
    </View>
  );
});

/** Long sentences are set smaller, so that the answers stay in view. */
function getSize({ length }: string): "display" | "title" | "heading" {
  // The limits belong to the larger size: 24 characters are still "display", 25 to 80 are "title",
  // and 81 are "heading".
  if (length > 80) return "heading";
  return length > 24 ? "title" : "display";
}

/**
 * Used by the card's style and by the fit, which must agree on it.
 */
const PADDING = 20;

const styles = StyleSheet.create({
  question: { flexGrow: 1 },
  card: {
    flexGrow: 1,
    minHeight: 108,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    borderRadius: corners.lessonCard,
    padding: PADDING,
  },
  text: { textAlign: "center" },
});
