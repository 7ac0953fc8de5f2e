/*
 * Answers a request for a dictionary entry by asking the main server, and gives up if the entry is
 * cleared in the meantime. The handler races the fetch against the clear action, and the fetch
 * checks the body with a resolver before it returns. A failure carries the search term, so that
 * whoever receives it can tell which look-up it belongs to.
 */
import { race, take } from "redux-saga/effects";
import { ActionType } from "@/core/actions/ActionType";
import type { Env } from "@/core/config/env";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { CodedError } from "@/core/utils/CodedError";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { askMainServer } from "@/state/services/askMainServer";
import { GetDictionaryEntryResponseResolver } from "@/validation/answers";

interface EntryRequest {
  searchTerm: string;
  searchTermLanguageCode: string;
  translatedToLanguageCode: string;
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.DICTIONARY__GET_ENTRY]: EntryRequest;
    [ActionType.DICTIONARY__GET_ENTRY_SUCCEEDED]: Resolved<GetDictionaryEntryResponseResolver>;
    [ActionType.DICTIONARY__GET_ENTRY_FAILED]: { searchTerm: string };
  }
}

/** Looks terms up in the dictionary of the main server. */
export class DictionarySaga extends ProtectedSaga {
  private readonly resolver = new GetDictionaryEntryResponseResolver();

  constructor(private readonly services: SagaServices) {
    super();
  }

  run({ API_URL }: Env) {
    // The handler below is a generator function with its own this, so the instance is kept in a
    // constant.
    const saga = this;
    return [
      serve(
        {
          request: ActionType.DICTIONARY__GET_ENTRY,
          progress: ActionType.DICTIONARY__GETTING_ENTRY,
          failureDetails: ({ searchTerm }) => ({ searchTerm }),
        },
        function* (request, { signal }) {
          // The result of a race holds a value only under the key of the winner. The request is
          // already under way when the race begins, since fetchEntry is called while its argument
          // is built.
          const { entry } = yield race({
            entry: saga.fetchEntry(API_URL, request, signal),
            isCleared: take(ActionType.DICTIONARY__CLEAR_ENTRY),
          });
          // Without an entry the clear action has won, and throwing keeps the look-up from ending
          // as a success.
          if (!entry) throw new CodedError(ErrorCode.GENERAL__CANCELLED);
          return entry;
        },
      ),
    ];
  }

  private async fetchEntry(base: string, request: EntryRequest, signal: AbortSignal) {
    const { searchTerm, searchTermLanguageCode, translatedToLanguageCode } = request;
    // Only these three members go into the query, whatever else the action's payload may carry.
    const query = { searchTerm, searchTermLanguageCode, translatedToLanguageCode };
    const body = await askMainServer(this.services, {
      base,
      path: "/get-dictionary-entry",
      query,
      signal,
      client: httpClient,
    });
    const { dictionaryEntry, traditionalEntry, masculineEntry } = this.resolver.resolve(body, true);
    return { dictionaryEntry, traditionalEntry, masculineEntry };
  }
}
