/*
 * Plays lessons of three cards, apple, pear and plum at levels 1, 3 and 0, and checks what is
 * stored, scored and navigated to. startLesson builds the model, the delegate and a fake example
 * speaker, and returns them with helpers. A test grades a card, lets it leave, and waits until all
 * is idle before it reads stored levels. No card is drawn here, so leave has to clear the fade-out
 * flag by hand; otherwise setGrade would drop the next grade.
 */
import { runInAction } from "mobx";
import { Grade } from "@/core/enums/Grade";
import { ReviewStrategy } from "@/core/enums/ReviewStrategy";
import type { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { createFake } from "@/core/testing/createFake";
import { whenIdle } from "@/core/testing/whenIdle";
import { GameSpeaker } from "@/exercises/play/GameSpeaker";
import type { SpacedRepetitionSettings } from "@/exercises/settings/SpacedRepetitionSettingsDelegate";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ObservableSpacedRepetitionLessonScreen } from "../card/ObservableSpacedRepetitionLessonScreen";
import { ReviewIterator } from "../card/ReviewIterator";
import { createLessonTools } from "../testing/createLessonTools";
import { SpacedRepetitionLessonScreenDelegate } from "./SpacedRepetitionLessonScreenDelegate";

const { POOR, GOOD, SUPERB } = Grade;

type EditParams = ParamsOf<ScreenName.EDIT_TERM_SCREEN>;

async function startLesson({ isPlayNotPoint = false } = {}) {
  const lesson = await createLessonTools(isPlayNotPoint);
  const { params, openScreen, createTools } = lesson;
  const screen = new ObservableSpacedRepetitionLessonScreen(params, ReviewStrategy.FORWARD);
  const open = openScreen(screen);
  const exampleSpeaker = createFake(GameSpeaker, { stop() {} });
  // With both autoplay settings off, neither a new card nor a turned one starts to read its term.
  const settings = { autoplayAudio: false, autoplayAudioBefore: false, feedbackButtons: 3 };
  const tools = { ...createTools(open, settings as SpacedRepetitionSettings), exampleSpeaker };
  const delegate = new SpacedRepetitionLessonScreenDelegate(open, tools);
  const { reviewState } = screen;
  /** As the card does when it has left. */
  const leave = () =>
    runInAction(() => {
      reviewState.shouldRunFadeOutAnimation = false;
    });
  const grade = (given: Grade) => {
    delegate.setGrade(given);
    leave();
  };
  // A grade is stored after setGrade has returned, so the levels are read only once the pending
  // work is done.
  const getLevels = async () => {
    await whenIdle();
    const terms = await Promise.all(["apple", "pear", "plum"].map(lesson.getTerm));
    return terms.map((term) => term?.level);
  };
  return { ...lesson, screen, open, reviewState, delegate, leave, grade, getLevels, exampleSpeaker };
}

test("a grade is stored as soon as it is given, and a lesson that is left counts with what was answered", async () => {
  const { grade, getLevels, getLessons, delegate, points } = await startLesson();
  expect(await getLevels()).toEqual([1, 3, 0]);
  grade(GOOD);
  // As if the app were ended here.
  expect(await getLevels()).toEqual([2, 3, 0]);
  // The grade is already stored, but the lesson is recorded only when it ends or is closed.
  expect(await getLessons()).toEqual([]);

  // Closing twice must neither record a second lesson nor give the points again.
  delegate.close();
  delegate.close();
  await whenIdle();
  expect(await getLessons()).toMatchObject([{ goodCount: 1, totalCount: 1 }]);
  expect(await getLevels()).toEqual([2, 3, 0]);
  expect(points).toEqual([50]);
});

