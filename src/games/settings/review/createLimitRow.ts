import type { SettingRow } from "../form/SettingRow";
import { gameSettingStrings } from "../gameSettingStrings";
import { reviewSettingIds } from "./reviewSettingIds";

const limits = [5, 10, 15, 20, 30, 50];

/** The row for the size of a lesson. */
export const createLimitRow = (
  testID = reviewSettingIds.LIMIT_BTN,
  highest = Number.POSITIVE_INFINITY,
): SettingRow<{ limit: number }> => ({
  field: "limit",
  testID,
  text: gameSettingStrings.wordsPerLesson,
  choices: limits.filter((limit) => limit <= highest).map((limit) => [limit, `${limit}`]),
  getChoiceId: reviewSettingIds.SELECT_LIMIT,
});
