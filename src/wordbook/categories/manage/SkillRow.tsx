/*
 * Draws the row of a word book for one skill: a level bar on one side, the due and new counts on
 * the other. SkillRow looks up the counts under the key that the skill names and lets the skill
 * work out the levels for LevelBar. Each side is a Part, which either takes touches itself or
 * leaves them to the card around it, so the two sides can lead to different places.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import { ActivityIndicator, StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import { controlStrings } from "@/ui-framework/controls/controlStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { Skill, SkillLevels } from "../../library/skills";
import { categoryStrings } from "../categoryStrings";
import type { ManageScreenDelegate } from "./ManageScreenDelegate";

/** How far the words have come: the well-known ones first, the new ones at the end. */
function LevelBar({ totalCount, ...counts }: SkillLevels) {
  const { level0Count, level1To3Count, level4To6Count, level7To8Count, level9To10Count } = counts;
  // From lowest to highest, because the index also picks the colour; the reversal comes after
  // that.
  const parts = [level0Count, level1To3Count, level4To6Count, level7To8Count, level9To10Count];
  const { colorMap } = config.level;
  // With 20 words, 5 at level 0 and 15 at levels 4 to 6, the shares are 0.25 and 0.75, and the
  // larger one is drawn first. Without words no share would pass the filter, so the first band
  // gets 1 and the bar still shows.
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

interface Props {
  category: ObservableCategory;
  skill: Skill;
  /** The row belongs to a card that is touched to select it. */
  isSelecting: boolean;
  screenDelegate: ManageScreenDelegate;
}

/** 1234 becomes "1k". */
const abbreviate = (count: number) => (count < 1000 ? String(count) : `${Math.round(count / 1000)}k`);

/** What is known of a word book in one skill, and what waits for practice. */
export const SkillRow = observer(function SkillRow(props: Props) {
  const { category, skill, isSelecting, screenDelegate } = props;
  const { note, secondaryText } = usePalette();
  // Missing until the counts are known, and then the spinner stands in. Counts of zero are still
  // an object and read as 0; 1500 due and 40 new are shown as 2k and 40.
  const counts = category[skill.counts];
  // Tested before the counts, so a row that cannot be practised shows its text even when the
  // counts are missing. The level side does not depend on it and stays touchable.
  const { canPractise } = screenDelegate;
  return (
    <View style={styles.row}>
      <Part
        aria-label={categoryStrings[skill.name]}
        isStatic={isSelecting}
        style={styles.levels}
        onPress={() => screenDelegate.showLevelBreakdown(category, skill)}
      >
        <Feather name={skill.icon} size={16} color={note} />
        <LevelBar {...skill.getLevels(category)} />
      </Part>
      <Part
        isStatic={isSelecting || !canPractise}
        style={styles.counts}
        onPress={() => screenDelegate[skill.opener](category)}
      >
        {!canPractise ? (
          <DefaultText kind="note" style={{ color: note }}>
            {categoryStrings.notApplicable}
          </DefaultText>
        ) : counts ? (
          <>
            <DefaultText kind="note" numberOfLines={1} style={{ color: secondaryText }}>
              {`${formatString(strings.due, abbreviate(counts.due))} · ${formatString(strings.new, abbreviate(counts.new))}`}
            </DefaultText>
            <Feather name="chevron-right" size={16} color={note} />
          </>
        ) : (
          <ActivityIndicator aria-label={controlStrings.loading} size="small" color={note} />
        )}
      </Part>
    </View>
  );
});

interface PartProps
  extends Pick<ComponentProps<typeof Touchable>, "aria-label" | "style" | "children" | "onPress"> {
  /**
   * When true, a plain View is rendered. onPress is split off from the other props so that it
   * never reaches that View.
   */
  isStatic: boolean;
}

/** A touch of a static part is for what lies around it. */
const Part = ({ isStatic, onPress, ...rest }: PartProps) =>
  isStatic ? <View {...rest} /> : <Touchable {...rest} onPress={onPress} />;

/**
 * Both sides are at least 44 high to be easy to touch, and the negative margin of the row moves
 * stacked rows closer again. The minimum width of the counts keeps the bars of stacked rows
 * equally long as long as the text fits into it.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, height: 4, flexDirection: "row", borderRadius: 2, overflow: "hidden" },
  row: { flexDirection: "row", alignItems: "center", gap: 12, marginVertical: -2 },
  levels: {
    flex: 1,
    minWidth: 44,
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 10,
    borderRadius: 8,
  },
  counts: {
    minHeight: 44,
    minWidth: 112,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "flex-end",
  },
});
