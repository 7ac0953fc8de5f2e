import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { stage } from "./stage";

interface Props {
  done: number;
  total: number;
  /** The question in view is done: the bar grows at once, but the number waits for the next question. */
  isAnswered?: boolean;
}

/** How far a play has come, for the row above the stage. */
export function GameProgress({ done, total, isAnswered = false }: Props) {
  const [place, setPlace] = useState(done);
  if (!isAnswered && place !== done) setPlace(done);
  return (
    <>
      <View style={styles.bar}>
        <ProgressBar
          label={strings.progressQuestions}
          fillValue={total > 0 ? (done / total) * 100 : 0}
          color={stage.accent}
          trackColor={stage.control}
          isAnimation
        />
      </View>
      <DefaultText style={styles.text}>{`${Math.min(place + 1, total)} / ${total}`}</DefaultText>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1 },
  text: { color: stage.text, fontWeight: "600", minWidth: 52, textAlign: "right", paddingRight: 8 },
});
