import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Card } from "./Card";

interface Props {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card of `SectionRow`s and `SwitchRow`s. */
export function RowCard({ style, children }: Props) {
  return (
    <Card style={[styles.card, style]}>
      <View style={styles.rows}>{children}</View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: 0, overflow: "hidden" },
  // Hides the line above the first row.
  rows: { marginTop: -1 },
});
