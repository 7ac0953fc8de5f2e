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
import type { VocabularyChange } from "@/database/models/writeTerms";
import { addCreationDayCondition, addMasteredCondition, selectTerms } from "@/database/queries/terms";
import type { DatabaseHandle } from "@/platform/database/types";
import { type BulkEdit, BulkEditor } from "./BulkEditor";
import { type FilterCondition, selectByCondition } from "./selectByCondition";
import { servePages } from "./servePages";
import { TermWriter } from "./TermWriter";

interface AddPayload {
  vocabulary: Vocabulary;
  setId: string;
  checkDuplicate?: boolean;
}
interface AddMultiplePayload {
  vocabularyList: readonly Vocabulary[];
  setId: string;
  ignoreDuplicates?: boolean;
}
interface EditPayload {
  vocabulary: VocabularyChange;
  /** The set to which the term moves. */
  setId?: string;
}
interface EditMultiplePayload {
  vocabularyList: readonly VocabularyChange[];
  vocabularyIdSetIdPairs?: readonly (readonly [vocabularyId: string, setId: string])[];
}
interface ListPayload {
  filterCondition: FilterCondition;
  sortType: VocabularySortType;
  textSearch?: string;
  ids?: readonly string[];
}
interface StatisticsPayload {
  setId?: string;
  setIdCourse?: string;
  dayCurent?: string;
  isUpdateStatistic?: boolean;
}

/** Serves every change of terms that a screen asks for, and the lists and counts of terms. */
export class VocabularySaga extends ProtectedSaga {
  private readonly userDb: DatabaseHandle;
  private readonly models: SagaServices["models"];
  private readonly writer: TermWriter;

  constructor({ database, models }: SagaServices) {
    super();
    this.userDb = database.getDb("user");
    this.models = models;
    this.writer = new TermWriter(this.userDb, models);
  }

  run(_env: Env, config: Config) {
    return [
      this.serveChanges(config),
      ...this.serveChecks(),
      ...this.serveLists(config),
      ...this.serveCounts(),
    ];
  }

  private serveChanges(config: Config) {
    const bulkEditor = new BulkEditor(this.userDb, this.models, this.writer, config);
    return inOrder(
      serve(
        {
          request: ActionType.VOCABULARY__ADD,
          failureDetails: ({ vocabulary }: AddPayload) => ({ vocabulary }),
        },
        async ({ vocabulary, setId, checkDuplicate = false }: AddPayload, answer) => {
          const prepared = await this.writer.prepare(vocabulary);
          answer.put(ActionType.VOCABULARY__ADDING, { vocabulary: prepared });
          return this.writer.add(prepared, setId, checkDuplicate);
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__ADD_MULTIPLE,
          failureDetails: ({ vocabularyList }: AddMultiplePayload) => ({ vocabularyList }),
        },
        async ({ vocabularyList, setId, ignoreDuplicates = false }: AddMultiplePayload, answer) => {
          answer.put(ActionType.VOCABULARY__ADDING_MULTIPLE, { vocabularyList });
          return { vocabularyList: await this.writer.addMultiple(vocabularyList, setId, ignoreDuplicates) };
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__EDIT,
          failureDetails: ({ vocabulary }: EditPayload) => ({ vocabulary }),
        },
        async ({ vocabulary, setId }: EditPayload, answer) => {
          answer.put(ActionType.VOCABULARY__EDITING, { vocabulary });
          return { vocabulary: await this.writer.edit(vocabulary, setId), setId };
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__EDIT_CATEGORY,
          failureDetails: ({ vocabulary }: EditPayload) => ({ vocabulary }),
        },
        async ({ vocabulary, setId }: EditPayload, answer) => {
          answer.put(ActionType.VOCABULARY__EDITING_CATEGORY, { vocabulary });
          assertExists(vocabulary.category, "No word book was given.");
          return { vocabulary: await this.writer.edit(vocabulary, setId), setId };
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__EDIT_MULTIPLE,
          failureDetails: ({ vocabularyList }: EditMultiplePayload) => ({ vocabularyList }),
        },
        async ({ vocabularyList, vocabularyIdSetIdPairs = [] }: EditMultiplePayload, answer) => {
          answer.put(ActionType.VOCABULARY__EDITING_MULTIPLE, { vocabularyList });
          const setIds = new Map(vocabularyIdSetIdPairs);
          await this.writer.update(vocabularyList.map((change) => [change, setIds.get(change.vocabularyId)]));
        },
      ),
      serve(
        { request: ActionType.VOCABULARY__BULK_EDIT },
        async ({ filterCondition, edit }: { filterCondition: FilterCondition; edit: BulkEdit }, answer) => {
          const tell = (updatedCount: number) =>
            answer.put(ActionType.VOCABULARY__BULK_EDITING, { updatedCount });
          tell(0);
          const result = await bulkEditor.edit(assertExists(filterCondition, "No terms were named."), edit);
          if (result.totalCount > 0) tell(result.totalCount);
          return result;
        },
      ),
    );
  }

