import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { formatPercent } from "@/core/text/formatPercent";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";

const buckets = [
  ["0", "level0Count"],
  ["1-3", "level1To3Count"],
  ["4-6", "level4To6Count"],
  ["7-8", "level7To8Count"],
  ["9-10", "level9To10Count"],
] as const;

type LevelCounts = Partial<Record<(typeof buckets)[number][1] | "totalCount", number>>;

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LEVEL_BREAKDOWN_SCREEN]: { levelCounts: LevelCounts };
  }
}

/** How many terms of a word book have reached which level. */
export const LevelBreakdownScreenContainer = defineLightBox({
  name: ScreenName.LEVEL_BREAKDOWN_SCREEN,
  view: (screen) => {
    const { text, note } = usePalette();
    const { levelCounts } = screen.passedProps;
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="LEVEL_BREAKDOWN_SCREEN"
        title={strings.levelBreakDown}
        hasCross
        onClose={() => screen.navigatorDelegate.dismissLightBox()}
      >
        {buckets.map(([levels, field], index) => {
          const count = levelCounts[field] ?? 0;
          const percent = (count / (levelCounts.totalCount || 1)) * 100;
          const label = `${strings.level} ${levels}`;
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
      </LightBoxContainerWithTitle>
    );
  },
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  label: { width: 72 },
  bar: { flex: 1 },
  numbers: { width: 44, alignItems: "flex-end" },
  count: { fontWeight: "700" },
});
