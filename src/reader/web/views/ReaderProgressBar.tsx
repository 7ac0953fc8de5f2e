import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  /** In percent; a page that has loaded shows none. */
  progress: number;
}

export function ReaderProgressBar({ theme, progress }: Props) {
  if (progress >= 100) return null;
  return (
    <View aria-hidden style={styles.bar}>
      <View style={[styles.line, { width: `${progress}%`, backgroundColor: getPalette(theme).accent }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: "absolute", top: 0, left: 0, right: 0, height: 3 },
  line: { height: "100%" },
});
