import { observable, when } from "mobx";
import { RequestError } from "@/core/actions/RequestError";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { Grade } from "@/core/enums/Grade";
import type { GivenGrade } from "@/exercises/skills/SkillSaveResultDelegate";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { GradeSaver } from "./GradeSaver";

test("a grade that could not be stored is stored at the end, with the time at which it was given", async () => {
  // A fixed clock makes the times exact: both first grades are given at 1000.
  jest.useFakeTimers({ now: 1000 });
  const stored: GivenGrade[] = [];
  let isBroken = true;
  const saving = {
    skill: "WRITING",
    saveGrade: async (given: GivenGrade) => {
      if (isBroken) throw new RequestError({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
      stored.push(given);
      return [];
    },
  } as never;
  const vocabularyList = observable.map(
    ["apple", "pear"].map((vocabularyId) => [vocabularyId, { vocabularyId } as SavedTerm]),
  );
  const saveState = observable.box(ActivityState.INACTIVE);
  const screen = { vocabularyList, saveState, selectedCategoryNames: undefined, counts: undefined };
  const saver = new GradeSaver(screen, { refreshDueAndNewCounts: async () => undefined } as never);
  saver.keepGrade(saving, "apple", Grade.POOR, true);
  saver.keepGrade(saving, "pear", Grade.POOR, true);
  jest.setSystemTime(2000);
  // The second grade of pear replaces its first, so the list below has one entry for it, with the
  // time 2000.
  saver.keepGrade(saving, "pear", Grade.GOOD, false);
  // Moved on before saving, so a grade stamped when it is stored would show 9000.
  jest.setSystemTime(9000);
  let lessons = 0;
  saver.keep([async () => void lessons++], true);
  // The failure must be complete before the store is mended, or the first try could succeed.
  await when(() => saveState.get() === ActivityState.ERROR);

  isBroken = false;
  await saver.saveGrades();
  expect(saveState.get()).toBe(ActivityState.INACTIVE);
  expect(stored.map(({ term, grade, gradedAt }) => [term.vocabularyId, grade, gradedAt.getTime()])).toEqual([
    ["apple", Grade.POOR, 1000],
    ["pear", Grade.GOOD, 2000],
  ]);
  // The lesson is counted once, although saving was tried twice.
  expect(lessons).toBe(1);
  // Gives later tests the real clock back.
  jest.useRealTimers();
});
