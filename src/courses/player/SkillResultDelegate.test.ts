/*
 * Plays one lesson's grades through the delegate into a learner's database, with the review sagas
 * answering on the event bus. The steps build on each other: first a mid-lesson save, then a
 * better answer at the end, then a word that enters the word book only after the lesson. Levels
 * are read back from the database, so what is checked is what was stored, not what the delegate
 * remembers.
 */
import { Grade } from "@/core/enums/Grade";
import { TypeSkillGame } from "@/core/enums/TypeSkillGame";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { ENGLISH } from "@/database/testing/createLearner";
import { ObservableUserStore } from "@/state/user/ObservableUserStore";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { reviewSagas } from "@/wordbook/reviews/reviewSagas";
import { signInLearner } from "@/wordbook/testing/signInLearner";
import { ObservableCourseGameScreen } from "./ObservableCourseGameScreen";
import { SkillResultDelegate } from "./SkillResultDelegate";

/**
 * The time is kept as text, which the delegate turns back into a Date when it saves.
 */
const grade = (word: string, feedback = Grade.SUPERB, skill = TypeSkillGame.INPUT) => ({
  word,
  skill,
  feedback,
  gradedAt: new Date().toISOString(),
});

test("a lesson reviews the words that are new or due, also those that are saved after it", async () => {
  const { bus, models, userDb } = await signInLearner(...reviewSagas);
  const { vocabularyModel, lessonResultModel } = models;
  const read = async (id: string) => (await vocabularyModel.getVocabularyIds(userDb, [id]))[0]!;
  // Learned this very moment, so its review is not due: the delegate drops the grade without
  // storing it, and the level must stay as it was.
  const just = { vocabularyId: "pear", lastLearnedAt: new Date() };
  await userDb.transaction((transaction) =>
    vocabularyModel.updateVocabulary(transaction, just, undefined, "local"),
  );
  const screen = new ObservableCourseGameScreen({ courseId: 1 });
  const currentSet = { setId: ENGLISH };
  // Without a current set, saveGrades returns before it stores anything.
  const setStore = { currentSet, existingCurrentSet: currentSet, existingCurrentSetId: ENGLISH };
  const stores = { setStore, userStore: new ObservableUserStore() };
  const opened = createFakeScreen({ eventBus: bus, observableScreen: screen, rootStore: stores });
  // Delegates made here share the screen's lists, but each has its own waiting grades.
  const createDelegate = () => new SkillResultDelegate(opened as never);
  const delegate = createDelegate();

  const before = [await read("pear"), await read("star")];
  // "Pear" has to find "pear" in spite of its capital, and "kiwi" matches no term yet, so its
  // grade keeps waiting. saveResult hands back no promise, hence the saveGrades call that can be
  // awaited.
  delegate.saveResult([grade("Pear"), grade("plum", Grade.POOR), grade("star"), grade("kiwi")], false);
  await delegate.saveGrades();
  expect((await read("pear")).level).toBe(before[0]!.level);
  expect((await read("star")).level).toBeGreaterThan(before[1]!.level);
  const first = await read("plum");
  expect(first.lastLearnedAt).not.toBeNull();

  // The same word again: the better answer takes the place of the first one.
  delegate.saveResult([grade("plum")], true);
  await delegate.saveGrades();
  expect((await read("plum")).level).toBeGreaterThan(first.level);
  // The word is already among the play's grades, so it is no longer a first answer and must not
  // count as another review.
  expect((await read("plum")).reviewedCount).toBe(first.reviewedCount);

  const kiwi = new VocabularyBuilder().build({ vocabularyId: "kiwi", vocabularyText: "kiwi" });
  await userDb.transaction((transaction) =>
    vocabularyModel.insertMultipleVocabulary(transaction, [[kiwi, ENGLISH]], "local"),
  );
  // The lesson was left meanwhile.
  const later = createDelegate();
  // The trip through JSON shows that waiting grades can be kept as text and taken up by a new
  // delegate.
  later.add(JSON.parse(JSON.stringify(delegate.waiting)));
  await later.saveGrades();
  expect((await read("kiwi")).level).toBeGreaterThan(0);
  expect(later.waiting).toEqual([]);
  expect(screen.saveState).toBe("INACTIVE");
  // Several saves, yet one result: only the ended play is counted, and skills without grades are
  // passed over.
  expect(await lessonResultModel.getLessonResults(userDb, 9)).toHaveLength(1);
});