test("what another device has made of a word meanwhile is not undone, by a grade or by the end of the lesson", async () => {
  const { grade, delegate, leave, getLevels, getTerm, getLessons, userDb, models } = await startLesson();
  const lastLearnedAt = new Date("2026-01-01T03:03:00Z");
  // Writes level 7 past the lesson's delegate, which still holds the terms as they were at the
  // start.
  const reviewElsewhere = (vocabularyId: string) =>
    userDb.transaction((transaction) =>
      models.vocabularyModel.updateMultipleVocabulary(
        transaction,
        [[{ vocabularyId, level: 7, lastLearnedAt }]],
        "local",
      ),
    );
  grade(GOOD);
  expect(await getLevels()).toEqual([2, 3, 0]);
  await reviewElsewhere("apple");
  await reviewElsewhere("pear");
  grade(GOOD);
  // Pear rises from the 7 stored meanwhile to 8, not from the 3 it had at the start to 4.
  expect(await getLevels()).toEqual([7, 8, 0]);
  // A corrected grade starts where the first one did.
  delegate.previousItem();
  leave();
  grade(SUPERB);
  // SUPERB adds three to the 7 from which the first grade started, not to the 8 it led to.
  expect(await getLevels()).toEqual([7, 10, 0]);
  delegate.close();
  await whenIdle();
  // The SUPERB has taken the place of pear's GOOD, so two answers are counted, not three.
  expect(await getLessons()).toMatchObject([{ goodCount: 1, superbCount: 1, totalCount: 2 }]);
  // The end of the lesson must not write apple's own result, level 2, over the other device's.
  expect(await getTerm("apple")).toMatchObject({ level: 7, lastLearnedAt });
});

test("a word that another device has just reviewed is not raised again, but can be lowered", async () => {
  const { grade, delegate, leave, getTerm, userDb, models } = await startLesson();
  // One minute ago, which counts as just reviewed. The milliseconds are cut off so that the
  // comparison below does not depend on how finely the time is stored.
  const lastLearnedAt = new Date(Math.floor(Date.now() / 1000) * 1000 - 60_000);
  const reviewed = { vocabularyId: "apple", level: 6, lastLearnedAt };
  await userDb.transaction((transaction) =>
    models.vocabularyModel.updateMultipleVocabulary(transaction, [[reviewed]], "local"),
  );
  // Goes back to apple and grades it anew. leave has to come between the two, as a card that is
  // fading takes no grade.
  const gradeAgain = async (given: Grade) => {
    delegate.previousItem();
    leave();
    grade(given);
    await whenIdle();
    return getTerm("apple");
  };
  grade(GOOD);
  await whenIdle();
  // GOOD would raise the level, so the other device's level and time both stay.
  expect(await getTerm("apple")).toMatchObject(reviewed);
  expect(await gradeAgain(POOR)).toMatchObject({ level: 2 });
  // The correction starts from 6 again, not from the lowered 2, and brings back the earlier time
  // as well.
  expect(await gradeAgain(GOOD)).toMatchObject(reviewed);
});

test("an example is not read on after its card or the lesson is left", async () => {
  const { grade, delegate, exampleSpeaker } = await startLesson();
  grade(GOOD);
  expect(exampleSpeaker.stop).toHaveBeenCalledTimes(1);
  delegate.close();
  expect(exampleSpeaker.stop).toHaveBeenCalledTimes(2);
  // Lets the writes started by close finish before the test ends.
  await whenIdle();
});

test("two quick touches are one answer, on the last card too", async () => {
  const { screen, reviewState, delegate, leave, grade, getLevels, getLessons, points } = await startLesson();
  // Without leave in between, the fade-out flag is still set: POOR is dropped, and nextItem does
  // not skip pear.
  delegate.setGrade(GOOD);
  delegate.setGrade(POOR);
  delegate.nextItem();
  leave();
  expect(reviewState).toMatchObject({ currentIndex: 1, vocabulary: { vocabularyId: "pear" } });
  grade(GOOD);
  // The last card does not fade out. Here it is the result being shown that keeps POOR from
  // counting.
  delegate.setGrade(SUPERB);
  delegate.setGrade(POOR);
  expect(reviewState.currentIndex).toBe(reviewState.total);
  expect(screen.shouldShowResult.get()).toBe(true);
  expect(await getLevels()).toEqual([2, 4, 3]);
  expect(await getLessons()).toMatchObject([{ goodCount: 2, superbCount: 1, totalCount: 3 }]);
  // Two GOOD at 50 and one SUPERB at 100, handed in once.
  expect(points).toEqual([200]);
  expect(screen.counts).toEqual({ due: expect.any(Number), new: expect.any(Number) });
});

