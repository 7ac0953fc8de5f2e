/*
 * Builds the row of lesson sizes, cut off at a highest value: 20 leaves 5, 10, 15 and 20, while no
 * argument keeps all six.
 */
import type { GameSettingRow } from "../form/GameSettingRow";
import { gameSettingStrings } from "../gameSettingStrings";

const limits = [5, 10, 15, 20, 30, 50];

/** The row for the size of a lesson. */
export const createLimitRow = (highest = Number.POSITIVE_INFINITY): GameSettingRow<{ limit: number }> => ({
  field: "limit",
  testID: "LIMIT_BTN",
  text: gameSettingStrings.wordsPerLesson,
  choices: limits.filter((limit) => limit <= highest).map((limit) => [limit, `${limit}`]),
  getChoiceId: (limit) => `SELECT_LIMIT_BTN_BY_LIMIT_${limit}`,
});
