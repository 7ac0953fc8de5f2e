/*
 * Hands the address in a request to `cacheAudioFile` and answers with the path it resolves to;
 * when that promise rejects, no path is made and the request fails with it.
 */
import { ActionType } from "@/core/actions/ActionType";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { cacheAudioFile } from "@/state/speech/cacheAudioFile";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.IMG__SYNTHESIZE]: { uri: string; languageCode: string };
    [ActionType.IMG__SYNTHESIZE_SUCCEEDED]: { filePath: string };
  }
}

/** Files of any kind share the cache of the recordings. */
export class CacheFileSaga extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.IMG__SYNTHESIZE, policy: "parallel" }, async ({ uri }) => ({
        filePath: await cacheAudioFile(uri),
      })),
    ];
  }
}
