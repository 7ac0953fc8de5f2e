import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  testID?: string;
  theme: Theme;
  width: number;
  title: string;
  note?: string;
  onPress(): void;
  /** The picture. */
  children: ReactNode;
}

/** One thing on a shelf. */
export function MyLibraryItem({ testID, theme, width, title, note, onPress, children }: Props) {
  const palette = getPalette(theme);
  return (
    <Touchable testID={testID} shrinks style={[styles.card, { width }]} onPress={onPress}>
      {children}
      <DefaultText numberOfLines={2} style={[styles.title, { color: palette.text }]}>
        {title}
      </DefaultText>
      {note ? (
        <DefaultText kind="note" numberOfLines={1} style={{ color: palette.note }}>
          {note}
        </DefaultText>
      ) : null}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: corners.cover },
  title: { marginTop: 6, fontSize: 15, lineHeight: 20, fontWeight: "600" },
});
