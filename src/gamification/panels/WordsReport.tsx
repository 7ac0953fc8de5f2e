/*
 * Draws two cards from numbers worked out by the caller: the week's points with their goal, and
 * the week's words with two figures and a chart. Of the figures, only the sum of points and the
 * tops of the two axes are derived here. Both tops go through floorNumber, which keeps them to
 * round numbers up to 10,000.
 */
import { StyleSheet, View } from "react-native";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { gamificationStrings } from "../gamificationStrings";
import { type Bar, Chart } from "./Chart";
import { floorNumber } from "./floorNumber";
import { Streak } from "./Streak";
import { TabContent } from "./TabContent";

/**
 * Whatever is left out becomes an empty list or 0, so the report can be drawn without any data;
 * both charts then have a top of 10.
 */
interface Props {
  wOnlyPointsStatus?: readonly Bar[];
  weekPointMax?: number;
  goalPoint?: number;
  weekWordsChart?: readonly Bar[];
  weekWordsMax?: number;
  weekTotalWords?: number;
  weekTotalWordsMastered?: number;
  /**
   * At 0 the line that asks for more new words disappears.
   */
  wordsForCompleteWeekTarget?: number;
}

/** Points and new words of the week. */
export function WordsReport({
  wOnlyPointsStatus = [],
  weekPointMax = 0,
  goalPoint = 0,
  weekWordsChart = [],
  weekWordsMax = 0,
  weekTotalWords = 0,
  weekTotalWordsMastered = 0,
  wordsForCompleteWeekTarget = 0,
}: Props) {
  const { text, secondaryText } = usePalette();
  // Summed from the bars themselves, so the figure in the title matches what the chart shows.
  const total = wOnlyPointsStatus.reduce((sum, { value }) => sum + value, 0);
  // The maximum is doubled because cutting a number to its first digit can take away nearly half
  // of it: a maximum of 95 gives 190, cut to 100, which still holds the bar, whereas 95 alone
  // would be cut to 90. The points chart also reaches at least up to its goal: with a maximum of
  // 10 and a goal of 50, the top is 50 and not 20.
  return (
    <>
      <Card style={styles.card}>
        <View style={styles.title}>
          <DefaultText kind="listTitle" style={[styles.name, { color: text }]}>
            {`${strings.Weekly_point_detail} (XP)`}
          </DefaultText>
          <DefaultText kind="translation" style={{ color: secondaryText }}>
            {formatNumber(total)}
          </DefaultText>
        </View>
        <Chart
          bars={wOnlyPointsStatus}
          top={Math.max(floorNumber(2 * weekPointMax), goalPoint)}
          goal={goalPoint}
        />
      </Card>
      <Card style={styles.card}>
        <View>
          <DefaultText kind="listTitle" style={{ color: text }}>
            {strings.title_achievementChart}
          </DefaultText>
          {wordsForCompleteWeekTarget > 0 ? (
            <DefaultText kind="note" style={{ color: secondaryText }}>
              {formatString(strings.moreNewWordsToComplete, wordsForCompleteWeekTarget)}
            </DefaultText>
          ) : null}
        </View>
        <TabContent>
          <Streak title={gamificationStrings.addedThisWeek} number={weekTotalWords} />
          <Streak title={strings.title_masteredWord} number={weekTotalWordsMastered} />
        </TabContent>
        <View style={styles.chart}>
          <DefaultText kind="note" style={{ color: secondaryText }}>
            {gamificationStrings.wordsOfWeek}
          </DefaultText>
          <Chart bars={weekWordsChart} top={floorNumber(2 * weekWordsMax)} />
        </View>
      </Card>
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  chart: { gap: 4 },
  title: { flexDirection: "row", alignItems: "center", gap: 12 },
  name: { flex: 1 },
});
