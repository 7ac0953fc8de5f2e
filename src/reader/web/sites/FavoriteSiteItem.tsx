/*
 * Draws one row for a site: a touchable part with picture, title and shortened address, and beside
 * it whatever the caller hands in. Those extra controls stand outside the touchable part, so a
 * press on them is not also a press on the row.
 */
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { SiteImage } from "./SiteImage";

interface Props {
  testID?: string;
  /**
   * When empty, the address takes its place, so the row then shows the address on both lines.
   */
  text: string;
  image?: string | null;
  alias?: string;
  url?: string | null;
  /** What can be done with it. */
  right?: ReactNode;
  /**
   * Without it the touchable part is disabled and the row merely shows the site.
   */
  onPress?(): void;
}

/** A site or page in a list. */
export function FavoriteSiteItem({ testID, text, image, alias, url, right, onPress }: Props) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <Touchable
        testID={testID}
        pressedColor={palette.quiet}
        disabled={!onPress}
        style={styles.site}
        onPress={onPress}
      >
        <SiteImage image={image} alias={alias} />
        <View style={styles.texts}>
          <DefaultText numberOfLines={2} style={[styles.title, { color: palette.text }]}>
            {text || url}
          </DefaultText>
          <DefaultText kind="note" numberOfLines={1} style={{ color: palette.note }}>
            {(url ?? "").replace(/^https?:\/\/(www\.)?/, "")}
          </DefaultText>
        </View>
      </Touchable>
      {right}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  site: {
    flex: 1,
    minHeight: 64,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingVertical: 8,
    borderRadius: 8,
  },
  texts: { flex: 1 },
  title: { fontWeight: "500" },
});
