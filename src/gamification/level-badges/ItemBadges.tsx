/*
 * Draws one row of the badge list: picture, name, the points that it takes and the point icon.
 * Whether the badge is reached is decided by the caller; the row only shows it, by fading and by
 * its accessibility state.
 */
import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { getStrings } from "@/core/strings/getStrings";
import type { LevelBadge } from "@/core/tables/badges";
import { Images } from "@/core/theme/Images";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BadgePicture } from "../panels/BadgePicture";

interface Props {
  badge: LevelBadge;
  /** The points that it takes. */
  point: number;
  /** Not reached yet. */
  isDisable: boolean;
}

/**
 * The whole row is one accessible element, so a screen reader meets it as a unit with its disabled
 * state. The opacity of 0.5 lies on the row itself and therefore fades the picture, the texts, the
 * icon and the top line alike.
 */
export function ItemBadges({ badge, point, isDisable }: Props) {
  const { text, secondaryText, accentText, hairline } = usePalette();
  return (
    <View
      testID={`BADGE_${badge.id}`}
      accessible
      aria-disabled={isDisable}
      style={[styles.row, { borderTopColor: hairline, opacity: isDisable ? 0.5 : 1 }]}
    >
      <BadgePicture badge={badge} size={72} />
      <DefaultText kind="listTitle" numberOfLines={1} style={[styles.name, { color: text }]}>
        {getStrings(badge.name)}
      </DefaultText>
      <DefaultText kind="translation" style={{ color: secondaryText }}>
        {`> ${formatNumber(point)}`}
      </DefaultText>
      <Picture source={Images.POINT} width={18} tintColor={accentText} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 104,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  name: { flex: 1 },
});
