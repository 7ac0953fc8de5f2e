/*
 * Draws a block of rows: an optional description, then a line with the icon and the title, then
 * the rows inside a `RowCard`. The rows come in as children, and the group itself adds only the
 * margins around them.
 */
import type { ReactElement, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { usePalette, useTheme } from "../styles/ThemeContext";
import { DefaultText } from "./DefaultText";
import { RowCard } from "./RowCard";

interface Props {
  testID?: string;
  description?: ReactElement;
  icon?: ReactElement;
  header?: string;
  children?: ReactNode;
}

/** Rows that belong together, on a card below their title. */
export function SectionGroup(props: Props) {
  // An empty title counts as none: no heading is drawn, but the line that would hold it stays,
  // with its 8 points of padding below.
  const { description, icon, header = "", children } = props;
  const { text, secondaryText } = usePalette();
  // Only the light theme takes `secondaryText`; any other theme takes `text`.
  const color = useTheme() === Theme.LIGHT ? secondaryText : text;
  return (
    <View testID={props.testID} style={styles.container}>
      {description ? <View style={styles.header_container}>{description}</View> : null}
      <View style={styles.header_container}>
        {icon}
        {header ? (
          <DefaultText role="heading" style={[styles.header, { color }]}>
            {header}
          </DefaultText>
        ) : null}
      </View>
      <RowCard style={styles.item_container}>{children}</RowCard>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { marginBottom: 22 },
  header_container: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: 8,
  },
  header: { fontSize: 16, lineHeight: 20, fontWeight: "600" },
  item_container: { marginHorizontal: 16 },
});
