/*
 * Lays out a picture handed in by the caller beside two lines of text, the title above the name,
 * in colours taken from the current palette.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  title: string;
  name: string;
  image: ReactNode;
}

/** A picture with a title and a name beside it. */
export function Info({ title, name, image }: Props) {
  const { text, secondaryText } = usePalette();
  return (
    <View style={styles.row}>
      {image}
      <View style={styles.texts}>
        <DefaultText kind="listTitle" numberOfLines={1} style={{ color: text }}>
          {title}
        </DefaultText>
        <DefaultText kind="note" numberOfLines={1} style={{ color: secondaryText }}>
          {name}
        </DefaultText>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the picture leaves, so a long title or name is cut to its one line
 * instead of widening the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1 },
});
