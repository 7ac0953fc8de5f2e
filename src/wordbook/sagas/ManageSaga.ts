/*
 * Turns the actions of the word book and library screens into calls on the database models. The
 * payload types at the top tie each action to the data it carries, and run gathers the handlers
 * from the private serve methods into one flat list. Changes go through the CategoryKeeper and are
 * grouped with inOrder, while lists and counts are read straight from the models. Everything works
 * on the one user database handle that the constructor fetches.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { CategorySortType } from "@/core/enums/CategorySortType";
import type { SetStatus } from "@/core/enums/SetStatus";
import type { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { reportFailure } from "@/core/utils/reportFailure";
import type { Category } from "@/database/models/CategoryModel";
import type { SetModel } from "@/database/models/SetModel";
import type { DatabaseHandle } from "@/platform/database/types";
import { CategoryKeeper, type PicturedCategory } from "./CategoryKeeper";
import { type PageRequest, servePages } from "./servePages";
import { serveReviewCounts } from "./serveReviewCounts";

/**
 * Pages of clip books read only the status from this, since getSetsClipBookByStatus is given no
 * set id.
 */
interface CategoryFilter {
  setId: string;
  vocabularyStatus: VocabularyStatus;
}
interface ListPayload {
  filterCondition: CategoryFilter;
  sortType: CategorySortType;
}
interface ChangePayload {
  vocabularyCategory: PicturedCategory;
  setId: string;
}
/**
 * Without selectedCategoryName, or with an empty one, readFirstWordBook looks for a word book with
 * due words itself. initialInterval goes into the timing of that search and plays no part when a
 * name was chosen.
 */
interface FirstCategoryPayload {
  filterCondition: CategoryFilter;
  initialInterval: number;
  selectedCategoryName?: string;
}
interface NamedCategory extends CategoryFilter {
  categoryName: string;
}

interface CategoryList {
  categoryList: Category[];
}
interface CountedCategoryList extends CategoryList {
  totalCategory: number;
  totalWord: number;
}
/**
 * Takes the payload from what the model method resolves to, so a changed return type shows up as a
 * type error wherever the succeeded action is used. The union limits it to the three queries whose
 * results are passed on by this saga.
 */
type ClipBooks<
  Method extends "getSetsClipBookByStatus" | "getAllSetsClipBookLimit" | "getAllSetsClipBookByStatus",
> = Awaited<ReturnType<SetModel[Method]>>;

