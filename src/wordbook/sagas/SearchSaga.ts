/*
 * Answers searches in the learner's terms, either within one set or across all clip books. The
 * paged search goes through servePages and yields one page at a time, while the request for states
 * takes the whole selection without paging. Both read isClipBank to decide where to look.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import type { Vocabulary } from "@/database/models/completeTerms";
import type { VocabularyState } from "@/database/models/VocabularyModel";
import { selectFound } from "@/database/queries/search";
import { selectClips } from "@/database/queries/terms";
import { addClipTextCondition } from "./addClipTextCondition";
import { type PageRequest, servePages } from "./servePages";

interface SearchPayload {
  setId: string;
  searchTerm: string;
  /** Looks through all clip books in place of the set. */
  isClipBank?: boolean;
}

/**
 * PageRequest wraps the same payload that the prepare action carries, so a page is fetched with
 * the term that was prepared.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.SEARCH__PREPARE_SEARCH]: SearchPayload;
    [ActionType.SEARCH__SEARCH]: PageRequest<SearchPayload>;
    [ActionType.SEARCH__SEARCH_SUCCEEDED]: { vocabularyList: Vocabulary[]; noMore: boolean };
    [ActionType.SEARCH__FETCH_STATES]: SearchPayload;
    [ActionType.SEARCH__FETCH_STATES_SUCCEEDED]: { states: VocabularyState[] };
  }
}

/** Finds the terms of a set by what the learner types. */
export class SearchSaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  run(_env: Env, config: Config) {
    return [
      ...servePages(
        {
          prepare: ActionType.SEARCH__PREPARE_SEARCH,
          fetch: ActionType.SEARCH__SEARCH,
          clear: ActionType.SEARCH__CLEAR_SEARCH,
        },
        config.vocabulary.fetchLimit,
        (payload, page) => this.search(payload, page),
      ),
      serve({ request: ActionType.SEARCH__FETCH_STATES }, async (payload) => ({
        states: await this.services.models.vocabularyModel.getVocabularyStates(
          this.userDb,
          await this.select(payload),
        ),
      })),
    ];
  }

  /**
   * Looked up at each use, so constructing the saga does not yet touch the database.
   */
  private get userDb() {
    return this.services.database.getDb("user");
  }

  /**
   * Builds the query without running it. For clip books the set id is ignored. The states request
   * uses both branches, search only the one for clip books.
   */
  private async select({ setId, searchTerm, isClipBank }: SearchPayload) {
    return isClipBank
      ? addClipTextCondition(selectClips(), searchTerm, this.userDb, this.services.models.vocabularyModel)
      : selectFound(setId, searchTerm);
  }

  private async search(payload: SearchPayload, page: { limit: number; offset: number }) {
    const { vocabularyModel } = this.services.models;
    // One more than fits on the page tells whether another follows.
    const longer = { ...page, sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: page.limit + 1 };
    // Both ways get the enlarged limit. The list of a set goes through the model's own search
    // method, which takes the raw term instead of a query.
    const { vocabularyList } = payload.isClipBank
      ? { vocabularyList: await vocabularyModel.getPage(this.userDb, await this.select(payload), longer) }
      : await vocabularyModel.getVocabularyListBySearching(
          this.userDb,
          payload.setId,
          payload.searchTerm,
          longer,
        );
    // With a limit of 50, 51 rows are asked for. If 51 arrive, 50 are given and noMore is false;
    // if exactly 50 arrive, all are given and noMore is true, which spares a request for an empty
    // page.
    return {
      vocabularyList: vocabularyList.slice(0, page.limit),
      noMore: vocabularyList.length <= page.limit,
    };
  }
}
