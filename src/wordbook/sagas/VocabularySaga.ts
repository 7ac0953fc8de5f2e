/*
 * This code answers the requests by which terms are added, edited, checked, listed and counted.
 * The payload types come first and are merged into the shared ActionPayloads, so that requests,
 * progress messages and answers are typed by their action. The saga's run method then returns the
 * handlers: the changes stand in one common queue and go through a single TermWriter, while
 * checks, lists and counts read from the models outside that queue. Handlers for changes send a
 * progress message before they write, and what they return becomes the answer.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { get } from "@/core/config/remoteSettings";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { inOrder, serve } from "@/core/saga/serve";
import { assertExists } from "@/core/utils/assertExists";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { VocabularyState } from "@/database/models/VocabularyModel";
import type { VocabularyChange } from "@/database/models/writeTerms";
import { addCreationDayCondition, addMasteredCondition, selectTerms } from "@/database/queries/terms";
import type { DatabaseHandle } from "@/platform/database/types";
import { addClipTextCondition } from "./addClipTextCondition";
import { type BulkEdit, BulkEditor } from "./BulkEditor";
import { type FilterCondition, selectByCondition } from "./selectByCondition";
import { type PageRequest, servePages } from "./servePages";
import { type AddOptions, type TermTexts, TermWriter } from "./TermWriter";

/**
 * Plain edits and word book edits share this shape. The change needs the id of the term and
 * otherwise only the fields that are to differ; the answer holds the whole term.
 */
interface EditPayload {
  vocabulary: VocabularyChange;
  /** The set to which the term moves. */
  setId?: string;
  /** What the learner saw of the term when they began. What has been changed elsewhere since then stays. */
  opened?: TermTexts;
}
/**
 * The same description serves both the paged list and the list of states. The states are read
 * without regard to sortType, which only the pages use.
 */
interface ListPayload {
  filterCondition: FilterCondition;
  sortType: VocabularySortType;
  textSearch?: string;
  /**
   * The ids narrow the filter and do not replace it: asking for "plum" and "run" within the word
   * book Fruit yields only "plum".
   */
  ids?: readonly string[];
  /** The terms are clips. */
  isClipBank?: boolean;
}
/**
 * The parts are independent of one another. Without a day or without a course, the counts that
 * belong to it are 0 and the others are still read.
 */
interface StatisticsPayload {
  setId?: string;
  setIdCourse?: string;
  /**
   * The day is written as year, month and day, such as "2024-05-01", and is the learner's local
   * day, not the universal one.
   */
  dayCurrent?: string;
  /** The minutes from universal time with which that day is cut. */
  utcOffset?: number;
  /**
   * The flag has no effect on the counts. It is handed back in the answer, as false when it was
   * not given.
   */
  isUpdateStatistic?: boolean;
}