/**
 * Merges into the shared ActionPayloads interface. A handler's destructured payload is checked
 * against its entry here, so a field that a handler newly needs has to be added to the matching
 * request first.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.MANAGE__INSERT_CATEGORY]: ChangePayload;
    [ActionType.MANAGE__INSERTING_CATEGORY]: { vocabularyCategory: PicturedCategory };
    [ActionType.MANAGE__INSERT_CATEGORY_SUCCEEDED]: { vocabularyCategory: PicturedCategory };
    /**
     * The old name travels beside the category because vocabularyCategory already holds the
     * changed state, and keeper.change is given both.
     */
    [ActionType.MANAGE__UPDATE_CATEGORY]: ChangePayload & { oldVocabularyName: string };
    [ActionType.MANAGE__UPDATING_CATEGORY]: { vocabularyCategory: PicturedCategory };
    [ActionType.MANAGE__UPDATE_CATEGORY_SUCCEEDED]: { vocabularyCategory: PicturedCategory };
    [ActionType.MANAGE__FORMAT_CATEGORY]: { userId: string };
    [ActionType.MANAGE__PREPARE_FETCH_CATEGORY]: ListPayload;
    [ActionType.MANAGE__FETCH_CATEGORY]: PageRequest<ListPayload>;
    [ActionType.MANAGE__FETCH_CATEGORY_SUCCEEDED]: CountedCategoryList & { noMore: boolean };
    [ActionType.MANAGE__PREPARE_FETCH_CLIP_BOOK]: ListPayload;
    [ActionType.MANAGE__FETCH_CLIP_BOOK]: PageRequest<ListPayload>;
    [ActionType.MANAGE__FETCH_CLIP_BOOK_SUCCEEDED]: ClipBooks<"getSetsClipBookByStatus"> & {
      noMore: boolean;
    };
    [ActionType.MANAGE__FETCH_ALL_CLIP_BOOK]: { setStatus: SetStatus };
    [ActionType.MANAGE__FETCH_ALL_CLIP_BOOK_SUCCEEDED]: ClipBooks<"getAllSetsClipBookByStatus">;
    [ActionType.MANAGE__FETCH_ONE_CATEGORY]: FirstCategoryPayload;
    [ActionType.MANAGE__FETCH_ONE_CATEGORY_SUCCEEDED]: CategoryList;
    [ActionType.MY_LIBRARY__FETCH_CATEGORY]: ListPayload & { limit: number };
    [ActionType.MY_LIBRARY__FETCH_CATEGORY_SUCCEEDED]: CountedCategoryList;
    [ActionType.MY_LIBRARY__FETCH_ALL_CLIP_BOOK]: { setStatus: SetStatus; limit: number };
    [ActionType.MY_LIBRARY__FETCH_ALL_CLIP_BOOK_SUCCEEDED]: ClipBooks<"getAllSetsClipBookLimit">;
    [ActionType.CATEGORY__FETCH_BY_NAME]: NamedCategory;
    [ActionType.CATEGORY__FETCH_BY_NAME_SUCCEEDED]: CategoryList;
    [ActionType.LIBRARY__FETCH_DUE_AND_NEW_COUNTS]: { initialInterval: number };
    [ActionType.LIBRARY__FETCH_DUE_AND_NEW_COUNTS_SUCCEEDED]: { count: number };
  }
}

/**
 * Upper limit for the list that readFirstWordBook falls back to when no single word book is
 * picked.
 */
const MOST_USED = 5;

/** Serves the learner's word books and clip books: their lists, their changes and what is due in them. */
export class ManageSaga extends ProtectedSaga {
  /**
   * Fetched once and shared with the keeper, so reads here and changes there go to the same
   * database.
   */
  private readonly userDb: DatabaseHandle;
  private readonly models: SagaServices["models"];
  private readonly keeper: CategoryKeeper;

  constructor({ database, models }: SagaServices) {
    super();
    this.userDb = database.getDb("user");
    this.models = models;
    this.keeper = new CategoryKeeper(this.userDb, models);
  }

  /**
   * The helpers that return several handlers are spread, which keeps the result flat; serveChanges
   * gives a single entry, as inOrder has already joined its three. Limits and levels are read from
   * the config here and handed down, so the handlers keep the values that held when run was
   * called.
   */
  run(_env: Env, config: Config) {
    return [
      this.serveChanges(),
      ...this.servePagedLists(config.manage.fetchCategoryLimit),
      ...this.serveLibraryLists(),
      ...this.serveSingleCategories(config),
      ...serveReviewCounts(this.userDb, this.models, config),
      serve(
        {
          request: ActionType.LIBRARY__FETCH_DUE_AND_NEW_COUNTS,
          progress: ActionType.LIBRARY__FETCHING_DUE_AND_NEW_COUNTS,
          policy: "parallel",
        },
        async ({ initialInterval }) => ({
          count: await this.countDue(initialInterval, config.speaking.maxLevel),
        }),
      ),
    ];
  }

