/*
 * Draws the controls below a spoken conversation in two states, chosen by whether the current turn
 * is answered. Presses go straight to the delegate, and its changed state brings the other set of
 * controls. Nothing is remembered here, so a retracted answer shows the microphone again.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { SpeechVisualizer } from "@/exercises/speaking/recorder/SpeechVisualizer";
import { useRecordingCountDown } from "@/exercises/speaking/recorder/useRecordingCountDown";
import { STATUS } from "@/exercises/speaking/speakingConstants";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { QuestionViewProps } from "../kinds/QuestionKind";
import { playerStrings } from "../playerStrings";
import type { SpeakFreeStyleDelegate } from "./SpeakFreeStyleDelegate";

/** The seconds that are left of a recording, which begins when this is first drawn. */
function RecordingCountDown() {
  // Counting starts with the mount. Keeping this mounted between two recordings would carry the
  // old count into the second one.
  const currentTimeCountDown = useRecordingCountDown();
  return (
    <DefaultText testID="SECONDS_LEFT" role="timer" kind="label" style={recordingCountDownStyles.text}>
      {formatString(playerStrings.secondsLeft, currentTimeCountDown)}
    </DefaultText>
  );
}

const recordingCountDownStyles = StyleSheet.create({
  text: { color: stage.secondaryText, textAlign: "center", fontVariant: ["tabular-nums"] },
});

/** The microphone, and after the answer the choice between another try and what comes next. */
export const TalkControls = observer(function TalkControls(props: QuestionViewProps<SpeakFreeStyleDelegate>) {
  const { delegate, layout } = props;
  // These getters must be read while rendering, or the observer wouldn't notice a change of turn
  // or answer. The methods are arrow functions and keep their delegate when taken off it.
  const { engine, isAnswered, isLast, saveTalkDelegate, tryAgain, next, skip } = delegate;
  // The skip button gives way to the countdown during a recording, and returns when the status is
  // no longer recording.
  if (!isAnswered)
    return (
      <>
        {engine ? <SpeechVisualizer engine={engine} /> : null}
        {engine?.status === STATUS.recording ? <RecordingCountDown /> : <SkipBtn skip={skip} />}
      </>
    );
  // Side by side, the largest buttons would cut their texts on a narrow phone.
  const size = layout.width < 360 ? ButtonSize.LARGE : ButtonSize.X_LARGE;
  // The save button needs both the last turn and canSave, so it is missing in a demo or when no
  // engine has a recording. Saving is optional: the right-hand button stays available beside it
  // and reads Continue on the last turn.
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
 * Both buttons take an equal share of the width, however long their texts are.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: "row", gap: 12 },
  button: { flex: 1 },
});
