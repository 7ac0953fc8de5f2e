/*
 * Draws a note on one line across the full width, cutting off what doesn't fit. Its colors are
 * read once, from the dark palette, so they don't follow the theme.
 */
import { StyleSheet } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { DefaultText } from "../controls/DefaultText";
import { getPalette } from "../styles/getPalette";
import { paint } from "../styles/paint";

export function ReportLine({ text }: { text: string }) {
  return (
    <DefaultText role="status" kind="note" numberOfLines={1} style={styles.line}>
      {text}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  line: {
    alignSelf: "stretch",
    padding: 12,
    color: getPalette(Theme.DARK).textOnTint,
    backgroundColor: paint.black,
  },
});
