import type { ReactNode } from "react";
import { ScrollView, type StyleProp, StyleSheet, type ViewStyle } from "react-native";

interface Props {
  testID?: string;
  /** Before the first chip and after the last. */
  margin?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Chips in one row that scrolls. */
export function ChipRow({ testID, margin = 16, style, children }: Props) {
  return (
    <ScrollView
      testID={testID}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, style]}
      contentContainerStyle={[styles.chips, { paddingHorizontal: margin }]}
    >
      {children}
    </ScrollView>
  );
}

/** A list takes no touch outside itself, so it makes room for the reach of its chips. */
const REACH = 4;

const styles = StyleSheet.create({
  row: { marginVertical: -REACH },
  chips: { gap: 8, paddingVertical: REACH },
});
