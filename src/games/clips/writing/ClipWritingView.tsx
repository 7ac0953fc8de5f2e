/*
 * Draws the writing game in its two phases: first the line with its gaps and an input, then the
 * answered line with the way on. The phase follows from `result` on the screen model, so the view
 * keeps no state of its own. Input, giving up and moving on are all passed to the delegate.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { RightAnswer } from "../../framework/views/RightAnswer";
import { StageButton } from "../../framework/views/StageButton";
import { stage } from "../../framework/views/stage";
import { TermAnswerInput } from "../../framework/writing/TermAnswerInput";
import { clipStrings } from "../clipStrings";
import { AnsweredLine } from "../frame/AnsweredLine";
import type { ClipPlayProps } from "../frame/defineClipGame";
import type { ObservableClipQuestionScreen } from "../frame/ObservableClipQuestionScreen";
import type { ClipWritingDelegate, WritingQuestion } from "./ClipWritingDelegate";
import { GapLine } from "./GapLine";

export const ClipWritingView = observer(function ClipWritingView({
  screen,
  delegate,
}: ClipPlayProps<ObservableClipQuestionScreen<WritingQuestion>, ClipWritingDelegate>) {
  const { question, result } = screen;
  // Without a question there is nothing to draw, and the fields below could not be read.
  if (!question) return null;
  const { answer, transcript, index } = question;
  // Compared with undefined because false is a result too: it means the line was not solved, and
  // only then is the right answer shown above it. A plain truth test would leave the input up
  // after a failed line.
  if (result !== undefined)
    return (
      <>
        {result ? null : <RightAnswer text={answer} />}
        <AnsweredLine
          screen={screen}
          delegate={delegate}
          index={delegate.lineIndex}
          goOn={delegate.nextQuestion}
        />
      </>
    );
  // The input is keyed by the question's `index`, so another index mounts a new input and the text
  // typed before does not carry over.
  return (
    <>
      <GapLine question={question} />
      <TermAnswerInput
        key={index}
        testID="ANSWER_INPUT"
        theme={Theme.LIGHT}
        textCorrect={answer}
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
          theme={Theme.DARK}
          kind="text"
          text={clipStrings.showAnswer}
          onPress={delegate.giveUp}
        />
      </View>
    </>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  note: { flex: 1, color: stage.secondaryText },
});