/**
 * This is declaration merging: the entries are added to the interface of the core module, which
 * therefore needs no knowledge of terms. A new action of this saga that carries data gets its
 * entry here.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.VOCABULARY__ADD]: AddOptions & { vocabulary: Vocabulary; setId: string };
    /**
     * This is the word as the writer has prepared it, which can differ from the one in the
     * request.
     */
    [ActionType.VOCABULARY__ADDING]: { vocabulary: Vocabulary };
    [ActionType.VOCABULARY__ADD_SUCCEEDED]: {
      vocabulary: Vocabulary;
      /**
       * A deleted term that is added again counts as new, although its old record is used. The
       * optional flags below tell what happened to a term that was there.
       */
      isNew: boolean;
      /** A term that was there already has got something new, is in another word book, or is learned again. */
      isExtended?: boolean;
      isMoved?: boolean;
      isBack?: boolean;
      /**
       * The term that now holds the word. When the set had the word already, this is the id of the
       * existing term and not that of the word that was sent.
       */
      storedVocabularyId: string;
    };
    [ActionType.VOCABULARY__ADD_FAILED]: { vocabulary: Vocabulary };
    [ActionType.VOCABULARY__ADD_MULTIPLE]: {
      vocabularyList: readonly Vocabulary[];
      setId: string;
      ignoreDuplicates?: boolean;
    };
    [ActionType.VOCABULARY__ADDING_MULTIPLE]: { vocabularyList: readonly Vocabulary[] };
    /**
     * Only the words that were stored are listed. With ignoreDuplicates the list can be shorter
     * than the one requested, or empty.
     */
    [ActionType.VOCABULARY__ADD_MULTIPLE_SUCCEEDED]: { vocabularyList: readonly Vocabulary[] };
    [ActionType.VOCABULARY__ADD_MULTIPLE_FAILED]: { vocabularyList: readonly Vocabulary[] };
    [ActionType.VOCABULARY__EDIT]: EditPayload;
    [ActionType.VOCABULARY__EDITING]: { vocabulary: VocabularyChange };
    [ActionType.VOCABULARY__EDIT_SUCCEEDED]: { vocabulary: Vocabulary; setId?: string };
    [ActionType.VOCABULARY__EDIT_FAILED]: { vocabulary: VocabularyChange };
    [ActionType.VOCABULARY__EDIT_CATEGORY]: EditPayload;
    [ActionType.VOCABULARY__EDITING_CATEGORY]: { vocabulary: VocabularyChange };
    [ActionType.VOCABULARY__EDIT_CATEGORY_SUCCEEDED]: { vocabulary: Vocabulary; setId?: string };
    [ActionType.VOCABULARY__EDIT_CATEGORY_FAILED]: { vocabulary: VocabularyChange };
    [ActionType.VOCABULARY__EDIT_MULTIPLE]: {
      vocabularyList: readonly VocabularyChange[];
      /**
       * Only terms that are to move need a pair. If an id occurs twice, the later pair counts.
       */
      vocabularyIdSetIdPairs?: readonly (readonly [vocabularyId: string, setId: string])[];
    };
    [ActionType.VOCABULARY__EDITING_MULTIPLE]: { vocabularyList: readonly VocabularyChange[] };
    [ActionType.VOCABULARY__EDIT_MULTIPLE_FAILED]: { vocabularyList: readonly VocabularyChange[] };
    /**
     * The terms are named either by a filter or by their ids. The handler tells the two apart by
     * whether vocabularyIds is present, so a request with both would be treated as one with ids.
     */
    [ActionType.VOCABULARY__BULK_EDIT]: { edit: BulkEdit } & (
      | { filterCondition: FilterCondition }
      | { vocabularyIds: readonly string[] }
    );
    [ActionType.VOCABULARY__BULK_EDITING]: { updatedCount: number };
    [ActionType.VOCABULARY__BULK_EDIT_SUCCEEDED]: {
      totalCount: number;
      /**
       * The states from before the change, for the changed terms. Their ids and statuses can be
       * sent back with VOCABULARY__EDIT_MULTIPLE to undo a change of status.
       */
      formerStates: readonly VocabularyState[];
    };
    [ActionType.VOCABULARY__CHECK_MULTIPLE]: { termList: readonly string[]; setId?: string };
    [ActionType.VOCABULARY__CHECKING_MULTIPLE]: { termList: readonly string[] };
    [ActionType.VOCABULARY__CHECK_MULTIPLE_SUCCEEDED]: { existingVocabularyTerms: readonly string[] };
    [ActionType.VOCABULARY__CHECK_MULTIPLE_FAILED]: { existingVocabularyTerms: readonly string[] };
    [ActionType.VOCABULARY__CHECK_MULTIPLE_DEFENITION]: { termList: readonly string[] };
    [ActionType.VOCABULARY__CHECKING_MULTIPLE_DEFENITION]: { termList: readonly string[] };
    [ActionType.VOCABULARY__CHECK_MULTIPLE_DEFENITION_SUCCEEDED]: {
      existingVocabularyTerms: readonly string[];
    };
    [ActionType.VOCABULARY__CHECK_MULTIPLE_DEFENITION_FAILED]: { existingVocabularyTerms: readonly string[] };
    [ActionType.VOCABULARY__PREPARE_FETCH]: ListPayload;
    [ActionType.VOCABULARY__FETCH]: PageRequest<ListPayload>;
    [ActionType.VOCABULARY__FETCH_SUCCEEDED]: {
      vocabularyList: Vocabulary[];
      /**
       * This is true only for an empty page. A reader who has received the last terms learns that
       * they were the last by asking once more.
       */
      noMore: boolean;
      /**
       * The number of terms in the whole list, not on the page.
       */
      totalCount: number;
    };
    [ActionType.VOCABULARY__FETCH_STATES]: ListPayload;
    [ActionType.VOCABULARY__FETCH_STATES_SUCCEEDED]: { states: VocabularyState[] };
    [ActionType.VOCABULARY__FETCH_BY_TERMS]: {
      termList: readonly string[];
      setId: string;
      /** Without it, all word books are looked through. */
      categoryName?: string;
    };
    [ActionType.VOCABULARY__FETCH_BY_TERMS_SUCCEEDED]: { vocabularyList: Vocabulary[] };
    [ActionType.VOCABULARY__ALL_FETCH]: { setId?: string; categoryNames?: readonly string[] };
    [ActionType.VOCABULARY__ALL_FETCH_SUCCEEDED]: { vocabularyList: Vocabulary[]; totalCount: number };
    [ActionType.VOCABULARY__ALL_COUNT_FETCH]: StatisticsPayload;
    [ActionType.VOCABULARY__ALL_COUNT_FETCH_SUCCEEDED]: {
      totalCount: number;
      masterWord: number;
      wordAddedToday: number;
      totalLesson: number;
      lessonMaster: number;
      isUpdateStatistic: boolean;
    };
    [ActionType.VOCABULARY__ALL_COUNT_SUCCEEDED]: { count: number };
  }
}

