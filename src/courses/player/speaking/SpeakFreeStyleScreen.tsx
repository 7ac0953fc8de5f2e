/*
 * Shows a spoken conversation, with controls below it that follow the state of the delegate.
 * Before an answer there are the microphone and perhaps a hint; after it come the buttons for
 * another try or the next turn, and a sample answer if there is one. The views hold no talk state
 * themselves: they read the delegate's getters while rendering and call its methods on a press.
 * Being observers, they switch over as soon as an answer is posted or retracted. The screen also
 * starts the talk when it mounts and closes it when it unmounts.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { getSigns } from "@/core/strings/getSigns";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { SpeechVisualizer } from "@/exercises/speaking/recorder/SpeechVisualizer";
import { useRecordingCountDown } from "@/exercises/speaking/recorder/useRecordingCountDown";
import { STATUS } from "@/exercises/speaking/speakingConstants";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ConversationView } from "../chatbot/ConversationView";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { playerStrings } from "../playerStrings";
import type { SpeakFreeStyleDelegate } from "./SpeakFreeStyleDelegate";

/** The seconds that are left of a recording, which begins when this is first drawn. */
function RecordingCountDown() {
  // The hook counts from the mount, and the parent mounts this only while recording, so each
  // recording gets a fresh count.
  const currentTimeCountDown = useRecordingCountDown();
  return (
    <DefaultText testID="SECONDS_LEFT" role="timer" kind="label" style={styles.seconds}>
      {formatString(playerStrings.secondsLeft, currentTimeCountDown)}
    </DefaultText>
  );
}

/** The microphone, and after the answer the choice between another try and what comes next. */
const TalkControls = observer(function TalkControls(props: QuestionViewProps<SpeakFreeStyleDelegate>) {
  const { delegate, layout } = props;
  // Taking the methods off the delegate is fine because they are arrow functions bound to it. The
  // getters are read here, during render, which is what makes the observer follow them.
  const { engine, isAnswered, isLast, saveTalkDelegate, tryAgain, next, skip } = delegate;
  // While a recording runs, the countdown takes the place of the skip button, so the questions
  // can't be skipped in the middle of speaking.
  if (!isAnswered)
    return (
      <>
        {engine ? <SpeechVisualizer engine={engine} /> : null}
        {engine?.status === STATUS.recording ? <RecordingCountDown /> : <SkipBtn skip={skip} />}
      </>
    );
  // Side by side, the largest buttons would cut their texts on a narrow phone.
  const size = layout.width < 360 ? ButtonSize.LARGE : ButtonSize.X_LARGE;
  // Saving is offered only at the last turn, and only if canSave finds a recording outside a demo.
  // The same press on the right-hand button leads on in both cases, but its text changes from Next
  // to Continue at the end. As for the size, a layout 359 wide gets LARGE buttons and one 360 wide
  // gets X_LARGE.
  return (
    <>
      {isLast && saveTalkDelegate.canSave ? (
        <Button
          testID="SAVE_AUDIO_BTN"
          kind="text"
          icon="save"
          text={strings.save_audio_book}
          onPress={saveTalkDelegate.showCreateNameAudio}
        />
      ) : null}
      <View style={styles.buttons}>
        <Button
          testID="TRY_AGAIN_BTN"
          kind="tinted"
          size={size}
          style={styles.button}
          text={strings.tryAgain}
          onPress={tryAgain}
        />
        <Button
          testID="NEXT_BTN"
          size={size}
          style={styles.button}
          text={isLast ? strings.Continue : strings.Next}
          onPress={next}
        />
      </View>
    </>
  );
});

/**
 * The text is for reading only. The sound comes from onSpeak, here speakSample, which looks up the
 * current question by itself.
 */
interface Props {
  text: string;
  speaker: GameSpeaker;
  onSpeak(): void;
}

/** What one could have said, to read and to hear. */
const SampleAnswer = observer(function SampleAnswer({ text, speaker, onSpeak }: Props) {
  const palette = usePalette();
  // The sample is shown in a dialog, so it watches the speaker itself instead of relying on the
  // footer to draw it again.
  const isActive = speaker.speakState.get() === ActivityState.ACTIVE;
  return (
    <View style={styles.sample}>
      <DefaultText style={[styles.sample_text, { color: palette.text }]}>{text}</DefaultText>
      <SoundIcon isActive={isActive} onPress={onSpeak} />
    </View>
  );
});

/** Helps to answer, once the bot has finished; and after the answer shows what one could have said. */
const TalkFooter = observer(function TalkFooter(props: QuestionViewProps<SpeakFreeStyleDelegate>) {
  const { delegate, player } = props;
  const { question, isAnswered, conversation, seeSampleAnswer, speakSample } = delegate;
  // Both default to an empty string, so a turn without a sample gets no button and one without a
  // hint gets no box.
  const { text = "", hint = "" } = question ?? {};
  // The sample element is built on the press, so it shows the text of the turn that was current
  // then.
  if (isAnswered)
    return text ? (
      <Button
        testID="SAMPLE_ANSWER_BTN"
        kind="text"
        text={strings.Sample_answer}
        onPress={() =>
          seeSampleAnswer(<SampleAnswer text={text} speaker={player.speaker} onSpeak={speakSample} />)
        }
      />
    ) : null;
  // The hint stays hidden as long as the conversation has a messId, so it doesn't appear ahead of
  // the bot's line.
  if (!hint || conversation.messId) return null;
  return (
    <View testID="HINT" style={styles.hint}>
      <DefaultText style={styles.text}>{strings.Hint + getSigns().colon + hint}</DefaultText>
    </View>
  );
});

export const SpeakFreeStyleScreen = observer(function SpeakFreeStyleScreen(
  props: QuestionViewProps<SpeakFreeStyleDelegate>,
) {
  const { delegate, player, layout } = props;
  // The bot's first line comes after 1000 milliseconds. The cleanup disposes of all engines, so
  // the effect depends on the delegate alone: any other dependency could end the talk in the
  // middle.
  useEffect(() => {
    delegate.startQuestionBot(1000);
    return delegate.close;
  }, [delegate]);
  // The turn is passed only while it awaits an answer; once answered, the conversation view gets
  // undefined. Tapping a message goes to onSpeakEachMessage, which replays the learner or speaks
  // the line.
  return (
    <ConversationView
      layout={layout}
      player={player}
      conversation={delegate.conversation}
      turn={delegate.isAnswered ? undefined : delegate.question}
      onSpeak={delegate.onSpeakEachMessage}
      footer={<TalkFooter {...props} />}
    >
      <TalkControls {...props} />
    </ConversationView>
  );
});

/**
 * Equal digit widths keep the countdown steady, and flex 1 gives the two buttons the same share of
 * the row.
 */
const styles = StyleSheet.create({
  seconds: { color: stage.secondaryText, textAlign: "center", fontVariant: ["tabular-nums"] },
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
  sample: { flexDirection: "row", alignItems: "center", gap: 8 },
  sample_text: { flex: 1 },
  hint: {
    alignSelf: "center",
    borderRadius: corners.field,
    paddingHorizontal: 12,
    paddingVertical: 8,
    backgroundColor: stage.control,
  },
  text: { color: stage.secondaryText },
});
