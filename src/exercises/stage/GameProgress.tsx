import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { stage } from "./stage";

interface Props {
  done: number;
  total: number;
}

/** How far a play has come, for the row above the stage. */
export function GameProgress({ done, total }: Props) {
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
      <DefaultText style={styles.text}>{`${Math.min(done + 1, total)} / ${total}`}</DefaultText>
    </>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1 },
  text: { color: stage.text, fontWeight: "600", minWidth: 52, textAlign: "right", paddingRight: 8 },
});