/** Serves every change of terms that a screen asks for, and the lists and counts of terms. */
export class VocabularySaga extends ProtectedSaga {
  private readonly userDb: DatabaseHandle;
  private readonly models: SagaServices["models"];
  /**
   * The handlers and the bulk editor share this one writer, so single and bulk changes are written
   * by the same rules.
   */
  private readonly writer: TermWriter;

  constructor({ database, models }: SagaServices) {
    super();
    this.userDb = database.getDb("user");
    this.models = models;
    this.writer = new TermWriter(this.userDb, models);
  }

  /**
   * The changes form one entry, because inOrder joins their handlers into a single queue. The
   * other methods return arrays and are spread.
   */
  run(_env: Env, config: Config) {
    return [
      this.serveChanges(config),
      ...this.serveChecks(),
      ...this.serveLists(config),
      ...this.serveCounts(),
    ];
  }

  /**
   * Requests in this queue are handled one after another, also when they are of different kinds.
   * An edit reads a term and writes it back, so two at once could lose one of the changes: a new
   * text and a new star for "run", sent together, must both remain.
   */
  private serveChanges(config: Config) {
    // The bulk editor is made here and not in the constructor because the configuration arrives
    // only with run.
    const bulkEditor = new BulkEditor(this.userDb, this.models, this.writer, config);
    return inOrder(
      serve(
        {
          request: ActionType.VOCABULARY__ADD,
          failureDetails: ({ vocabulary }) => ({ vocabulary }),
        },
        async ({ vocabulary, setId, ...options }, answer) => {
          // Preparing comes before the progress message. If it throws, no VOCABULARY__ADDING is
          // sent and nothing is written; if it succeeds, the message and the writer get the same
          // prepared word.
          const prepared = await this.writer.prepare(vocabulary);
          answer.put(ActionType.VOCABULARY__ADDING, { vocabulary: prepared });
          return this.writer.add(prepared, setId, options);
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__ADD_MULTIPLE,
          failureDetails: ({ vocabularyList }) => ({ vocabularyList }),
        },
        async ({ vocabularyList, setId, ignoreDuplicates = false }, answer) => {
          // Unlike for a single word, the message carries the list as it was sent, because the
          // writer is called only afterwards.
          answer.put(ActionType.VOCABULARY__ADDING_MULTIPLE, { vocabularyList });
          return { vocabularyList: await this.writer.addMultiple(vocabularyList, setId, ignoreDuplicates) };
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__EDIT,
          failureDetails: ({ vocabulary }) => ({ vocabulary }),
        },
        async ({ vocabulary, setId, opened }, answer) => {
          answer.put(ActionType.VOCABULARY__EDITING, { vocabulary });
          // The request may hold just an id and one field, so the term that the writer returns is
          // sent and not the change. The set is passed back as it came, and is undefined if the
          // term was not to move.
          return { vocabulary: await this.writer.edit(vocabulary, setId, opened), setId };
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__EDIT_CATEGORY,
          failureDetails: ({ vocabulary }) => ({ vocabulary }),
        },
        async ({ vocabulary, setId }, answer) => {
          answer.put(ActionType.VOCABULARY__EDITING_CATEGORY, { vocabulary });
          // A change without a category would otherwise run through as an ordinary edit. The check
          // looks only for the category itself, so one with an empty name gets past it and is left
          // to the writer.
          assertExists(vocabulary.category, "No word book was given.");
          return { vocabulary: await this.writer.edit(vocabulary, setId), setId };
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__EDIT_MULTIPLE,
          failureDetails: ({ vocabularyList }) => ({ vocabularyList }),
        },
        async ({ vocabularyList, vocabularyIdSetIdPairs = [] }, answer) => {
          answer.put(ActionType.VOCABULARY__EDITING_MULTIPLE, { vocabularyList });
          // The map gives undefined for a term without a pair, which the writer receives as no set
          // to move to. With the changes a and b and the single pair [b, "s"], the writer gets [a,
          // undefined] and [b, "s"].
          const setIds = new Map(vocabularyIdSetIdPairs);
          // The changes are handed over in one call and in the order of the request. Nothing is
          // returned, so the answer lists no terms.
          await this.writer.update(vocabularyList.map((change) => [change, setIds.get(change.vocabularyId)]));
        },
      ),
      serve({ request: ActionType.VOCABULARY__BULK_EDIT }, async ({ edit, ...terms }, answer) => {
        const tell = (updatedCount: number) =>
          answer.put(ActionType.VOCABULARY__BULK_EDITING, { updatedCount });
        // The zero announces that the work has begun, before the terms are even selected.
        tell(0);
        // The presence of the key decides, not its content: an empty list of ids goes to editTerms
        // and is never mistaken for a missing filter. A request with neither fails with the
        // message given here instead of selecting terms without a condition.
        const result = await ("vocabularyIds" in terms
          ? bulkEditor.editTerms(terms.vocabularyIds, edit)
          : bulkEditor.edit(assertExists(terms.filterCondition, "No terms were named."), edit));
        // When nothing was changed, the zero from the start is already right and no second message
        // follows. Three changed words give the messages 0 and 3.
        if (result.totalCount > 0) tell(result.totalCount);
        return result;
      }),
    );
  }

