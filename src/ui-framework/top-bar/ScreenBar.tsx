import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { DefaultText } from "../controls/DefaultText";
import { usePalette } from "../styles/ThemeContext";
import { useBarLine } from "./useBarLine";

interface Props {
  /** Mostly a `BackButton`. */
  left?: ReactNode;
  title?: string;
  /** Fills the middle, below the title if there is one. */
  children?: ReactNode;
  /** Left out, its place stays and keeps the title in the middle; `null` gives that place to the children. */
  right?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** The bar at the top of every screen: `TopBar` draws its model with it, and so do screens with a bar of their own. */
export function ScreenBar({ left, title, children, right, style }: Props) {
  const { text } = usePalette();
  return (
    <View style={[styles.row, useBarLine(), style]}>
      <View style={styles.side}>{left}</View>
      <View style={styles.middle}>
        {title ? (
          <DefaultText
            kind="heading"
            role="heading"
            numberOfLines={2}
            style={[styles.title, { color: text }]}
          >
            {title}
          </DefaultText>
        ) : null}
        {children}
      </View>
      {right === null ? null : <View style={[styles.side, styles.end]}>{right}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: "row", alignItems: "center", paddingHorizontal: 6 },
  side: { minWidth: 44, flexDirection: "row", alignItems: "center" },
  end: { justifyContent: "flex-end" },
  middle: { flex: 1, justifyContent: "center", paddingHorizontal: 8 },
  title: { textAlign: "center" },
});
