/*
 * Shows a table of reviews in a sheet: a row of column heads, then one row each for input, writing
 * and speaking. toRows turns the passed history into arrays of cells, and the view draws heads and
 * rows in one nested loop, choosing role, text kind, width and colour by row and column index.
 * There is no delegate or model; what varies comes from passedProps.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { skillStrings } from "@/state/terms/skillStrings";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { SheetFrame } from "@/ui-framework/dialogs/frame/SheetFrame";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { createReviewHistory } from "../../terms/detail/createReviewHistory";
import { termStrings } from "../../terms/termStrings";
import { categoryBoxStrings } from "../categoryBoxStrings";

type ReviewHistory = ReturnType<typeof createReviewHistory>;

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /**
     * The params are whatever createReviewHistory returns, so a field renamed there stops toRows
     * from compiling.
     */
    [ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER]: ReviewHistory;
  }
}

/**
 * The order is name, last time, next time, count. It must match `heads` in the view, since a cell
 * is tied to its column by index alone.
 */
const toRows = (history: ReviewHistory) => [
  [
    skillStrings.input,
    history.spacedRepetitionLastTime,
    history.nextTimeSpacedRepetitionReviewTime,
    history.reviewedCount,
  ],
  [
    skillStrings.writing,
    history.writingLastTime,
    history.nextTimeWritingReviewTime,
    history.writingReviewedCount,
  ],
  [
    skillStrings.speaking,
    history.speakingLastTime,
    history.nextTimeSpeakingReviewTime,
    history.speakingReviewedCount,
  ],
];

/** When a term was reviewed with each skill, when it will be again, and how often that was. */
export const LightBoxReviewHistoryContainer = defineLightBox({
  name: ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER,
  view: (screen) => {
    const { text, secondaryText, hairline } = usePalette();
    // These strings are also the keys of the cells in a row, so they must differ from one another.
    // Their number decides which column is last: with four heads, column 3 gets the `count` style
    // and columns 0 to 2 get `cell`.
    const heads = ["", categoryBoxStrings.last, categoryBoxStrings.next, categoryBoxStrings.times];
    return (
      <SheetFrame
        {...screen}
        testID={ScreenName.LIGHT_BOX_REVIEW_HISTORY_CONTAINER}
        label={termStrings.reviewHistory}
      >
        <DefaultText role="heading" kind="heading" style={{ color: text }}>
          {termStrings.reviewHistory}
        </DefaultText>
        <View role="table" style={styles.table}>
          {[heads, ...toRows(screen.passedProps)].map((cells, row) => (
            <View key={cells[0]} role="row" style={[styles.row, { borderBottomColor: hairline }]}>
              {cells.map((cell, column) => (
                <DefaultText
                  key={heads[column]}
                  role={row === 0 ? "columnheader" : column === 0 ? "rowheader" : "cell"}
                  kind={row === 0 ? "note" : column === 0 ? "label" : "translation"}
                  style={[
                    column === heads.length - 1 ? styles.count : styles.cell,
                    { color: row > 0 && column === 0 ? text : secondaryText },
                  ]}
                >
                  {cell}
                </DefaultText>
              ))}
            </View>
          ))}
        </View>
      </SheetFrame>
    );
  },
});

/**
 * Each row is laid out by itself. The columns still line up because `count` has a fixed width and
 * the `cell` columns share the rest equally.
 */
const styles = StyleSheet.create({
  table: { paddingVertical: 8 },
  row: {
    minHeight: 44,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingVertical: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  cell: { flex: 1 },
  count: { width: 56, textAlign: "right" },
});