  private serveChecks() {
    const { vocabularyModel, vocabularyLocalDataModel } = this.models;
    // A failed check answers with an empty list, so the receiver finds the same field as after a
    // successful one. The error is what distinguishes it from a check that found nothing.
    const failureDetails = () => ({ existingVocabularyTerms: [] });
    return [
      serve({ request: ActionType.VOCABULARY__FETCH_BY_TERMS }, async ({ termList, setId, categoryName }) => {
        // The search takes two steps: the local data gives the ids of the matching terms, then the
        // terms themselves are read by these ids.
        const ids = await vocabularyLocalDataModel.getTermIdsInCategory(
          this.userDb,
          termList,
          setId,
          categoryName,
        );
        // Without a match the second query is skipped and the answer is an empty list, not a
        // failure.
        return {
          vocabularyList: ids.length > 0 ? await vocabularyModel.getVocabularyIds(this.userDb, ids) : [],
        };
      }),
      serve(
        { request: ActionType.VOCABULARY__CHECK_MULTIPLE, failureDetails },
        async ({ termList, setId }, answer) => {
          answer.put(ActionType.VOCABULARY__CHECKING_MULTIPLE, { termList });
          return {
            existingVocabularyTerms: await vocabularyLocalDataModel.vocabularyTermsExist(
              this.userDb,
              termList,
              setId,
            ),
          };
        },
      ),
      serve(
        { request: ActionType.VOCABULARY__CHECK_MULTIPLE_DEFENITION, failureDetails },
        async ({ termList }, answer) => {
          answer.put(ActionType.VOCABULARY__CHECKING_MULTIPLE_DEFENITION, { termList });
          return {
            existingVocabularyTerms: await vocabularyLocalDataModel.vocabularyDefinitionExist(
              this.userDb,
              termList,
            ),
          };
        },
      ),
    ];
  }

