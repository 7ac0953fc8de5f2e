/*
 * Runs the requests of a review lesson for whichever skill a subclass passes in: fetching terms,
 * counting due and new ones, and saving grades. The skill object chooses the action names, the
 * model, the config section and the scheduler, so the flow here is the same for each skill. Saving
 * turns grades into term changes, writes them, then stores the lesson result if asked, and only
 * afterwards requests an upload. A grade may be a first one, a correction or part of a finished
 * lesson, and the flags of the request decide which state it starts from.
 */
import { call, put, race, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { Grade } from "@/core/enums/Grade";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { SyncTask } from "@/core/enums/SyncTask";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaIterator } from "@/core/saga/SagaLoop";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { wait } from "@/core/saga/wait";
import { strings } from "@/core/strings/strings";
import { CodedError } from "@/core/utils/CodedError";
import { shuffle } from "@/core/utils/shuffle";
import { LessonResultBuilder } from "@/database/builders/LessonResultBuilder";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { ReviewModel } from "@/database/models/ReviewModel";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { DatabaseHandle } from "@/platform/database/types";
import type {
  CountsRequest,
  LessonRequest,
  PlayedTerm,
  ReviewCounts,
  SavedReviews,
  SaveReviewsRequest,
} from "@/state/terms/ReviewRequests";
import { addChallengePoint } from "./addChallengePoint";
import type { ReviewedSkill } from "./ReviewedSkill";
import { toTermFilter } from "./toTermFilter";

/** Serves the reviews of one skill: the terms of a lesson, how many wait, and what the learner made of them. */
export abstract class ReviewSaga extends ProtectedSaga {
  private readonly userDb: DatabaseHandle;
  private readonly models: SagaServices["models"];
  private readonly reviewModel: ReviewModel;
  private readonly lessonResultBuilder = new LessonResultBuilder();

  constructor(
    { database, models }: SagaServices,
    private readonly skill: ReviewedSkill,
  ) {
    super();
    this.userDb = database.getDb("user");
    this.models = models;
    // The skill names its model, so due and new terms are judged by the data of that skill.
    this.reviewModel = models[skill.model];
  }

  run(_env: Env, config: Config) {
    const { lessonType, settings, countsProgress } = this.skill;
    const { maxLevel } = config[settings];
    return [
      serve(
        {
          request: ActionType[`${lessonType}__FETCH_VOCABULARY`],
          policy: "parallel",
          // A failed answer names its set too, so that the asker can tell which lesson it belongs
          // to.
          failureDetails: ({ setId }) => ({ setId }),
        },
        async (request, answer) => {
          const { setId } = request;
          // Put by hand because this progress action carries the set.
          answer.put(ActionType[`${lessonType}__FETCHING_VOCABULARY`], { setId });
          return { setId, vocabularyList: await this.pickTerms(request, maxLevel) };
        },
      ),
      serve(
        {
          request: ActionType[`${lessonType}__FETCH_DUE_AND_NEW_COUNTS`],
          progress: countsProgress,
          policy: "parallel",
        },
        (request) => this.countUnlessCleared(request, maxLevel),
      ),
      serve(
        {
          request: ActionType[`${lessonType}__SAVE_RESULT`],
          progress: ActionType[`${lessonType}__SAVING_RESULT`],
          // The game clears its lists when the learner plays again: they are read at once, not after a wait.
          policy: "parallel",
        },
        (request) => this.saveAndSend(request, maxLevel),
      ),
    ];
  }

  /**
   * Up to limit terms are read of each kind, as either may have to fill the lesson alone. With a
   * limit of 5, four due and two new terms, DUE_TERMS_FIRST gives the four due ones and one new
   * one.
   */
  private async pickTerms(
    { initialInterval, limit, reviewPriority, ...choice }: LessonRequest,
    maxLevel: number,
  ): Promise<Vocabulary[]> {
    const filter = toTermFilter(choice);
    const page = { sortType: VocabularySortType.RANDOM, limit };
    const timing = { initialInterval, maxLevel };
    const due = (await this.reviewModel.getDueVocabularyList(this.userDb, filter, timing, page))
      .vocabularyList;
    const unseen = (await this.reviewModel.getNewVocabularyList(this.userDb, filter, page)).vocabularyList;
    const picked = arrange(due, unseen, reviewPriority).slice(0, limit);
    // Fewer terms than the limit are fine; only an empty lesson fails.
    if (picked.length === 0) {
      const errorCode = ErrorCode[`${this.skill.lessonType}__INSUFFICIENT_VOCABULARY`];
      throw new CodedError(errorCode, strings.notEnoughWordsToPlay);
    }
    return picked;
  }

