import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { SpeechVisualizer } from "@/exercises/speaking/recorder/SpeechVisualizer";
import type { SpeechEngine } from "@/exercises/speaking/speech/SpeechEngine";

interface Props {
  engine: SpeechEngine;
  left?: ReactNode;
  right: ReactNode;
}

/** The microphone with its note. Other controls stand beside it, so that the lines above keep their room. */
export function RecordArea({ engine, left, right }: Props) {
  return (
    <View>
      <SpeechVisualizer engine={engine} isCompact />
      <View style={[styles.side, styles.left]}>{left}</View>
      <View style={[styles.side, styles.right]}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  side: { position: "absolute", width: "40%", height: 72, alignItems: "center", justifyContent: "center" },
  left: { left: 0 },
  right: { right: 0 },
});
