/*
 * Lets the user pick a daily goal from the GOAL_SETTING table, leaving the list and the saving to
 * defineChoiceScreen.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { formatNumber } from "@/core/strings/formatNumber";
import { strings } from "@/core/strings/strings";
import { GOAL_SETTING } from "@/core/tables/goals";
import { Images } from "@/core/theme/Images";
import { defineChoiceScreen } from "../choice/defineChoiceScreen";

export const GoalSettingScreenContainer = defineChoiceScreen({
  name: ScreenName.GOAL_SETTING_SCREEN,
  getTitle: () => strings.DailyGoals,
  testID: "GOAL_SETTING_SCREEN",
  topBarId: "TOP_BAR",
  listId: "GOAL_LIST",
  // Has to be the same kind of value as `value` below, a goal's `_id`, for the current choice to
  // be recognised.
  getCurrent: ({ userStore }) => userStore.settings.goalId,
  // With mins 10 and energy 50, the description reads "10", the mins_day text, then "50 XP" on a
  // second line.
  getChoices: () =>
    GOAL_SETTING.map(({ _id, title, mins, image, target }) => ({
      value: _id,
      text: strings[title],
      description: `${mins} ${strings.mins_day}\n${formatNumber(target.energy)} XP`,
      picture: Images[image],
    })),
  toSettings: (goalId) => ({ [UserExtraDataName.USER_GOAL_ID]: goalId }),
});