  /**
   * The race drops the count as soon as a clear action of the same skill arrives. That action
   * names no request, so it ends each count of the skill that is still running.
   */
  private *countUnlessCleared(request: CountsRequest, maxLevel: number): SagaIterator<ReviewCounts> {
    const { counts } = yield race({
      counts: call([this, this.count], request, maxLevel),
      isCleared: take(ActionType[`${this.skill.lessonType}__CLEAR_DUE_AND_NEW_COUNTS`]),
    });
    // Only the winner of a race has a value. Counts of zero pass, since they come inside an
    // object.
    if (!counts) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
    return counts;
  }

  private async count(
    { setId, initialInterval, categoryNames }: CountsRequest,
    maxLevel: number,
  ): Promise<ReviewCounts> {
    const filter = { setId, categoryNames };
    const newCount = await this.reviewModel.getNewCount(this.userDb, filter);
    const timing = { initialInterval, maxLevel };
    return { dueCount: await this.reviewModel.getDueCount(this.userDb, filter, timing), newCount };
  }

  /**
   * The call to save runs up to its first await before this saga yields, so the maps of the
   * request are read before the game can clear them. If saving throws, no upload is requested.
   */
  private *saveAndSend(request: SaveReviewsRequest, maxLevel: number): SagaIterator<SavedReviews | null> {
    const saved = yield* wait(this.save(request, maxLevel));
    // It is uploaded with the terms, which may have left while the play went on.
    if (request.recordLessonResult)
      yield put(createAction(ActionType.SYNC__ADD_SYNC_TASK, { syncTask: SyncTask.UPLOAD_VOCABULARY }));
    return saved;
  }

  private async save(request: SaveReviewsRequest, maxLevel: number): Promise<SavedReviews | null> {
    const { setId, vocabularyList, gradeList, recordLessonResult, isFirstGrade, isStored } = request;
    // Counts each grade, even one whose term is missing from vocabularyList. This and the copying
    // below must stay ahead of the first await, because the caller may empty both maps right after
    // sending them.
    const lessonResult = this.createLessonResult(setId, [...gradeList.values()]);
    // Grades stored earlier change no term again, but still count in the lesson result.
    const given = isStored ? [] : [...gradeList];
    const played = given.flatMap(([vocabularyId, grade]) => {
      const term = vocabularyList.get(vocabularyId);
      return term ? [{ term, grade }] : [];
    });
    // Read before the update below, so the terms returned at the end show the state that the first
    // grades started from.
    const terms = isFirstGrade ? await this.getStates(played.map(({ term }) => term.vocabularyId)) : [];
    const reviews = played.map(({ term, grade }) => {
      const state = terms.find(({ vocabularyId }) => vocabularyId === term.vocabularyId);
      // Only the fields of this skill are taken from storage; the others stay as the game sent
      // them. A term that is not found in storage keeps the state it was sent with.
      return { term: state ? { ...term, ...state } : term, grade };
    });
    const { vocabularyModel, lessonResultModel } = this.models;
    // What is neither a first grade nor the end of a lesson replaces a grade given before.
    const isCorrection = !recordLessonResult && !isFirstGrade;
    const archivedIds = isCorrection ? await this.getArchivedIds(reviews, request, maxLevel) : [];
    const changes = reviews.flatMap(({ term, grade }): [VocabularyChange][] => {
      const change = this.review(term, grade, request, maxLevel);
      if (!change) return [];
      const isRestored = archivedIds.includes(term.vocabularyId);
      // The change is spread last, so if the corrected grade archives the term again, ARCHIVED
      // wins over the restored status. The inner array is the argument list for one term; flatMap
      // removes just the outer one.
      return [[isRestored ? { vocabularyStatus: term.vocabularyStatus, ...change } : change]];
    });
    if (changes.length > 0)
      await this.userDb.transaction((transaction) =>
        vocabularyModel.updateMultipleVocabulary(transaction, changes, "local"),
      );
    if (recordLessonResult)
      await this.userDb.transaction((transaction) =>
        lessonResultModel.insertLessonResult(transaction, lessonResult),
      );
    return isFirstGrade ? { terms } : null;
  }

