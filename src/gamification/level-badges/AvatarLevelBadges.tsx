/*
 * Draws the learner's current badge as a centred header: its picture, its name on one line that
 * shrinks to fit, and the points below. The badge comes from the caller and is not checked against
 * the points here, so both have to stem from the same total.
 */
import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { getStrings } from "@/core/strings/getStrings";
import type { LevelBadge } from "@/core/tables/badges";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BadgePicture } from "../panels/BadgePicture";

interface Props {
  badge: LevelBadge;
  /** The learner's points. */
  number: number;
}

/** The badge that the learner has now. */
export function AvatarLevelBadges({ badge, number }: Props) {
  // Only the colours depend on the theme; sizes and spacing are fixed in the styles below.
  const { text, secondaryText } = usePalette();
  return (
    <View style={styles.header}>
      <BadgePicture badge={badge} size={151} />
      <DefaultText numberOfLines={1} adjustsFontSizeToFit style={[styles.name, { color: text }]}>
        {getStrings(badge.name)}
      </DefaultText>
      <DefaultText kind="listTitle" numberOfLines={1} style={{ color: secondaryText }}>
        {`${formatNumber(number)} XP`}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "center", paddingHorizontal: 16, paddingVertical: 24, gap: 4 },
  name: { fontSize: 28, lineHeight: 38, letterSpacing: 6, fontWeight: "700" },
});