  private serveChecks() {
    const { vocabularyLocalDataModel } = this.models;
    const failureDetails = () => ({ existingVocabularyTerms: [] });
    return [
      serve(
        { request: ActionType.VOCABULARY__CHECK_MULTIPLE, failureDetails },
        async ({ termList }: { termList: readonly string[] }, answer) => {
          answer.put(ActionType.VOCABULARY__CHECKING_MULTIPLE, { termList });
          return {
            existingVocabularyTerms: await vocabularyLocalDataModel.vocabularyTermsExist(
              this.userDb,
              termList,
            ),
          };
        },
      ),
      serve(
        { request: ActionType.VOCABULARY__CHECK_MULTIPLE_DEFENITION, failureDetails },
        async ({ termList }: { termList: readonly string[] }, answer) => {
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
    return [
      ...servePages(
        {
          prepare: ActionType.VOCABULARY__PREPARE_FETCH,
          preparing: ActionType.VOCABULARY__PREPARING_FETCH,
          fetch: ActionType.VOCABULARY__FETCH,
          fetching: ActionType.VOCABULARY__FETCHING,
          clear: ActionType.VOCABULARY__CLEAR_FETCH,
        },
        config.vocabulary.fetchLimit,
        async ({ filterCondition, sortType, ...narrowing }: ListPayload, page) => {
          const query = selectByCondition(filterCondition, narrowing, this.models, config);
          const vocabularyList = await vocabularyModel.getPage(this.userDb, query, { sortType, ...page });
          const totalCount = await vocabularyModel.getCount(this.userDb, query);
          return { vocabularyList, noMore: vocabularyList.length === 0, totalCount };
        },
      ),
      serve(
        {
          request: ActionType.VOCABULARY__ALL_FETCH,
          progress: ActionType.VOCABULARY__ALL_FETCHING,
          policy: "parallel",
        },
        ({ setId, categoryNames }: { setId?: string; categoryNames?: readonly string[] }) =>
          vocabularyModel.getVocabularyList(
            this.userDb,
            { setId, categoryNames },
            { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: get("maxGetLimitWord") || 10_000 },
          ),
      ),
    ];
  }

  private serveCounts() {
    return [
      serve(
        {
          request: ActionType.VOCABULARY__ALL_COUNT_FETCH,
          progress: ActionType.VOCABULARY__ALL_COUNT_FETCHING,
          policy: "parallel",
        },
        (payload: StatisticsPayload) => this.readStatistics(payload),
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

  private async readStatistics({
    setId,
    setIdCourse,
    dayCurent,
    isUpdateStatistic = false,
  }: StatisticsPayload) {
    const count = (query: ReturnType<typeof selectTerms>) =>
      this.models.vocabularyModel.getCount(this.userDb, query);
    const words = selectTerms({ setId });
    const lessons = selectTerms({ setId: setIdCourse });
    return {
      totalCount: await count(words),
      masterWord: await count(addMasteredCondition(words)),
      wordAddedToday: dayCurent ? await count(addCreationDayCondition(words, dayCurent)) : 0,
      totalLesson: setIdCourse ? await count(lessons) : 0,
      lessonMaster: setIdCourse ? await count(addMasteredCondition(lessons)) : 0,
      isUpdateStatistic,
    };
  }
}
