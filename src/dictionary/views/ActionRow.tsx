import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  testID: string;
  label: string;
  onPress(): void;
  /** What it does, and a sign at its end. */
  children: ReactNode;
}

/** A row between the meanings that leads to one more. */
export function ActionRow({ testID, label, onPress, children }: Props) {
  const { hairline, quiet } = usePalette();
  return (
    <Touchable
      testID={testID}
      aria-label={label}
      pressedColor={quiet}
      style={[styles.row, { borderBottomColor: hairline }]}
      onPress={onPress}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 54,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: 12,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
