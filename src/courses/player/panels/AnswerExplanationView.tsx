/*
 * Covers the lesson with a sheet that explains the answer just given. A heading picked at random
 * praises or encourages, and below it stand the answer and the explanation as rich text. The sheet
 * is a modal dialog, and both its button and the dialog's own way of closing lead to onClose.
 */
import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { columnWidths, corners } from "@/core/theme/measures";
import { shuffle } from "@/core/utils/shuffle";
import { onPaper } from "@/exercises/stage/onPaper";
import { access } from "@/platform/access";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { AnswerExplanation } from "../QuestionPlayer";
import { RichText } from "../rich/RichText";

/**
 * These are keys of the app's strings, not the texts themselves. The const assertion keeps them as
 * literal types, so that strings[message] can be checked.
 */
const PRAISE = [
  "answerTextExplainTrue",
  "answerTextExplainTrue2",
  "answerTextExplainTrue3",
  "answerTextExplainTrue4",
  "answerTextExplainTrue5",
] as const;
const ENCOURAGEMENT = [
  "answerTextExplainFalse",
  "answerTextExplainFalse2",
  "answerTextExplainFalse3",
  "answerTextExplainFalse4",
  "answerTextExplainFalse5",
  "answerTextExplainFalse6",
] as const;

interface Props {
  explanation: AnswerExplanation;
  onClose(): void;
}

/** Why an answer was right or wrong. The lesson waits until it was read. */
export const AnswerExplanationView = onPaper(function AnswerExplanationView({ explanation, onClose }: Props) {
  const { isRight, answer, text } = explanation;
  // The initializer runs once, when the sheet is mounted. Picking during each render would change
  // the heading while it is being read. The fallback gives the message a value even where the
  // index access counts as possibly undefined.
  const [message] = useState(() => shuffle(isRight ? PRAISE : ENCOURAGEMENT)[0] ?? PRAISE[0]);
  const { surface, text: color, secondaryText, success, error } = usePalette();
  const sheet = access.useDialog({ close: onClose, isModal: true });
  return (
    <View style={[StyleSheet.absoluteFill, styles.cover]}>
      <View
        ref={sheet}
        testID="EXPLANATION"
        role="dialog"
        aria-modal
        aria-label={strings[message]}
        style={[styles.sheet, { backgroundColor: surface }]}
      >
        <DefaultText kind="title" style={{ color: isRight ? success : error }}>
          {strings[message]}
        </DefaultText>
        <ScrollView style={styles.texts} contentContainerStyle={styles.content}>
          <DefaultText kind="listTitle" style={{ color }}>
            {answer}
          </DefaultText>
          <RichText html={text} color={secondaryText} />
        </ScrollView>
        <Button
          testID="CLOSE_EXPLANATION_BTN"
          size={ButtonSize.X_LARGE}
          text={strings.Continue}
          onPress={onClose}
        />
        <TouchRest />
      </View>
    </View>
  );
});

/**
 * The sheet takes at most 80% of the height. Its texts don't grow beyond their content, so a short
 * explanation makes a low sheet, while a long one scrolls and leaves the button in view.
 */
const styles = StyleSheet.create({
  cover: { justifyContent: "flex-end" },
  sheet: {
    width: "100%",
    maxWidth: columnWidths.reading,
    maxHeight: "80%",
    alignSelf: "center",
    gap: 16,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
    padding: 24,
  },
  texts: { flexGrow: 0 },
  content: { gap: 8 },
});
