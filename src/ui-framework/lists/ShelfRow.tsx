/*
 * Lays its children in a row that scrolls sideways to the very edges of the page: a `margin` of 16
 * widens the row by 16 on both sides, and the same padding puts the first item back in line.
 */
import type { ReactNode } from "react";
import { ScrollView, StyleSheet } from "react-native";

interface Props {
  testID?: string;
  /** Beside the first and last item, which scroll under it. */
  margin: number;
  children?: ReactNode;
}

export function ShelfRow({ testID, margin, children }: Props) {
  return (
    <ScrollView
      testID={testID}
      horizontal
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[styles.row, { paddingHorizontal: margin }]}
      style={{ marginHorizontal: -margin }}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { gap: 10 } });
