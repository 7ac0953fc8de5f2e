import { ActionType } from "@/core/actions/ActionType";
import type { Env } from "@/core/config/env";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { reportFailure } from "@/core/utils/reportFailure";
import type { AbstractResolver, Resolved } from "@/core/validator/AbstractResolver";
import { resolveReply } from "@/core/validator/resolveRows";
import type { Rules } from "@/core/validator/rules";
import { askMainServer } from "@/state/services/askMainServer";
import {
  GetPublicSetCountResponseResolver,
  SearchPublicVocabularyResponseResolver,
} from "@/validation/answers";
import {
  GetPublicSetResponseResolver,
  SearchPublicPhrasesResponseResolver,
  SearchWordCategoriesResponseResolver,
} from "./libraryAnswers";

export interface LibrarySearch {
  /** The learned language and the one of the meanings: "en-vi". */
  languageCodePair: string;
  searchTerm: string;
  offset: number;
  limit: number;
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.PUBLIC_LIBRARY__SEARCH_SETS]: LibrarySearch;
    [ActionType.PUBLIC_LIBRARY__SEARCH_SETS_SUCCEEDED]: Resolved<SearchWordCategoriesResponseResolver>;
    [ActionType.PUBLIC_LIBRARY__SEARCH_PHRASES]: LibrarySearch;
    [ActionType.PUBLIC_LIBRARY__SEARCH_PHRASES_SUCCEEDED]: Resolved<SearchPublicPhrasesResponseResolver>;
    [ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY]: LibrarySearch;
    [ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY_SUCCEEDED]: Resolved<SearchPublicVocabularyResponseResolver>;
    [ActionType.PUBLIC_LIBRARY__GET_SET_COUNT]: Pick<LibrarySearch, "languageCodePair">;
    [ActionType.PUBLIC_LIBRARY__GET_SET_COUNT_SUCCEEDED]: Resolved<GetPublicSetCountResponseResolver>;
    [ActionType.PUBLIC_LIBRARY__GET_SET]: { id: string };
    [ActionType.PUBLIC_LIBRARY__GET_SET_SUCCEEDED]: Resolved<GetPublicSetResponseResolver>;
  }
}

/** Reads the word books that the app offers to everybody, and their words. */
export class PublicLibrarySaga extends ProtectedSaga {
  private readonly searchPublicSetsResponseResolver = new SearchWordCategoriesResponseResolver();
  private readonly searchPublicPhrasesResponseResolver = new SearchPublicPhrasesResponseResolver();
  private readonly getPublicSetResponseResolver = new GetPublicSetResponseResolver();
  private readonly searchPublicVocabularyResponseResolver = new SearchPublicVocabularyResponseResolver();
  private readonly getPublicSetCountResponseResolver = new GetPublicSetCountResponseResolver();

  constructor(private readonly services: SagaServices) {
    super();
  }

  run({ API_URL }: Env) {
    return [
      serve({ request: ActionType.PUBLIC_LIBRARY__SEARCH_SETS, policy: "parallel" }, (query, { signal }) =>
        this.read(this.searchPublicSetsResponseResolver, API_URL, "/search-public-sets", query, signal),
      ),
      serve({ request: ActionType.PUBLIC_LIBRARY__SEARCH_PHRASES, policy: "parallel" }, (query, { signal }) =>
        this.read(
          this.searchPublicPhrasesResponseResolver,
          API_URL,
          "/search-public-vocabulary",
          query,
          signal,
        ),
      ),
      serve({ request: ActionType.PUBLIC_LIBRARY__GET_SET, policy: "parallel" }, (query, { signal }) =>
        this.read(this.getPublicSetResponseResolver, API_URL, "/get-public-set-detail", query, signal),
      ),
      serve(
        { request: ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY, policy: "parallel" },
        (query, { signal }) =>
          this.read(
            this.searchPublicVocabularyResponseResolver,
            API_URL,
            "/search-public-vocabulary",
            query,
            signal,
          ),
      ),
      serve({ request: ActionType.PUBLIC_LIBRARY__GET_SET_COUNT, policy: "parallel" }, (query, { signal }) =>
        this.read(this.getPublicSetCountResponseResolver, API_URL, "/get-public-set-count", query, signal),
      ),
    ];
  }

  private async read<R extends Rules>(
    resolver: AbstractResolver<R>,
    base: string,
    path: string,
    query: object,
    signal: AbortSignal,
  ) {
    const answer = await askMainServer(this.services, { base, path, query, signal });
    const { reply, rejected } = resolveReply(answer, resolver);
    for (const { error } of rejected) reportFailure(error, path);
    return reply;
  }
}
