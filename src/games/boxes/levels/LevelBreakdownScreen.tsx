/*
 * Shows a light box with how many terms of one skill stand in each range of levels, and below that
 * a bar for what other games have added. The caller passes both through the screen's params, and
 * nothing is loaded or saved here. Pressing a chip changes the selected index, and the next render
 * takes that skill's counts and works out the rows again. The challenge bar does not depend on the
 * selected skill.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";

/**
 * Each entry pairs the text put into the row's label with the field its count is read from. The
 * order matters beyond display, since a row's index also picks its colour from
 * config.level.colorMap. The const assertion keeps the field names literal, which the type below
 * relies on.
 */
const buckets = [
  ["0", "level0Count"],
  ["1-3", "level1To3Count"],
  ["4-6", "level4To6Count"],
  ["7-8", "level7To8Count"],
  ["9-10", "level9To10Count"],
] as const;

/**
 * The keys are taken from the buckets, so a new bucket widens this type by itself. Any count may
 * be absent; a row then shows 0.
 */
type LevelCounts = Partial<Record<(typeof buckets)[number][1] | "totalCount", number>>;

/**
 * Merges this screen's entry into the shared interface, which ties the params to the screen's
 * name.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LEVEL_BREAKDOWN_SCREEN]: {
      /** What the words are practised in, each by its name. */
      skills: readonly { name: string; levelCounts: LevelCounts }[];
      /** What other games have added, with its share of a full bar in percent. */
      challenge: { text: string; percent: number };
    };
  }
}

/** How many terms of a word book have reached which level, and what games have added. */
export const LevelBreakdownScreenContainer = defineLightBox({
  name: ScreenName.LEVEL_BREAKDOWN_SCREEN,
  // The view calls hooks, so they must stay ahead of any conditional return.
  view: (screen) => {
    const { text, note } = usePalette();
    const { skills, challenge } = screen.passedProps;
    // This is a place in skills, not a name, and it starts at the first skill.
    const [selected, setSelected] = useState(0);
    // With no skills at all the lookup gives undefined, and the empty object lets the rows still
    // render with 0.
    const levelCounts = skills[selected]?.levelCounts ?? {};
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="LEVEL_BREAKDOWN_SCREEN"
        title={strings.levelBreakDown}
        hasCross
        onClose={() => screen.navigatorDelegate.dismissLightBox()}
      >
        {skills.length > 1 ? (
          <View role="radiogroup" style={styles.skills}>
            {skills.map(({ name }, index) => (
              <Chip
                key={name}
                text={name}
                isSelected={index === selected}
                onPress={() => setSelected(index)}
              />
            ))}
          </View>
        ) : null}
        {buckets.map(([levels, field], index) => {
          const count = levelCounts[field] ?? 0;
          // 5 terms of 20 give 25. A total of 0 or none is replaced by 1, so that an empty word
          // book gives 0 and not NaN. The total comes from the caller and is not summed from the
          // rows.
          const percent = (count / (levelCounts.totalCount || 1)) * 100;
          const label = formatString(strings.Level, levels);
          return (
            <View key={levels} style={styles.row}>
              <DefaultText kind="note" style={[styles.label, { color: text }]}>
                {label}
              </DefaultText>
              <View style={styles.bar}>
                <ProgressBar label={label} fillValue={percent} color={config.level.colorMap[index]} />
              </View>
              <View style={styles.numbers}>
                <DefaultText style={[styles.count, { color: text }]}>{count}</DefaultText>
                <DefaultText kind="small" style={{ color: note }}>
                  {formatPercent(percent)}
                </DefaultText>
              </View>
            </View>
          );
        })}
        <View style={styles.challenge}>
          <DefaultText kind="note" style={{ color: text }}>
            {challenge.text}
          </DefaultText>
          <ProgressBar label={challenge.text} fillValue={challenge.percent} color={paint.challenge} />
        </View>
      </LightBoxContainerWithTitle>
    );
  },
});

/**
 * The fixed widths of label and numbers leave the same room for the bar in each row, so the bars
 * line up.
 */
const styles = StyleSheet.create({
  skills: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 8 },
  challenge: { gap: 8, paddingTop: 4 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  label: { width: 84 },
  bar: { flex: 1 },
  numbers: { width: 44, alignItems: "flex-end" },
  count: { fontWeight: "700" },
});
