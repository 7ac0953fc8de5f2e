/*
 * Plays whole writing lessons through the delegate, without a view, and checks points, grades and
 * what is stored. Autoplay is off, so no lesson goes on by itself and the tests decide when to
 * move. Each move touches its button twice, which also checks that one question is never jumped
 * over.
 */
import { runInAction } from "mobx";
import { Grade } from "@/core/enums/Grade";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { whenIdle } from "@/core/testing/whenIdle";
import type { WritingSettings } from "../../settings/writing/WritingSettingsDelegate";
import { createLessonTools } from "../testing/createLessonTools";
import { ObservableWritingLessonScreen, WritingLessonScreenDelegate } from "./WritingLessonScreenDelegate";

async function startLesson() {
  const lesson = await createLessonTools();
  const { params, openScreen, createTools } = lesson;
  const settings = {
    autoShowKeyboard: false,
    highlightOnError: true,
    autoplayAudio: false,
    feedbackButtons: 3,
  };
  const screen = new ObservableWritingLessonScreen(params, settings);
  const open = openScreen(screen);
  const tools = createTools(open, settings as WritingSettings, TypeSkillGame.WRITING);
  const delegate = new WritingLessonScreenDelegate(open, tools);
  const { formDelegate } = delegate;
  const { writingFormState: formState } = screen;
  /** Touches the button twice. */
  const move = (press: () => void) => () => {
    // The first touch starts the fade-out, and the second must do nothing while that runs. There
    // is no view to end the animation, so the flag is cleared by hand.
    press();
    press();
    runInAction(() => {
      formState.shouldRunFadeOutAnimation = false;
    });
  };
  const [goOn, goBack] = [move(delegate.nextQuestion), move(delegate.previousQuestion)];
  const getId = () => formState.currentQuestion.testingVocabulary.vocabularyId;
  const { gradeList } = screen.gradeListState;
  return { ...lesson, screen, delegate, formDelegate, gradeList, goOn, goBack, getId };
}

test("going back undoes no skip and no hint, and earns nothing twice", async () => {
  const { screen, delegate, formDelegate, gradeList, goOn, goBack, getId } = await startLesson();
  const write = () => delegate.setAnswer(true, getId());
  const skipped = getId();
  delegate.skip();
  goOn();
  const hinted = getId();
  // The hint is taken before the term is left unwritten. Its count has to come back with the term,
  // or the later answer would pass for one without hints.
  formDelegate.showHint();
  // Each round writes the skipped term and then the hinted one. The first was settled by the skip
  // and earns nothing. The second is rewarded in round one and is settled by round two, so the
  // score stays at 50.
  for (const _ of [1, 2]) {
    goBack();
    write();
    goOn();
    write();
  }
  expect(screen.score).toBe(50);
  // A skip without a hint or a mistake gives no grade, so only the hinted term is listed.
  expect([...gradeList.keys()]).toEqual([hinted]);
  expect(screen.writingResult).toMatchObject({
    skippedVocabularyIds: [skipped],
    vocabularyIdsWithHintsUsed: [hinted],
    vocabularyIdsWithNoHintsUsed: [],
  });

  delegate.setGrade(Grade.POOR);
  expect(gradeList.get(hinted)).toBe(Grade.POOR);
});

test("hints and mistakes lower the grade, and only who has tried in vain has forgotten a word", async () => {
  const { params, getTerm, getLessons, points, ...lesson } = await startLesson();
  const { screen, delegate, formDelegate, gradeList, goOn, getId } = lesson;
  const first = getId();
  // One hint and one mistake make two penalties, which still give Good. The second right answer
  // comes when the question is over and is turned away.
  formDelegate.showHint();
  delegate.setAnswer(false, "x");
  delegate.setAnswer(true, first);
  delegate.setAnswer(true, first);
  expect(gradeList.get(first)).toBe("Good");
  // The learner goes on when they are ready.
  expect(getId()).toBe(first);
  // A term never written before has no writing record and counts as level 0.
  const before =
    params.vocabularyList.find(({ vocabularyId }) => vocabularyId === first)?.writing?.level ?? 0;
  // The grade is stored in the background, so the test waits before it reads the term.
  await whenIdle();
  expect((await getTerm(first))?.writing?.level).toBe(before + 1);

  goOn();
  const second = getId();
  delegate.skip();
  expect(gradeList.has(second)).toBe(false);
  goOn();
  // One mistake before the skip is enough for Poor, while the term before it, skipped at once, got
  // no grade.
  delegate.setAnswer(false, "x");
  delegate.skip();
  expect(gradeList.get(getId())).toBe("Poor");
  goOn();
  expect(screen.shouldShowResult.get()).toBe(true);
  await whenIdle();
  // Three terms were asked, but the one without a grade is not counted, which leaves a total of 2.
  expect(await getLessons()).toMatchObject([{ goodCount: 1, poorCount: 1, totalCount: 2 }]);
  expect(points).toEqual([50]);
});