test("a finished review leads past its start, by way of the day's goal; one that is left goes back to it", async () => {
  const { delegate, open, params, grade } = await startLesson();
  const closeStart = jest.spyOn(params, "closeStart");
  // The navigator is a mock that closes nothing, so the same lesson can go on and be finished.
  delegate.quit();
  expect(open.navigatorDelegate.dismissScreen).toHaveBeenCalledTimes(1);
  for (const given of [GOOD, GOOD, GOOD]) grade(given);
  expect(delegate.back()).toBe(true);
  expect(open.navigatorDelegate.dismissScreen).toHaveBeenCalledTimes(1);
  expect(closeStart).not.toHaveBeenCalled();
  // The goal screen is given the rest of the way back as onBack. It is called by hand below, since
  // no such screen opens here.
  const [name, { onBack }] = jest.mocked(open.navigatorDelegate.push).mock.calls[0] as unknown as [
    ScreenName,
    ParamsOf<ScreenName.GOAL_CHECK_SCREEN>,
  ];
  expect(name).toBe("GOAL_CHECK_SCREEN");
  onBack?.();
  expect(closeStart).toHaveBeenCalledTimes(1);
  expect(open.navigatorDelegate.dismissScreen).toHaveBeenCalledTimes(2);
});

test("a grade that is changed, or a term that is edited, still counts from the level before the lesson", async () => {
  const { delegate, open, leave, grade, getLevels, getTerm, screen } = await startLesson();
  grade(SUPERB);
  expect(await getLevels()).toEqual([4, 3, 0]);
  delegate.previousItem();
  leave();
  expect(screen.gradeListState.gradeList.get("apple")).toBe(SUPERB);
  delegate.showAnswer();
  delegate.actionButtons.find(({ testID }) => testID === "EDIT_BTN")?.onPress();
  // The saved term carries the stored level 4, which must not become the level that the next grade
  // counts from.
  const { onSave } = jest.mocked(open.navigatorDelegate.push).mock.calls[0]![1] as EditParams;
  onSave?.({ ...(await getTerm("apple"))!, vocabularyText: "an apple" });
  expect(screen.reviewState).toMatchObject({
    shouldShowAnswer: true,
    vocabulary: { vocabularyTerm: "an apple" },
  });
  expect(screen.score).toBe(100);
  grade(GOOD);
  // GOOD gives 1 + 1, not 4 + 1: neither the first grade nor the edit has moved the starting
  // level.
  expect(await getLevels()).toEqual([2, 3, 0]);
  // The new grade's points in place of the old one's.
  expect(screen.score).toBe(50);
});

test("a term that was put away is passed without a grade, and a lesson for fun moves no level", async () => {
  const { screen, reviewState, delegate, leave, grade, getLevels, getLessons, points } = await startLesson({
    isPlayNotPoint: true,
  });
  grade(SUPERB);
  grade(POOR);
  // Puts plum away while it is in view, so that nextItem is left as the way past it.
  runInAction(() => {
    reviewState.vocabulary.vocabularyStatus = VocabularyStatus.ARCHIVED;
  });
  delegate.nextItem();
  leave();
  expect(screen.shouldShowResult.get()).toBe(true);
  expect([...screen.gradeListState.gradeList.keys()]).toEqual(["apple", "pear"]);
  expect(await getLevels()).toEqual([1, 3, 0]);
  expect(await getLessons()).toEqual([]);
  // The lesson for fun hands in 1, although SUPERB alone scores 100 otherwise.
  expect(points).toEqual([1]);
});

test("the level decides which side of a card is asked, and the answer is not read aloud before", async () => {
  const { params } = await createLessonTools();
  // Gives one letter for each level tried, r for a reversed card and f for any other. In
  // "ffffrrr", levels 0, 1, 3 and 4 are asked forward, and 5, 6 and 7 reversed.
  const getTypes = (strategy: ReviewStrategy) =>
    [0, 1, 3, 4, 5, 6, 7].map((level) => {
      const terms = params.vocabularyList.slice(0, 1).map((term) => ({ ...term, level }));
      return new ReviewIterator(terms, strategy).current().questionType === "reversed" ? "r" : "f";
    });
  expect(getTypes(ReviewStrategy.REVERSED).join("")).toBe("rrrrrrr");
  expect(getTypes(ReviewStrategy.HALF_AND_HALF).join("")).toBe("ffffrrr");
  // Reversed at levels 1, 3 and 7, forward at 0, 4, 5 and 6.
  expect(getTypes(ReviewStrategy.ALTERNATING).join("")).toBe("frrfffr");

  const { delegate, reviewState } = await startLesson();
  const canHear = () => !delegate.actionButtons.find(({ testID }) => testID === "PLAY_AUDIO_BTN")?.disabled;
  expect(canHear()).toBe(true);
  // On a reversed card the term is the answer, so its sound would give it away until the card is
  // turned.
  runInAction(() => {
    reviewState.currentQuestionType = "reversed";
  });
  expect(canHear()).toBe(false);
  delegate.showAnswer();
  expect(canHear()).toBe(true);
});
