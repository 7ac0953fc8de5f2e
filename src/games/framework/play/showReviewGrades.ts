/*
 * Pushes the grade screen for a play and writes back what is saved there. Nothing is returned to
 * the caller: the outcome shows in the play's grade list, and in the counts that are refreshed
 * after it.
 */
import { runInAction } from "mobx";
import type { Grade } from "@/core/enums/Grade";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableGradeListState } from "@/exercises/play/ObservableGradeListState";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ScreenParams } from "@/ui-framework/containers/ScreenParams";
import type { GradeSaver } from "./GradeSaver";

type Params = ScreenParams[ScreenName.REVIEW_GRADE_SCREEN];

/** Lists the terms of a play with their grades. Those that the learner changes there become the play's own. */
export function showReviewGrades(
  navigatorDelegate: NavigatorDelegate,
  screen: Pick<Params, "vocabularyList"> & { gradeListState: ObservableGradeListState },
  gradeSaver: GradeSaver,
  params: Pick<Params, "title" | "skill" | "isReview" | "playNext" | "quit">,
): void {
  const { gradeList } = screen.gradeListState;
  navigatorDelegate.push(ScreenName.REVIEW_GRADE_SCREEN, {
    ...params,
    vocabularyList: screen.vocabularyList,
    originalGradeList: gradeList,
    // Runs after a save on the pushed screen, so until then the play keeps its old grades.
    onSaveSucceeded: (changed: Map<string, Grade>) => {
      // Replaces the content, not the list itself, so observers stay attached. Terms missing from
      // `changed` lose their grade.
      runInAction(() => gradeList.replace(changed));
      // Not waited for: the callback returns before the counts are in.
      void gradeSaver.refreshDueAndNewCounts();
    },
  });
}