  /** What is stored of the terms now, as far as the skill goes: the play may have graded the others already. */
  private async getStates(vocabularyIds: readonly string[]): Promise<SavedReviews["terms"]> {
    const stored = await this.models.vocabularyModel.getVocabularyIds(this.userDb, vocabularyIds);
    return stored.map((term) => ({ vocabularyId: term.vocabularyId, ...this.skill.getState(term) }));
  }

  /** Nothing where the term stays as it is. A corrected grade brings it back to that. */
  private review(
    term: PlayedTerm,
    grade: Grade,
    { autoArchiveSettings, gradedAt = new Date(), initialInterval, isFirstGrade }: SaveReviewsRequest,
    maxLevel: number,
  ): VocabularyChange | undefined {
    const { scheduler } = this.skill;
    // Without an interval this question is skipped and the grade always counts. On a first grade
    // nothing has been written yet, so nothing needs undoing; otherwise the state the term was
    // sent with is written back, without a challenge point.
    if (initialInterval && scheduler.staysAsItIs(term, grade, initialInterval, maxLevel))
      return isFirstGrade ? undefined : { vocabularyId: term.vocabularyId, ...this.skill.getState(term) };
    const level = scheduler.getNextLevel(term, grade, maxLevel);
    const isArchived = scheduler.willBeArchived(term, grade, maxLevel, autoArchiveSettings);
    // Level, count and points are all derived from the term as it was passed in, so a correction
    // replaces the first result instead of adding to it. The status is set only when the term is
    // to be archived, and gradedAt falls back to the present time.
    return {
      ...this.skill.toChange(term, level, gradedAt),
      vocabularyId: term.vocabularyId,
      challengePoint: addChallengePoint(term),
      ...(isArchived && { vocabularyStatus: VocabularyStatus.ARCHIVED }),
    };
  }

  /** The terms that the first grades have archived: a corrected grade may bring them back. */
  private async getArchivedIds(
    reviews: readonly { term: PlayedTerm; grade: Grade }[],
    { autoArchiveSettings }: SaveReviewsRequest,
    maxLevel: number,
  ): Promise<string[]> {
    // The status alone does not tell how a term came to be archived, so the scheduler is also
    // asked whether a GOOD grade would archive what is stored.
    const ids = reviews.map(({ term }) => term.vocabularyId);
    const stored = await this.models.vocabularyModel.getVocabularyIds(this.userDb, ids);
    return stored
      .filter(
        (term) =>
          term.vocabularyStatus === VocabularyStatus.ARCHIVED &&
          this.skill.scheduler.willBeArchived(term, Grade.GOOD, maxLevel, autoArchiveSettings, true),
      )
      .map(({ vocabularyId }) => vocabularyId);
  }

  /**
   * An empty list of grades gives a result with all counts at zero.
   */
  private createLessonResult(setId: string, grades: readonly Grade[]) {
    const count = (grade: Grade) => grades.filter((other) => other === grade).length;
    return this.lessonResultBuilder.build({
      lessonType: this.skill.lessonType,
      setId,
      poorCount: count(Grade.POOR),
      fairCount: count(Grade.FAIR),
      goodCount: count(Grade.GOOD),
      greatCount: count(Grade.GREAT),
      superbCount: count(Grade.SUPERB),
      totalCount: grades.length,
    });
  }
}

/**
 * The caller cuts the list afterwards, so the order decides which terms drop out. By default both
 * kinds are mixed before the cut, which leaves their shares to chance.
 */
function arrange(due: readonly Vocabulary[], unseen: readonly Vocabulary[], priority: ReviewPriority) {
  switch (priority) {
    case ReviewPriority.DUE_TERMS_FIRST:
      return [...due, ...unseen];
    case ReviewPriority.NEW_TERMS_FIRST:
      return [...unseen, ...due];
    default:
      return shuffle([...due, ...unseen]);
  }
}
