/*
 * Stores and looks up the vocabulary term that stands for a course lesson in spaced repetition.
 * Both public methods first resolve the signed-in user from the shared database, then derive the
 * set, term and category ids from that user and the lesson key, so no mapping from lesson to term
 * is stored. A lookup reads the term and then asks whether it is due, while adding writes the set
 * and the term to the user database.
 */
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { SagaServices } from "@/core/saga/SagaServices";
import {
  makeCourseLessonReviewId,
  makeCourseReviewId,
  makeSetCourseReview,
} from "@/core/text/makeCourseReviewIds";
import { SetBuilder } from "@/database/builders/SetBuilder";
import type { ReviewTiming } from "@/database/models/ReviewModel";
import type { DatabaseHandle } from "@/platform/database/types";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { TranslationConverter } from "@/state/terms/TranslationConverter";

export interface LessonKey {
  courseId: string;
  unitId: string;
  lessonId: string;
}

const UNDER_REVIEW = [VocabularyStatus.ACTIVE, VocabularyStatus.STARED];

/** Keeps a review term for each lesson, all of them in one set of the learner's word book. */
export class LessonReviews {
  private readonly userDb: DatabaseHandle;
  private readonly setBuilder = new SetBuilder();
  private readonly translationConverter = new TranslationConverter();

  constructor(private readonly services: Pick<SagaServices, "database" | "models">) {
    this.userDb = services.database.getDb("user");
  }

  /** `overDue` is true for a lesson that was reviewed and need not be yet. */
  async get(
    { courseId, unitId, lessonId }: LessonKey,
    timing: ReviewTiming,
    categoryNames?: readonly string[],
  ): Promise<{ vocabulary: SavedTerm | null; overDue: boolean }> {
    const { userDb } = this;
    const { vocabularyModel, spacedRepetitionModel } = this.services.models;
    const setId = makeSetCourseReview(await this.getUserId());
    const id = makeCourseLessonReviewId(courseId, unitId, lessonId);
    const category = makeCourseReviewId(courseId);
    const vocabulary = await vocabularyModel.getCourseLessonReviewById(userDb, id, category, setId);
    // Without a term there is no schedule to ask about, so the due query is skipped and the lesson
    // counts as not reviewed yet.
    if (!vocabulary) return { vocabulary, overDue: false };
    const filter = { setId, categoryNames };
    // The query is narrowed to this one id, so its list answers yes or no: one hit gives `overDue`
    // false, an empty list gives true.
    const due = await spacedRepetitionModel.checkDueVocabularyById(userDb, id, filter, timing);
    return { vocabulary, overDue: due.vocabularyList.length === 0 };
  }

  async add({ courseId, unitId, lessonId }: LessonKey): Promise<SavedTerm> {
    const { setModel, vocabularyModel } = this.services.models;
    const set = this.setBuilder.buildSetReview(await this.getUserId());
    // Looked up before the transaction, because it decides whether the set has to be inserted
    // along with the term.
    const isNewSet = !(await setModel.getSetById(this.userDb, set.setId));
    const id = makeCourseLessonReviewId(courseId, unitId, lessonId);
    const stored = await vocabularyModel.getVocabularyById(this.userDb, id);
    // A term under review keeps its level. One that was archived or deleted starts again.
    if (stored && UNDER_REVIEW.includes(stored.vocabulary.vocabularyStatus)) return stored.vocabulary;
    const term = this.translationConverter.convertCourseReviewToVocabulary(id, {
      text: `course_review_${id}`,
      meaning: "",
      source: "app",
      categoryName: makeCourseReviewId(courseId),
    });
    // Set and term go into one transaction, so a failed write leaves neither a new set without its
    // term nor a term without its set.
    await this.userDb.transaction((transaction) => {
      if (isNewSet) setModel.insertSet(transaction, set, "local");
      if (stored) vocabularyModel.updateVocabulary(transaction, term, set.setId, "local");
      else vocabularyModel.insertVocabulary(transaction, term, set.setId, "local");
    });
    return term;
  }

  /**
   * Throws when no user id is stored, so no set id is ever built for a missing user.
   */
  private async getUserId(): Promise<string> {
    const { database, models } = this.services;
    const userId = await models.sessionModel.getUserId(database.getDb("shared"));
    if (!userId) throw new Error("Nobody is signed in.");
    return userId;
  }
}
