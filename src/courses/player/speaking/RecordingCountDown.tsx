import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { maxTimeSpeech } from "@/games/framework/speakingConstants";
import { stage } from "@/games/framework/views/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { playerStrings } from "../playerStrings";

/** The seconds that are left of a recording, which begins when this is first drawn. */
export function RecordingCountDown() {
  const [currentTimeCountDown, setCountDown] = useState(maxTimeSpeech);
  useEffect(() => {
    const end = Date.now() + maxTimeSpeech * 1000;
    const timer = setInterval(() => setCountDown(Math.max(Math.round((end - Date.now()) / 1000), 0)), 1000);
    return () => clearInterval(timer);
  }, []);
  return (
    <DefaultText testID="SECONDS_LEFT" role="timer" kind="label" style={styles.text}>
      {formatString(playerStrings.secondsLeft, currentTimeCountDown)}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  text: { color: stage.secondaryText, textAlign: "center", fontVariant: ["tabular-nums"] },
});
