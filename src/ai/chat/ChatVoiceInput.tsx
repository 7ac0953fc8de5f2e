/*
 * Takes a message by voice in two phases. While the engine listens, the panel shows the visualizer
 * and the time left; once results arrive, isFinishSpeak switches it to a text field with playback,
 * where the text can be mended, sent, thrown away or spoken again. The panel owns the engine from
 * mounting to unmounting and keeps the screen delegate informed of the current text throughout.
 */
import { observer } from "mobx-react-lite";
import { type ReactNode, useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { SpeechVisualizer } from "@/exercises/speaking/recorder/SpeechVisualizer";
import { useRecordingCountDown } from "@/exercises/speaking/recorder/useRecordingCountDown";
import { maxTimeSpeech, STATUS } from "@/exercises/speaking/speakingConstants";
import { SpeechEngine } from "@/exercises/speaking/speech/SpeechEngine";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { TextField } from "@/ui-framework/controls/TextField";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import type { ChatPartProps } from "./ChatAIScreenDelegate";

/** Among what the speaker plays: the message that is not sent yet. */
const DRAFT_ID = "draft";
/** Below this, a large microphone would leave no room for the conversation. */
const LOW_SCREEN = 600;

/** Listens to the learner, who can hear it again and mend what was understood before it is sent. */
export const ChatVoiceInput = observer(function ChatVoiceInput(props: ChatPartProps) {
  const { observableScreen, screenDelegate } = props;
  const { messageDelegate } = screenDelegate;
  const { width, height } = observableScreen.screenLayout;
  const { surface, hairline } = usePalette();
  // Holds the final result and then the learner's corrections; the live text during listening is
  // in engine.text.
  const [textFromSpeech, setTextFromSpeech] = useState("");
  const [isFinishSpeak, setIsFinishSpeak] = useState(false);
  // The initialiser runs once, so one engine serves the panel for as long as it is mounted. Its
  // callbacks keep the values of the first render, which does no harm to the state setters, as
  // React never changes them.
  const [engine] = useState(
    () =>
      new SpeechEngine({
        // A function, so the engine can ask for the language when it needs it instead of keeping
        // the one from mounting.
        getLanguageCode: () => messageDelegate.languageCode,
        isContinuous: true,
        recordTo: "cache/speech/chat",
        onSpeechStart: messageDelegate.stopSpeak,
        onSpeechResults: (text) => {
          setTextFromSpeech(text);
          setIsFinishSpeak(true);
        },
      }),
  );
  // Listening begins as soon as the panel opens. React calls dispose on unmounting without the
  // engine as "this", so it has to be a bound function.
  useEffect(() => {
    void engine.start();
    return engine.dispose;
  }, [engine]);
  const spoken = isFinishSpeak ? textFromSpeech : engine.text;
  // Reports the live text as well as each correction. The arrow passes on what onSpoken returns,
  // and React takes that for the clean-up, so it must be nothing or a function.
  useEffect(() => screenDelegate.onSpoken(spoken), [screenDelegate, spoken]);
  // Undefined without a recording; playback and sending both get the same value.
  const audioPath = engine.hasRecording ? engine.path : undefined;
  // Goes back to the listening phase first, which removes the field and the send button. The old
  // text stays in textFromSpeech, unseen, until the next results replace it.
  const refresh = () => {
    setIsFinishSpeak(false);
    void engine.start();
  };
  // A screen 599 high gets the compact visualizer, one of 600 the large one. The key of TouchRest
  // changes with the phase, so React mounts it afresh at every switch between the two sets of
  // buttons.
  return (
    <View
      testID="CHAT_VOICE_INPUT"
      style={[
        styles.panel,
        { paddingHorizontal: getPageMargin(width), backgroundColor: surface, borderTopColor: hairline },
      ]}
    >
      {isFinishSpeak ? (
        <View style={styles.spoken}>
          <SoundIcon
            testID="PLAY_MINE_BTN"
            size={24}
            isActive={messageDelegate.messId === DRAFT_ID}
            onPress={() =>
              messageDelegate.onSpeakFromMessage({ _id: DRAFT_ID, text: textFromSpeech, audioPath })
            }
          />
          <TextField
            testID="SPOKEN_TEXT_INPUT"
            label={aiStrings.understood}
            multiline
            value={textFromSpeech}
            onChangeText={setTextFromSpeech}
            style={styles.field}
          />
        </View>
      ) : (
        <SpeechVisualizer canSkip={false} isCompact={height < LOW_SCREEN} engine={engine} />
      )}
      <ChatVoiceToolbar
        isFinished={isFinishSpeak}
        canSend={textFromSpeech.trim() !== ""}
        onDelete={screenDelegate.closeVoice}
        onRefresh={refresh}
        onSend={() => screenDelegate.sendVoice(textFromSpeech, audioPath)}
      >
        {isFinishSpeak ? null : <VoiceTimeLine engine={engine} />}
      </ChatVoiceToolbar>
      {/* Its buttons take the place of the microphone's, and of each other. */}
      <TouchRest key={String(isFinishSpeak)} />
    </View>
  );
});

interface ToolbarProps {
  /** The learner has spoken. */
  isFinished: boolean;
  /**
   * Matters only once the learner has finished, as there is no send button before that. Text of
   * nothing but spaces does not count.
   */
  canSend: boolean;
  /**
   * Called by the first button in both phases; only its icon changes from a cross to a bin.
   */
  onDelete(): void;
  onRefresh(): void;
  onSend(): void;
  /** Between the buttons. */
  children?: ReactNode;
}

/**
 * The middle takes the free width even when it is empty, so the send button stays at the right
 * edge.
 */
function ChatVoiceToolbar(props: ToolbarProps) {
  const { isFinished, canSend, onDelete, onRefresh, onSend, children } = props;
  return (
    <View style={styles.toolbar}>
      <IconButton
        testID="CLOSE_VOICE_BTN"
        icon={isFinished ? "trash-2" : "x"}
        label={strings.Cancel}
        onPress={onDelete}
      />
      {isFinished ? (
        <IconButton
          testID="SPEAK_AGAIN_BTN"
          icon="refresh-cw"
          label={aiStrings.speakAgain}
          onPress={onRefresh}
        />
      ) : null}
      <View style={styles.space}>{children}</View>
      {isFinished ? (
        <Button
          testID="SEND_VOICE_BTN"
          icon="send"
          text={aiStrings.send}
          disabled={!canSend}
          onPress={onSend}
        />
      ) : null}
    </View>
  );
}

/**
 * The count of seconds at which the bar and the time turn to the error colour, itself included.
 */
const URGENT_SECONDS = 30;

/** How long the learner can still speak, or what has become of the recording. */
const VoiceTimeLine = observer(function VoiceTimeLine({ engine }: { engine: SpeechEngine }) {
  const { error, note } = usePalette();
  // The order matters: a running recording comes first, then silence, which wins over the loading
  // note. Any other state leaves the space empty.
  if (engine.status === STATUS.recording) return <CountDown />;
  const isEmpty = engine.problem === "silence";
  if (!isEmpty && engine.status !== STATUS.loading) return null;
  return (
    <DefaultText kind="note" style={[styles.note, { color: isEmpty ? error : note }]}>
      {isEmpty ? strings.speakingEmpty : strings.Generating}
    </DefaultText>
  );
});

/**
 * A component of its own, so the countdown hook runs only while recording and its ticks redraw
 * just this row.
 */
function CountDown() {
  const currentTimeCountDown = useRecordingCountDown();
  const { error, secondaryText } = usePalette();
  const isUrgent = currentTimeCountDown <= URGENT_SECONDS;
  // The bar fills up as time runs out: 0 with all of maxTimeSpeech left, 75 with a quarter left,
  // 100 at the end.
  return (
    <View style={styles.row}>
      <View style={styles.bar}>
        <ProgressBar
          height={6}
          label={aiStrings.timeLeft}
          color={isUrgent ? error : paint.accent}
          fillValue={100 - (currentTimeCountDown / maxTimeSpeech) * 100}
        />
      </View>
      <DefaultText
        testID="SECONDS_LEFT"
        role="timer"
        kind="label"
        style={[styles.time, { color: isUrgent ? error : secondaryText }]}
      >
        {formatTimeFromDuration(currentTimeCountDown)}
      </DefaultText>
    </View>
  );
}

/**
 * Digits of equal width and a minimum width for the time keep the bar from twitching with each
 * second.
 */
const styles = StyleSheet.create({
  toolbar: { minHeight: 44, flexDirection: "row", alignItems: "center", gap: 8 },
  space: { flex: 1 },
  panel: { gap: 8, borderTopWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
  spoken: { flexDirection: "row", alignItems: "center", gap: 8 },
  field: { flex: 1, maxHeight: 160 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  bar: { flex: 1 },
  time: { minWidth: 40, fontVariant: ["tabular-nums"] },
  // As wide as the button on the other side.
  note: { marginRight: 52, textAlign: "center" },
});
