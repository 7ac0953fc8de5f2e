/*
 * Answers the example's fetch request by asking an outside server for suggestions. The beginning
 * travels as a query parameter, and the answer is parsed as a list of texts before it goes back as
 * words.
 */
import { ActionType } from "@/core/actions/ActionType";
import type { Env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import { rowsOf } from "@/core/validator/answerRules";
import { text } from "@/core/validator/rules";

/**
 * Ties the request and its success action to their payload types, which the handler below must
 * match.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.EXAMPLE__FETCH]: { beginning: string };
    [ActionType.EXAMPLE__FETCH_SUCCEEDED]: { words: string[] };
  }
}

const wordList = rowsOf(text, "Words of the example");

/** Asks the server for words that begin in the same way. */
export class ExampleSaga extends ProtectedSaga {
  run({ OUTSIDE_URL }: Env) {
    return [
      serve({ request: ActionType.EXAMPLE__FETCH }, async ({ beginning }, { signal }) => {
        const query = { q: beginning };
        // The signal is handed to the request, so cancelling the action can cancel the call too.
        const { data } = await httpClient.request(
          createRequest("get", OUTSIDE_URL, "/suggest", { query, cancelToken: signal }),
        );
        return { words: wordList.parse(data) };
      }),
    ];
  }
}
