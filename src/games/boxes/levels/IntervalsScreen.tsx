/*
 * Lists the levels in a range, each with the time a term waits there for its next review. The
 * scheduler turns the first interval and the range into pairs of level and hours, and every pair
 * becomes a row. The hours are put into words by way of a date that lies that far ahead of now.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { SpacedRepetitionScheduler } from "@/database/schedulers/SpacedRepetitionScheduler";
import { timeFromNow } from "@/database/schedulers/timeFromNow";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { LightBoxContainerWithTitle } from "../LightBoxContainerWithTitle";

interface IntervalsParams {
  /** The hours that level 1 waits. */
  initialInterval: number;
  /** The first and the last level to list. */
  range: readonly [number, number];
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.INTERVALS_SCREEN]: IntervalsParams;
  }
}

/**
 * One instance made at module load serves every render; the interval and the range are passed with
 * each call.
 */
const scheduler = new SpacedRepetitionScheduler();
/**
 * In milliseconds, the unit of Date: 36 hours come to 129,600,000.
 */
const HOUR = 3_600_000;

/** How long a term waits for its next review at each level. */
export const IntervalsScreenContainer = defineLightBox({
  name: ScreenName.INTERVALS_SCREEN,
  view: (screen) => {
    const { text, hairline } = usePalette();
    const { initialInterval, range } = screen.passedProps;
    // Taken once per render, so that all rows count from the same moment. timeFromNow gets a date
    // and not a duration, which is why the hours are added to it first.
    const now = Date.now();
    return (
      <LightBoxContainerWithTitle
        {...screen}
        testID="INTERVALS_SCREEN"
        title={strings.Intervals}
        hasCross
        onClose={() => screen.navigatorDelegate.dismissLightBox()}
      >
        {scheduler.calculateWaitingHoursInRange(initialInterval, range).map(([level, hours]) => (
          <View key={level} style={[styles.row, { borderBottomColor: hairline }]}>
            <DefaultText numberOfLines={1} style={[styles.level, { color: text }]}>
              {formatString(strings.Level, level)}
            </DefaultText>
            <DefaultText style={[styles.time, { color: text }]}>
              {timeFromNow(new Date(now + hours * HOUR), false, true)}
            </DefaultText>
          </View>
        ))}
      </LightBoxContainerWithTitle>
    );
  },
});

/**
 * Only the level may shrink, and it is held to one line, so a long level name is cut off while the
 * time keeps its full width.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: 16,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  level: { flexShrink: 1, fontWeight: "700" },
  time: { fontWeight: "700" },
});
