import { StyleSheet, View } from "react-native";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  /** In percent; a page that has loaded shows none. */
  progress: number;
}

export function ReaderProgressBar({ progress }: Props) {
  const { accent } = usePalette();
  if (progress >= 100) return null;
  return (
    <View aria-hidden style={styles.bar}>
      <View style={[styles.line, { width: `${progress}%`, backgroundColor: accent }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: "absolute", top: 0, left: 0, right: 0, height: 3 },
  line: { height: "100%" },
});
