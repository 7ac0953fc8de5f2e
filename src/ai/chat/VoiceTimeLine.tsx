/*
 * Shows one line that follows the speech engine: a countdown while recording, a note while the
 * recording is processed or when it held only silence, and otherwise nothing. CountDown is a
 * component of its own, so its timer hook runs only while it is on screen.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { useRecordingCountDown } from "@/exercises/speaking/recorder/useRecordingCountDown";
import { maxTimeSpeech, STATUS } from "@/exercises/speaking/speakingConstants";
import type { SpeechEngine } from "@/exercises/speaking/speech/SpeechEngine";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";

/**
 * Inclusive: at exactly 30 the colours already change.
 */
const URGENT_SECONDS = 30;

/** How long the learner can still speak, or what has become of the recording. */
export const VoiceTimeLine = observer(function VoiceTimeLine({ engine }: { engine: SpeechEngine }) {
  const { error, note } = usePalette();
  // Tested first, so a silence noted earlier does not hide the countdown of a new recording.
  if (engine.status === STATUS.recording) return <CountDown />;
  const isEmpty = engine.problem === "silence";
  // Silence is told whatever the status; without it, only loading has something to say.
  if (!isEmpty && engine.status !== STATUS.loading) return null;
  return (
    <DefaultText kind="note" style={[styles.note, { color: isEmpty ? error : note }]}>
      {isEmpty ? strings.speakingEmpty : strings.Generating}
    </DefaultText>
  );
});

function CountDown() {
  const currentTimeCountDown = useRecordingCountDown();
  const { error, secondaryText } = usePalette();
  const isUrgent = currentTimeCountDown <= URGENT_SECONDS;
  // The bar fills as the time runs out. With a quarter of maxTimeSpeech left, 100 - 0.25 * 100
  // fills it to 75; at zero it is full.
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
 * Digits of equal width and a minimum width keep the bar from jumping as the time changes.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  bar: { flex: 1 },
  time: { minWidth: 40, fontVariant: ["tabular-nums"] },
  // As wide as the button on the other side.
  note: { marginRight: 52, textAlign: "center" },
});
