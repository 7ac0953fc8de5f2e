/*
 * Turns a learner's total of points into a pressable card. The same total is looked up in the
 * level table and in the badge table, and the level's bounds then give both the fill of the bar
 * and the points still missing. The card keeps no state, so a new total redraws all of it.
 */
import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { getStrings } from "@/core/strings/getStrings";
import { getBadgeByExp } from "@/core/tables/badges";
import { getLevelByExp, levelMax } from "@/core/tables/levelsExp";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { BadgePicture } from "./BadgePicture";

interface Props {
  totalPoint: number;
  isAnimation?: boolean;
  onPress(): void;
}

/** The learner's badge and level, and the way to the next one. */
export function LevelCard({ totalPoint, isAnimation, onPress }: Props) {
  const { text, secondaryText } = usePalette();
  const { id, totalExp, gainExp } = getLevelByExp(totalPoint);
  const badge = getBadgeByExp(totalPoint);
  // A level begins at totalExp and spans gainExp points. With totalExp 100, gainExp 50 and
  // totalPoint 120, 30 points are left and the bar stands at 40 percent. On the highest level this
  // number goes unused, as the text there names no next level.
  const left = formatNumber(totalExp + gainExp - totalPoint);
  const { level, toNextLevel, highestLevel } = gamificationStrings;
  return (
    <Card testID="LEVEL_CARD" style={styles.card} onPress={onPress}>
      <View style={styles.row}>
        <BadgePicture badge={badge} size={56} />
        <View style={styles.texts}>
          <DefaultText kind="listTitle" numberOfLines={1} style={{ color: text }}>
            {formatString(level, id)}
          </DefaultText>
          <DefaultText kind="note" numberOfLines={1} style={{ color: secondaryText }}>
            {getStrings(badge.name)}
          </DefaultText>
        </View>
      </View>
      <ProgressBar
        height={10}
        fillValue={((totalPoint - totalExp) / gainExp) * 100}
        isAnimation={isAnimation}
      />
      <DefaultText kind="note" style={{ color: secondaryText }}>
        {id === levelMax ? highestLevel : formatString(toNextLevel, left, id + 1)}
      </DefaultText>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 10 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1 },
});
