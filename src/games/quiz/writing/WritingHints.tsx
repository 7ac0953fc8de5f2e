/*
 * Shows the hints taken so far and the buttons that ask for more. A press goes to the delegate,
 * which writes `currentHint` or `currentHintPhonetic` into the form state, and the observer then
 * draws the longer text. Both buttons raise the same counter, so they push each other on: a sound
 * hint first shows 1 character, and a letter hint after it starts with 3.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { quizStrings } from "../quizStrings";
import type { ObservableWritingFormState } from "./ObservableWritingFormState";
import type { WritingFormDelegate } from "./WritingFormDelegate";

interface Props {
  formState: ObservableWritingFormState;
  delegate: WritingFormDelegate;
}

/** The beginning of the term, as it is written or as it sounds. Each hint shows more of it. */
export const WritingHints = observer(function WritingHints({ formState, delegate }: Props) {
  // These are read during the render, which is what makes the observer draw again when a hint or
  // the question changes.
  const { currentHint, currentHintPhonetic, currentQuestion } = formState;
  // Each button is disabled once its hint equals the full text. That works because the last hint
  // comes without the trailing `__`: "cat" gives "c__", then "cat". A term without a pronunciation
  // gets no sound button.
  const { vocabularyTerm, pronunciation } = currentQuestion.testingVocabulary;
  return (
    <View style={styles.hints}>
      {currentHint ? (
        <DefaultText testID="HINT_TEXT" kind="heading" style={styles.hint}>
          {currentHint}
        </DefaultText>
      ) : null}
      {currentHintPhonetic ? (
        <DefaultText testID="HINT_PHONETIC_TEXT" style={styles.hint}>
          {currentHintPhonetic}
        </DefaultText>
      ) : null}
      {formState.wasHelped ? (
        <DefaultText kind="note" style={styles.note}>
          {quizStrings.helped}
        </DefaultText>
      ) : null}
      <View style={styles.buttons}>
        <Button
          testID="HINT_BTN"
          kind="tinted"
          icon="edit-3"
          text={quizStrings.showLetters}
          disabled={currentHint === vocabularyTerm}
          onPress={delegate.showHint}
        />
        {pronunciation ? (
          <Button
            testID="HINT_PHONETIC_BTN"
            kind="tinted"
            icon="mic"
            text={quizStrings.showSound}
            disabled={currentHintPhonetic === pronunciation}
            onPress={delegate.showHintPhonetic}
          />
        ) : null}
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  hints: { alignItems: "center", gap: 8 },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 12 },
  hint: { color: stage.text, textAlign: "center" },
  note: { color: stage.secondaryText, textAlign: "center" },
});
