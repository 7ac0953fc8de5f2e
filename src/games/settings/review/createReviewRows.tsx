/*
 * Builds the setting rows that reviews share: first interval, priority, grade buttons, question
 * side and lesson size. Each row pairs its choices with the name of the settings field they belong
 * to, and most carry a note below that explains the current value. The notes are made from the
 * settings as they are at the time of the call, so the rows have to be built again after a change.
 */
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import type { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import { formatString } from "@/core/strings/formatString";
import { getSigns } from "@/core/strings/getSigns";
import { joinSentences } from "@/core/strings/joinSentences";
import { joinTexts } from "@/core/strings/joinTexts";
import { strings } from "@/core/strings/strings";
import { ReviewGradeButtonDelegate } from "../../grades/sheet/ReviewGradeButtonDelegate";
import { getGradeName } from "../../review/card/getGradeName";
import type { GameSettingRow } from "../form/GameSettingRow";
import { type NotePart, SettingNote } from "../form/SettingNote";
import { gameSettingStrings } from "../gameSettingStrings";
import { describeStrategy, strategyNames } from "./describeStrategy";

/** Which terms come first, and whom that suits. */
function describePriority(priority: ReviewPriority): NotePart[] {
  const { colon } = getSigns();
  switch (priority) {
    case ReviewPriority.DUE_TERMS_FIRST:
      return [
        { bold: strings.Due_terms_first + colon },
        joinSentences(
          strings.review_priority_desc_DUE_TERMS_FIRST,
          strings.review_priority_desc_NEW_TERMS_FIRST_Tip,
        ),
      ];
    case ReviewPriority.NEW_TERMS_FIRST:
      return [
        { bold: strings.New_terms_first + colon },
        joinSentences(
          strings.review_priority_desc_NEW_TERMS_FIRST,
          strings.review_priority_desc_NEW_TERMS_FIRST_Tip,
        ),
      ];
    case ReviewPriority.NO_PRIORITY:
      return [
        { bold: strings.No_priority + colon },
        joinSentences(strings.review_priority_desc_NO_PRIORITY, strings.review_priority_desc_NO_PRIORITY_Tip),
      ];
    // An unknown priority gives no parts, so the note below the row has nothing to say.
    default:
      return [];
  }
}

const buttons = new ReviewGradeButtonDelegate();

/** The grades that so many buttons offer. */
export function describeButtons(count: number): NotePart[] {
  // Only the counts that the row offers are described. With 6, the result is an empty list and the
  // delegate is not asked.
  if (![3, 4, 5].includes(count)) return [];
  const grades = joinTexts(buttons.getButtonsToShow(count).map(getGradeName));
  return [joinSentences(formatString(strings.Use_feedback_buttons, count), grades)];
}

interface ReviewSettings {
  initialInterval: number;
  reviewPriority: ReviewPriority;
  feedbackButtons: number;
}

interface Screen<Settings> {
  observableScreen: { settings: Settings };
}

const hours = [2, 4, 8, 12, 24, 48];
/**
 * Taken out of the enum for the choices below, where they fix the order in which the priorities
 * are listed.
 */
const { DUE_TERMS_FIRST, NEW_TERMS_FIRST, NO_PRIORITY } = ReviewPriority;

/** The rows for what reviews of all kinds have in common. */
export function createReviewRows({
  observableScreen,
  screenDelegate,
}: Screen<ReviewSettings> & { screenDelegate: { showIntervalsLightBox(hours: number): void } }) {
  // Read once per call. The link and the notes below all use these values.
  const { initialInterval, reviewPriority, feedbackButtons } = observableScreen.settings;
  const link = {
    link: strings.Press_here,
    // Passes the interval read above, so with 8 hours set the box opens for 8.
    onPress: () => screenDelegate.showIntervalsLightBox(initialInterval),
  };
  // The link is a part of its own, so the spaces around it belong to the texts before and after
  // it.
  const { space } = getSigns();
  const interval: GameSettingRow<{ initialInterval: number }> = {
    field: "initialInterval",
    testID: "INITIAL_INTERVAL_BTN",
    text: strings.Initial_Interval,
    choices: hours.map((count) => [count, `${count} ${strings.hours}`]),
    getChoiceId: (count) => `SELECT_INITIAL_INTERVAL_BTN_BY_INITIAL_INTERVAL_${count}`,
    below: (
      <SettingNote
        isBelow
        parts={[strings.intervalDesc + space, link, space + strings.to_view_intervals_at_each_level]}
      />
    ),
  };
  const priority: GameSettingRow<{ reviewPriority: ReviewPriority }> = {
    field: "reviewPriority",
    testID: "REVIEW_PRIORITY_BTN",
    text: gameSettingStrings.priority,
    choices: [
      [DUE_TERMS_FIRST, strings.Due_terms_first],
      [NEW_TERMS_FIRST, strings.New_terms_first],
      [NO_PRIORITY, strings.No_priority],
    ],
    getChoiceId: (chosen) => `SELECT_REVIEW_PRIORITY_BTN_BY_REVIEW_PRIORITY_${chosen}`,
    below: <SettingNote isBelow parts={describePriority(reviewPriority)} />,
  };
  // Inside this function the name hides the delegate of the module. describeButtons stands outside
  // and still uses the delegate.
  const buttons: GameSettingRow<{ feedbackButtons: 3 | 4 | 5 }> = {
    field: "feedbackButtons",
    testID: "FEEDBACK_BUTTONS_BTN",
    text: gameSettingStrings.gradeButtons,
    choices: ([3, 4, 5] as const).map((count) => [count, `${count}`]),
    getChoiceId: (count) => `SELECT_FEEDBACK_BUTTONS_BTN_BY_FEEDBACK_BUTTONS_${count}`,
    below: <SettingNote isBelow parts={describeButtons(feedbackButtons)} />,
  };
  return { interval, priority, buttons };
}

/** The row for the side that is asked. One that is not offered is asked like the first. */
export function createStrategyRow(
  { observableScreen }: Screen<{ reviewStrategy: ReviewStrategy }>,
  strategies: readonly [ReviewStrategy, ...ReviewStrategy[]],
  onPress?: () => void,
): GameSettingRow<{ reviewStrategy: ReviewStrategy }> {
  const { reviewStrategy } = observableScreen.settings;
  // Settings may hold a strategy that this review does not offer. With HALF_AND_HALF stored and
  // only FORWARD and REVERSED offered, the note explains FORWARD. The stored value stays as it is,
  // and the tuple type makes sure that there is a first strategy.
  const shown = strategies.includes(reviewStrategy) ? reviewStrategy : strategies[0];
  return {
    field: "reviewStrategy",
    testID: "REVIEW_STRATEGY_BTN",
    text: strings.reviewStyle,
    choices: strategies.map((strategy) => [strategy, strings[strategyNames[strategy]]]),
    // The id holds the value of the strategy, not its translated name, so it is the same in each
    // language.
    getChoiceId: (strategy) => `SELECT_REVIEW_STRATEGY_BTN_BY_REVIEW_STRATEGY_${strategy}`,
    onPress,
    below: <SettingNote isBelow parts={describeStrategy(shown)} />,
  };
}

/**
 * In rising order, as the filter keeps the order for the list. A highest of 12 leaves 5 and 10,
 * and one below 5 leaves no choice.
 */
const limits = [5, 10, 15, 20, 30, 50];

/** The row for the size of a lesson. */
export const createLimitRow = (highest = Number.POSITIVE_INFINITY): GameSettingRow<{ limit: number }> => ({
  field: "limit",
  testID: "LIMIT_BTN",
  text: gameSettingStrings.wordsPerLesson,
  choices: limits.filter((limit) => limit <= highest).map((limit) => [limit, `${limit}`]),
  getChoiceId: (limit) => `SELECT_LIMIT_BTN_BY_LIMIT_${limit}`,
});
