import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  testID: string;
  theme: Theme;
  label: string;
  onPress(): void;
  /** What it does, and a sign at its end. */
  children: ReactNode;
}

/** A row between the meanings that leads to one more. */
export function ActionRow({ testID, theme, label, onPress, children }: Props) {
  const { hairline, quiet } = getPalette(theme);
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
