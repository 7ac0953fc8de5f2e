import { ActionType } from "@/core/actions/ActionType";
import type { Config } from "@/core/config/config";
import type { Env } from "@/core/config/env";
import { VocabularySortType } from "@/core/enums/VocabularySortType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import type { Vocabulary } from "@/database/models/completeTerms";
import { type PageRequest, servePages } from "./servePages";

interface SearchPayload {
  setId: string;
  searchTerm: string;
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.SEARCH__PREPARE_SEARCH]: SearchPayload;
    [ActionType.SEARCH__SEARCH]: PageRequest<SearchPayload>;
    [ActionType.SEARCH__SEARCH_SUCCEEDED]: { vocabularyList: Vocabulary[]; noMore: boolean };
  }
}

/** Finds the terms of a set by what the learner types. */
export class SearchSaga extends ProtectedSaga {
  constructor(private readonly services: SagaServices) {
    super();
  }

  run(_env: Env, config: Config) {
    return servePages(
      {
        prepare: ActionType.SEARCH__PREPARE_SEARCH,
        fetch: ActionType.SEARCH__SEARCH,
        clear: ActionType.SEARCH__CLEAR_SEARCH,
      },
      config.vocabulary.fetchLimit,
      (payload, page) => this.search(payload, page),
    );
  }

  private async search({ setId, searchTerm }: SearchPayload, page: { limit: number; offset: number }) {
    const { database, models } = this.services;
    // One more than fits on the page tells whether another follows.
    const { vocabularyList } = await models.vocabularyModel.getVocabularyListBySearching(
      database.getDb("user"),
      setId,
      searchTerm,
      { sortType: VocabularySortType.SORT_BY_NAME_ASC, limit: page.limit + 1, offset: page.offset },
    );
    return {
      vocabularyList: vocabularyList.slice(0, page.limit),
      noMore: vocabularyList.length <= page.limit,
    };
  }
}
