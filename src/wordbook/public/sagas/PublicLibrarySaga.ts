/*
 * Answers the requests for public word books and words by asking the main server. Each request is
 * paired with a path and a resolver, and one shared reader does the rest: it sends the query, has
 * the resolver check the answer, reports what was rejected and returns the reply. The payload
 * types declared here tie each request to its query and to the resolved answer.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Env } from "@/core/config/env";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import type { AbstractResolver, Resolved } from "@/core/validator/AbstractResolver";
import { reportRejected, resolveReply } from "@/core/validator/resolveRows";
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
  /**
   * Start and size of the wanted page: offset 20 with limit 10 asks for the hits after the first
   * 20.
   */
  offset: number;
  limit: number;
}

/**
 * Merges into the shared interface, so the bus knows these payloads by type. It adds nothing at
 * run time.
 */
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
  constructor(private readonly services: SagaServices) {
    super();
  }

  run({ API_URL }: Env) {
    // Builds the handler for one path. The resolver is made once in run() and serves each request
    // of its kind, so it must not keep anything from one answer to the next.
    const read =
      <R extends Rules>(path: string, resolver: AbstractResolver<R>) =>
      async (query: object, { signal }: { signal: AbortSignal }) => {
        // The signal is passed on so that a cancelled request can also stop its call to the
        // server.
        const answer = await askMainServer(this.services, { base: API_URL, path, query, signal });
        const { reply, rejected } = resolveReply(answer, resolver);
        // Rejected parts are reported under the path, and the reply is still returned.
        reportRejected(rejected, path);
        return reply;
      };
    // Phrases and vocabulary ask the same path and differ in the resolver alone, so a change to
    // that path's answer concerns both.
    return [
      serve(
        { request: ActionType.PUBLIC_LIBRARY__SEARCH_SETS, policy: "parallel" },
        read("/search-public-sets", new SearchWordCategoriesResponseResolver()),
      ),
      serve(
        { request: ActionType.PUBLIC_LIBRARY__SEARCH_PHRASES, policy: "parallel" },
        read("/search-public-vocabulary", new SearchPublicPhrasesResponseResolver()),
      ),
      serve(
        { request: ActionType.PUBLIC_LIBRARY__GET_SET, policy: "parallel" },
        read("/get-public-set-detail", new GetPublicSetResponseResolver()),
      ),
      serve(
        { request: ActionType.PUBLIC_LIBRARY__SEARCH_VOCABULARY, policy: "parallel" },
        read("/search-public-vocabulary", new SearchPublicVocabularyResponseResolver()),
      ),
      serve(
        { request: ActionType.PUBLIC_LIBRARY__GET_SET_COUNT, policy: "parallel" },
        read("/get-public-set-count", new GetPublicSetCountResponseResolver()),
      ),
    ];
  }
}
