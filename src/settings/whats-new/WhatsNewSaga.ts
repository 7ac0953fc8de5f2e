import { ActionType } from "@/core/actions/ActionType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import { apiWhatsNewVersion } from "./apiWhatsNewVersion";

interface Page {
  lang?: string;
  pos?: number;
  limit?: number;
}

export class WhatsNewSaga extends ProtectedSaga {
  run() {
    return [
      serve(
        { request: ActionType.GET_WHATS_NEW__FETCH, progress: ActionType.GET_WHATS_NEW__FETCHING },
        async ({ lang, pos, limit }: Page) => ({ data: await apiWhatsNewVersion(lang, pos, limit) }),
      ),
    ];
  }
}
