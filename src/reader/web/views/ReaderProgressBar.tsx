import { StyleSheet, View } from "react-native";
import { paint } from "@/ui-framework/styles/paint";

interface Props {
  /** In percent; a page that has loaded shows none. */
  progress: number;
}

export function ReaderProgressBar({ progress }: Props) {
  if (progress >= 100) return null;
  return (
    <View aria-hidden style={styles.bar}>
      <View style={[styles.line, { width: `${progress}%`, backgroundColor: paint.accent }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: "absolute", top: 0, left: 0, right: 0, height: 3 },
  line: { height: "100%" },
});
