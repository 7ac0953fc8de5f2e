import type { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import type { GoalCheckScreenDelegate } from "./GoalCheckScreenDelegate";
import type { ObservableGoalCheckScreen } from "./ObservableGoalCheckScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** What the game or lesson does next, once the learner has seen enough. */
    [ScreenName.GOAL_CHECK_SCREEN]: { onBack?(): void };
  }
}

/** What the pages of the goal check draw from. */
export type GoalCheckProps = Pick<
  OpenScreen<ParamsOf<ScreenName.GOAL_CHECK_SCREEN>, ObservableGoalCheckScreen, GoalCheckScreenDelegate>,
  "rootStore" | "observableScreen" | "screenDelegate"
>;