  private serveLists(config: Config) {
    const { vocabularyModel } = this.models;
    // Pages and states both select their terms here, so the same description yields the same terms
    // in either request.
    const select = async ({ filterCondition, textSearch, ids, isClipBank }: ListPayload) => {
      const narrow = (text?: string) =>
        selectByCondition(filterCondition, { textSearch: text, ids }, this.models, config);
      // For clips the text is left out of the general condition and applied by
      // addClipTextCondition instead. If it were given to both, a clip would have to match both
      // kinds of search. An empty text takes the ordinary path, also for clips.
      return isClipBank && textSearch
        ? addClipTextCondition(narrow(), textSearch, this.userDb, vocabularyModel)
        : narrow(textSearch);
    };
    // The three ways to read terms differ in size: states without the terms, pages of fetchLimit
    // terms, and a whole set at once. The last is sorted by name and capped by the remote setting
    // maxGetLimitWord; because of the || operator, a setting of 0 also falls back to 10,000.
    return [
      serve({ request: ActionType.VOCABULARY__FETCH_STATES }, async (list) => ({
        states: await vocabularyModel.getVocabularyStates(this.userDb, await select(list)),
      })),
      ...servePages(
        {
          prepare: ActionType.VOCABULARY__PREPARE_FETCH,
          preparing: ActionType.VOCABULARY__PREPARING_FETCH,
          fetch: ActionType.VOCABULARY__FETCH,
          fetching: ActionType.VOCABULARY__FETCHING,
          clear: ActionType.VOCABULARY__CLEAR_FETCH,
        },
        config.vocabulary.fetchLimit,
        async (list, page) => {
          const { sortType } = list;
          // The query is built when a page is asked for, not when the list is prepared. A filter
          // that cannot be turned into a query therefore makes the fetch fail.
          const query = await select(list);
          const vocabularyList = await vocabularyModel.getPage(this.userDb, query, { sortType, ...page });
          // The count uses the query without the limits of the page, so it stays the same from
          // page to page. This relies on getPage not altering the query it is given.
          const totalCount = await vocabularyModel.getCount(this.userDb, query);
          // With three terms and room for them on one page, the first answer has three terms and
          // noMore false, and the second has none and noMore true.
          return { vocabularyList, noMore: vocabularyList.length === 0, totalCount };
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__ALL_FETCH,
          progress: ActionType.VOCABULARY__ALL_FETCHING,
          policy: "parallel",
        },
        ({ setId, categoryNames }) =>
          vocabularyModel.getVocabularyList(
            this.userDb,
            { setId, categoryNames },
            { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: get("maxGetLimitWord") || 10_000 },
          ),
      ),
    ];
  }

  /**
   * Both counts use the parallel policy: they only read, so a count for one set need not give way
   * to a count for another.
   */
  private serveCounts() {
    return [
      serve(
        {
          request: ActionType.VOCABULARY__ALL_COUNT_FETCH,
          progress: ActionType.VOCABULARY__ALL_COUNT_FETCHING,
          policy: "parallel",
        },
        (payload) => this.readStatistics(payload),
      ),
      serve(
        {
          request: ActionType.VOCABULARY__ALL_COUNT,
          progress: ActionType.VOCABULARY__ALL_COUNTING,
          policy: "parallel",
        },
        async () => ({ count: await this.models.vocabularyModel.countAddedWord(this.userDb) }),
      ),
    ];
  }

  /**
   * The counts are read one after another in separate queries. A change that is saved in between
   * can show in the later numbers and not in the earlier ones.
   */
  private async readStatistics({
    setId,
    setIdCourse,
    dayCurrent,
    utcOffset,
    isUpdateStatistic = false,
  }: StatisticsPayload) {
    const count = (query: ReturnType<typeof selectTerms>) =>
      this.models.vocabularyModel.getCount(this.userDb, query);
    // Three counts start from this query. The mastered condition is added before the day is
    // counted, so it must return a new query: if it changed this one, wordAddedToday would hold
    // only mastered words.
    const words = selectTerms({ setId });
    // Without a course this query is not limited to any set. It is then never counted, and the
    // lesson numbers are 0 instead of covering the learner's other terms.
    const lessons = selectTerms({ setId: setIdCourse });
    return {
      totalCount: await count(words),
      masterWord: await count(addMasteredCondition(words)),
      wordAddedToday: dayCurrent ? await count(addCreationDayCondition(words, dayCurrent, utcOffset)) : 0,
      totalLesson: setIdCourse ? await count(lessons) : 0,
      lessonMaster: setIdCourse ? await count(addMasteredCondition(lessons)) : 0,
      isUpdateStatistic,
    };
  }
}
