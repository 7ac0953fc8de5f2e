/*
 * Shows the course feedback questions one at a time in a sheet and, once the answers have been
 * sent, a thank-you in their place. The view holds no state: it reads the position, the answers
 * and the progress of sending from the observable screen, and hands taps and typing to the
 * delegate, which changes them. The same button goes on to the next question and sends the form,
 * and the delegate decides by the position which of the two a press does.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { TextField } from "@/ui-framework/controls/TextField";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { outcomeStrings } from "../outcomeStrings";
import {
  FeedbackCourseLightBoxScreenDelegate,
  ObservableFeedbackCourseLightBox,
} from "./FeedbackCourseLightBoxScreenDelegate";
import { FEEDBACK_KEYS, getFeedbackQuestions } from "./getFeedbackQuestions";

export const FeedbackCourseLightBoxContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_FEEDBACK_COURSE,
  // The questions are built when the model is made, so their texts are those that outcomeStrings
  // gives at that moment. Questions and keys are paired by position alone: a question added,
  // removed or moved in one list needs the same change in the other, or answers land in the wrong
  // form field.
  model: () => new ObservableFeedbackCourseLightBox(getFeedbackQuestions(), FEEDBACK_KEYS),
  delegate: (screen) => new FeedbackCourseLightBoxScreenDelegate(screen),
  // The result is checked first, so the thanks replace the question and both buttons. After a
  // failed sending the last question stays in view with its answer, and the main button, no longer
  // busy, sends once more.
  view: (screen) => {
    const { text, note, error } = usePalette();
    const { observableScreen, screenDelegate } = screen;
    const { feedbackList, keys, index, values, sending, showResult } = observableScreen;
    // The question's options choose the control: chips where there are some, a text field
    // otherwise.
    const question = feedbackList[index];
    // A question not answered yet has no entry and reads as "", which selects no chip, leaves the
    // text field empty and, before the last question, keeps the main button disabled.
    const answer = values.get(keys[index] ?? "") ?? "";
    // With three questions the last has index 2, where the counter reads "3 / 3" and the button
    // says send instead of continue.
    const isLast = index === feedbackList.length - 1;
    return (
      <SheetFrame
        {...screen}
        testID={ScreenName.LIGHT_BOX_FEEDBACK_COURSE}
        label={outcomeStrings.giveFeedback}
      >
        {showResult ? (
          <View testID="FEEDBACK_THANKS" aria-live="polite" style={styles.thanks}>
            <Picture source={tovi.joy} width={120} />
            <DefaultText kind="heading" style={{ color: text }}>
              {outcomeStrings.thanks}
            </DefaultText>
          </View>
        ) : (
          <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
            <DefaultText kind="note" style={{ color: note }}>
              {`${index + 1} / ${feedbackList.length}`}
            </DefaultText>
            <DefaultText kind="heading" role="heading" style={{ color: text }}>
              {question?.text}
            </DefaultText>
            {question?.options ? (
              <View style={styles.options}>
                {question.options.map((option) => (
                  <Chip
                    key={option.value}
                    testID={`ANSWER_${option.value}`}
                    text={option.text}
                    isSelected={answer === option.value}
                    onPress={() => screenDelegate.setValue(option.value)}
                  />
                ))}
              </View>
            ) : (
              <TextField
                testID="FEEDBACK_TEXT"
                label={outcomeStrings.yourAnswer}
                multiline
                numberOfLines={4}
                value={answer}
                onChangeText={screenDelegate.setValue}
              />
            )}
            {sending === "failed" ? (
              <DefaultText aria-live="polite" style={{ color: error }}>
                {outcomeStrings.notSent}
              </DefaultText>
            ) : null}
            <Button
              testID="NEXT_QUESTION_BTN"
              size={ButtonSize.X_LARGE}
              text={isLast ? outcomeStrings.send : strings.Continue}
              busy={sending === "now"}
              // The last question may be left open.
              disabled={!isLast && answer === ""}
              onPress={() => void screenDelegate.nextItem()}
            />
            <Button
              kind="text"
              size={ButtonSize.LARGE}
              text={strings.Cancel}
              onPress={screenDelegate.close}
            />
          </ScrollView>
        )}
      </SheetFrame>
    );
  },
});

/**
 * The chips wrap onto further rows when their texts are too wide for one.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 8 },
  options: { flexDirection: "row", flexWrap: "wrap", gap: 8, paddingVertical: 4 },
  thanks: { alignItems: "center", gap: 16, paddingVertical: 24 },
});