  /**
   * Adding, changing and moving old markers all write through the keeper, which is why they share
   * one inOrder group instead of standing as separate entries like the reads. A new handler that
   * changes word books belongs in this group too.
   */
  private serveChanges() {
    return inOrder(
      serve(
        { request: ActionType.MANAGE__INSERT_CATEGORY },
        async ({ vocabularyCategory, setId }, answer) => {
          // Sent before the write is awaited, so listeners hear of the new word book while it is
          // still being stored.
          answer.put(ActionType.MANAGE__INSERTING_CATEGORY, { vocabularyCategory });
          // The await matters: if storing fails, the handler rejects here and never returns the
          // category as a success.
          await this.keeper.add(vocabularyCategory, setId);
          return { vocabularyCategory };
        },
      ),
      serve(
        { request: ActionType.MANAGE__UPDATE_CATEGORY },
        async ({ vocabularyCategory, setId, oldVocabularyName }, answer) => {
          answer.put(ActionType.MANAGE__UPDATING_CATEGORY, { vocabularyCategory });
          // Same order as for adding: announce, write, and only then return the category.
          await this.keeper.change(vocabularyCategory, setId, oldVocabularyName);
          return { vocabularyCategory };
        },
      ),
      serve({ request: ActionType.MANAGE__FORMAT_CATEGORY }, async ({ userId }) => {
        try {
          // Has to be awaited inside the try. Returning the bare promise would let a rejection
          // slip past the catch, and the handler would fail instead of reporting and finishing
          // normally.
          await this.keeper.moveOldMarkers(userId);
        } catch (failure) {
          // The word books are listed all the same.
          reportFailure(failure, ActionType.MANAGE__FORMAT_CATEGORY);
        }
      }),
    );
  }

  /**
   * Both lists share one page size. The page argument brings limit and offset, and withEnd adds
   * the noMore flag that the succeeded payloads require. The category query takes the page as part
   * of its options, the clip book query as separate arguments.
   */
  private servePagedLists(limit: number) {
    const { categoryModel, setModel } = this.models;
    return [
      ...servePages(
        {
          prepare: ActionType.MANAGE__PREPARE_FETCH_CATEGORY,
          preparing: ActionType.MANAGE__PREPARING_FETCH_CATEGORY,
          fetch: ActionType.MANAGE__FETCH_CATEGORY,
          fetching: ActionType.MANAGE__FETCHING_CATEGORY,
        },
        limit,
        async ({ filterCondition: { setId, vocabularyStatus }, sortType }, page) =>
          withEnd(
            await categoryModel.getCategoryListByVocabularyStatus(this.userDb, setId, vocabularyStatus, {
              sortType,
              ...page,
            }),
          ),
      ),
      ...servePages(
        {
          prepare: ActionType.MANAGE__PREPARE_FETCH_CLIP_BOOK,
          preparing: ActionType.MANAGE__PREPARING_FETCH_CLIP_BOOK,
          fetch: ActionType.MANAGE__FETCH_CLIP_BOOK,
          fetching: ActionType.MANAGE__FETCHING_CLIP_BOOK,
        },
        limit,
        async ({ filterCondition: { vocabularyStatus }, sortType }, page) =>
          withEnd(
            await setModel.getSetsClipBookByStatus(
              this.userDb,
              vocabularyStatus,
              sortType,
              page.limit,
              page.offset,
            ),
          ),
      ),
    ];
  }

  /**
   * These lists are read in one go, without offset or noMore. The two library requests bring their
   * own limit in the payload; the request for all clip books of the manage screen has none and
   * gets whatever the status matches.
   */
  private serveLibraryLists() {
    const { categoryModel, setModel } = this.models;
    return [
      serve(
        {
          request: ActionType.MY_LIBRARY__FETCH_CATEGORY,
          progress: ActionType.MY_LIBRARY__FETCHING_CATEGORY,
          policy: "parallel",
        },
        ({ filterCondition, sortType, limit }) =>
          categoryModel.getCategoryListByVocabularyStatus(
            this.userDb,
            filterCondition.setId,
            filterCondition.vocabularyStatus,
            { sortType, limit },
          ),
      ),
      serve(
        {
          request: ActionType.MY_LIBRARY__FETCH_ALL_CLIP_BOOK,
          progress: ActionType.MY_LIBRARY__FETCHING_ALL_CLIP_BOOK,
          policy: "parallel",
        },
        ({ setStatus, limit }) => setModel.getAllSetsClipBookLimit(this.userDb, setStatus, limit),
      ),
      serve(
        {
          request: ActionType.MANAGE__FETCH_ALL_CLIP_BOOK,
          progress: ActionType.MANAGE__FETCHING_ALL_CLIP_BOOK,
          policy: "parallel",
        },
        ({ setStatus }) => setModel.getAllSetsClipBookByStatus(this.userDb, setStatus),
      ),
    ];
  }

