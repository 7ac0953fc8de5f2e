import { ActionType } from "@/core/actions/ActionType";
import type { Env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { receiveReply } from "@/core/validator/receiveReply";
import { list, text } from "@/core/validator/rules";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.EXAMPLE__FETCH]: { beginning: string };
    [ActionType.EXAMPLE__FETCH_SUCCEEDED]: { words: string[] };
  }
}

class WordsResolver extends resolverOf({ words: list(text) }) {}

/** Asks the server for words that begin in the same way. */
export class ExampleSaga extends ProtectedSaga {
  run({ OUTSIDE_URL }: Env) {
    return [
      serve({ request: ActionType.EXAMPLE__FETCH }, async ({ beginning }, { signal }) => {
        const query = { q: beginning };
        const { data } = await httpClient.request(
          createRequest("get", OUTSIDE_URL, "/suggest", { query, cancelToken: signal }),
        );
        return receiveReply({ words: data }, new WordsResolver(), "Receiving words of the example");
      }),
    ];
  }
}
