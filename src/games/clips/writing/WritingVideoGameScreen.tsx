/*
 * Puts the writing game together: model, delegate and the view of a play. `playView` draws from
 * `question` and `result`: an input while the result is undefined, the solved line and a button to
 * go on once it is set. Both phases share the same scroll settings.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { clipStrings } from "../clipStrings";
import { AnsweredLine } from "../frame/AnsweredLine";
import { defineClipGame } from "../frame/defineClipGame";
import { GoOnButton } from "../frame/GoOnButton";
import { ObservableClipQuestionScreen } from "../frame/ObservableClipGameScreen";
import { Transcript } from "./Transcript";
import { type ClipWritingQuestion, WritingVideoGameScreenDelegate } from "./WritingVideoGameScreenDelegate";

export const WritingVideoGameScreenContainer = defineClipGame({
  name: ScreenName.WRITING_VIDEO_GAME_SCREEN,
  Model: ObservableClipQuestionScreen<ClipWritingQuestion>,
  Delegate: WritingVideoGameScreenDelegate,
  // Refers to `scrolling` and `styles`, which are declared further down. That works because they
  // are read when the view is drawn, after the module has run to its end.
  playView: ({ screen, delegate }) => {
    const { question, result } = screen;
    if (!question) return null;
    const { answer, transcript, index } = question;
    // The delegate closes a question on a right answer, on giving up, or on a wrong one once
    // `reTryTimes` has reached 3. Until then a wrong try leaves the input in place. The result may
    // be false, hence the comparison with undefined.
    if (result !== undefined)
      return (
        <ScrollView {...scrolling}>
          {result ? null : <RightAnswer text={answer} />}
          <AnsweredLine screen={screen} delegate={delegate} index={delegate.lineIndex} />
          <GoOnButton onPress={delegate.nextQuestion} />
        </ScrollView>
      );
    // The key is the line's `seq`, so the next line gets an empty input in place of the one
    // already typed in.
    return (
      <ScrollView {...scrolling}>
        <Transcript question={question} />
        <TermAnswerInput
          key={index}
          testID="ANSWER_INPUT"
          textCorrect={answer}
          isExcerpt
          langCode="en"
          onSubmit={delegate.onAnswer}
        />
        <View style={styles.row}>
          <DefaultText kind="note" style={styles.note}>
            {clipStrings.typeMissing}
          </DefaultText>
          <StageButton
            testID="SPEAK_LINE_BTN"
            icon="volume-2"
            label={clipStrings.hearVoice}
            onPress={() => delegate.onSpeak(transcript)}
          />
          <Button
            testID="SHOW_ANSWER_BTN"
            kind="text"
            text={clipStrings.showAnswer}
            onPress={delegate.giveUp}
          />
        </View>
      </ScrollView>
    );
  },
  isTyped: true,
});

const styles = StyleSheet.create({
  content: { gap: 16, paddingVertical: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  note: { flex: 1, color: stage.secondaryText },
});

/**
 * With "handled", a tap on a button works while the keyboard is open; by default the first tap
 * would just close the keyboard. Has to stay below `styles`, which it reads as the module loads.
 */
const scrolling = {
  keyboardShouldPersistTaps: "handled",
  contentContainerStyle: styles.content,
} as const;