  /**
   * Only the maximum level of spaced repetition is needed from the config; it becomes part of the
   * timing in readFirstWordBook.
   */
  private serveSingleCategories({ spacedRepetition: { maxLevel } }: Config) {
    return [
      serve(
        {
          request: ActionType.CATEGORY__FETCH_BY_NAME,
          progress: ActionType.CATEGORY__FETCHING_BY_NAME,
          policy: "parallel",
        },
        ({ setId, vocabularyStatus, categoryName }) =>
          this.models.categoryModel.getCategoryByName(this.userDb, setId, vocabularyStatus, categoryName),
      ),
      serve(
        {
          request: ActionType.MANAGE__FETCH_ONE_CATEGORY,
          progress: ActionType.MANAGE__FETCHING_ONE__CATEGORY,
          policy: "parallel",
        },
        (payload) => this.readFirstWordBook(payload, maxLevel),
      ),
    ];
  }

  /** The chosen word book or the one to review first; where there is none, those with the most words. */
  private async readFirstWordBook(
    { filterCondition, initialInterval, selectedCategoryName }: FirstCategoryPayload,
    maxLevel: number,
  ) {
    const { categoryModel, spacedRepetitionModel, writingModel, speakingModel } = this.models;
    const { setId, vocabularyStatus } = filterCondition;
    // The || chain below asks one skill after another and stops at the first name that is not
    // empty. With "Fruit" selected, no due count is queried at all; with nothing selected and
    // nothing due for reading, writing is asked next and speaking last. Reordering the lines
    // changes which word book the learner is offered.
    const timing = { initialInterval, maxLevel };
    const name =
      selectedCategoryName ||
      (await spacedRepetitionModel.getLongestDueCount(this.userDb, setId, timing)) ||
      (await writingModel.getLongestDueCount(this.userDb, setId, timing)) ||
      (await speakingModel.getLongestDueCount(this.userDb, setId, timing));
    // The default word book counts as no pick, even when it was chosen or has the longest due
    // count, and leads to the list below. For any other name the result of the lookup is final:
    // there is no fallback if that finds nothing.
    if (name && name !== baseConstants.defaultCategoryName)
      return categoryModel.getCategoryByName(this.userDb, setId, vocabularyStatus, name);
    const { categoryList } = await categoryModel.getCategoryListByVocabularyStatus(
      this.userDb,
      setId,
      vocabularyStatus,
      { sortType: CategorySortType.SORT_BY_COUNT_DESC, limit: MOST_USED },
    );
    // Passes on the list alone, as the succeeded payload has no totals.
    return { categoryList };
  }

  /** The due words of all sets, in the first skill that has any. */
  private async countDue(initialInterval: number, maxLevel: number): Promise<number> {
    const { spacedRepetitionModel, speakingModel, writingModel } = this.models;
    // The counts below are not added up. With 0 due for reading and 7 for speaking the answer is
    // 7, and writing is not queried. If all are 0, the 0 of the last query is returned. The empty
    // filter names no set, so the count is not narrowed to one.
    const timing = { initialInterval, maxLevel };
    return (
      (await spacedRepetitionModel.getDueCount(this.userDb, {}, timing)) ||
      (await speakingModel.getDueCount(this.userDb, {}, timing)) ||
      (await writingModel.getDueCount(this.userDb, {}, timing))
    );
  }
}

/**
 * Reports the end only for an empty page. With a limit of 20 and 45 word books, the pages hold 20,
 * 20 and 5 and still say noMore: false; the fourth, empty one says true. The totals beside the
 * list are kept by the spread.
 */
const withEnd = <Page extends { categoryList: readonly unknown[] }>(page: Page) => ({
  ...page,
  noMore: page.categoryList.length === 0,
});
