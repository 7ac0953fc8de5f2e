/*
 * Shows the question with its gap set in a style of its own, and the hint below it. The gap is
 * found by its length, which comes from the answer.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ObservableAtomQuestion } from "../models/ObservableAtomQuestion";

/**
 * Turns an escaped underscore into a plain one: "a\_b" is shown as "a_b".
 */
const showGaps = (text: string) => text.replaceAll("\\_", "_");

/** The text with its gap, and what the word in it means. */
export const AtomQuestion = observer(function AtomQuestion({
  question,
}: {
  question: ObservableAtomQuestion;
}) {
  const { textWithUnderscores, answer, hint } = question;
  // The text must hold a run of underscores at least as long as the answer. The search runs before
  // unescaping: in "\_\_ __" with a two-letter answer it finds index 5, whereas the unescaped text
  // would match at 0.
  const blank = "_".repeat(answer.length);
  const start = textWithUnderscores.indexOf(blank);
  return (
    <>
      <DefaultText testID="QUESTION" kind="heading" style={styles.text}>
        {showGaps(textWithUnderscores.slice(0, start))}
        <DefaultText kind="heading" style={[styles.text, styles.blank]}>
          {blank}
        </DefaultText>
        {showGaps(textWithUnderscores.slice(start + blank.length))}
      </DefaultText>
      <DefaultText style={styles.hint}>
        <DefaultText style={[styles.hint, styles.bold]}>{`${strings.Hint}: `}</DefaultText>
        {hint}
      </DefaultText>
    </>
  );
});

const styles = StyleSheet.create({
  text: { color: config.atom.textColor, textAlign: "center" },
  blank: { letterSpacing: 1 },
  hint: { color: stage.secondaryText, textAlign: "center" },
  bold: { fontWeight: "700" },
});
