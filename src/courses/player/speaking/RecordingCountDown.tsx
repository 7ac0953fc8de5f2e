/*
 * Draws the remaining seconds of a recording as a small centred label. The count lives in the
 * hook, so mounting the component starts it, and a new recording needs a new mount to count from
 * the beginning.
 */
import { StyleSheet } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { useRecordingCountDown } from "@/exercises/speaking/recorder/useRecordingCountDown";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { playerStrings } from "../playerStrings";

/** The seconds that are left of a recording, which begins when this is first drawn. */
export function RecordingCountDown() {
  const currentTimeCountDown = useRecordingCountDown();
  return (
    <DefaultText testID="SECONDS_LEFT" role="timer" kind="label" style={styles.text}>
      {formatString(playerStrings.secondsLeft, currentTimeCountDown)}
    </DefaultText>
  );
}

/**
 * Digits of equal width keep the centred text from shifting with each second.
 */
const styles = StyleSheet.create({
  text: { color: stage.secondaryText, textAlign: "center", fontVariant: ["tabular-nums"] },
});
