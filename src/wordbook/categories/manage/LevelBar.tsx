/*
 * Draws a thin bar split by level band, where the width of a band is its share of totalCount.
 * Bands without words are dropped, and when there are no words at all the first band fills the
 * bar.
 */
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import type { SkillLevels } from "../../library/skills";

/** How far the words have come: the well-known ones first, the new ones at the end. */
export function LevelBar({ totalCount, ...counts }: SkillLevels) {
  const { level0Count, level1To3Count, level4To6Count, level7To8Count, level9To10Count } = counts;
  // The order has to match colorMap, which is read by the same index before the parts are
  // reversed.
  const parts = [level0Count, level1To3Count, level4To6Count, level7To8Count, level9To10Count];
  const { colorMap } = config.level;
  const isEmpty = parts.every((count) => count === 0);
  return (
    <View style={styles.bar}>
      {parts
        .map((count, index) => ({
          flex: isEmpty && index === 0 ? 1 : count / (totalCount || 1),
          backgroundColor: colorMap[index],
        }))
        .filter(({ flex }) => flex > 0)
        .reverse()
        .map((style) => (
          <View key={style.backgroundColor} style={style} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, height: 4, flexDirection: "row", borderRadius: 2, overflow: "hidden" },
});
