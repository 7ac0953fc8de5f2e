/*
 * Draws a heading with an explanatory note beneath it, both coloured from the current palette.
 */
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  title: string;
  desc: string;
}

/** Says what the dictionaries below are good for. */
export function TitleDictionary({ title, desc }: Props) {
  const { text, note } = usePalette();
  return (
    <View style={styles.title}>
      <DefaultText kind="heading" role="heading" style={{ color: text }}>
        {title}
      </DefaultText>
      <DefaultText kind="note" style={{ color: note }}>
        {desc}
      </DefaultText>
    </View>
  );
}

/**
 * Spacing only: the colours vary with the theme, so they are added while drawing.
 */
const styles = StyleSheet.create({ title: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 } });
