import { ActionType } from "@/core/actions/ActionType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import type { VersionNote } from "@/state/whats-new/ObservableWhatsNewHistoryState";
import { apiWhatsNewVersion } from "./apiWhatsNewVersion";

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.GET_WHATS_NEW__FETCH]: { lang?: string; pos?: number; limit?: number };
    [ActionType.GET_WHATS_NEW__FETCH_SUCCEEDED]: { data: VersionNote[] };
  }
}

export class WhatsNewSaga extends ProtectedSaga {
  run() {
    return [
      serve(
        { request: ActionType.GET_WHATS_NEW__FETCH, progress: ActionType.GET_WHATS_NEW__FETCHING },
        async ({ lang, pos, limit }) => ({ data: await apiWhatsNewVersion(lang, pos, limit) }),
      ),
    ];
  }
}
