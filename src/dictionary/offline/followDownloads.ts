import { actionChannel, call, take } from "redux-saga/effects";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { DownloadType } from "@/core/enums/DownloadType";
import { background, type SagaLoop } from "@/core/saga/SagaLoop";
import { reportFailure } from "@/core/utils/reportFailure";
import { database } from "@/platform/database";

const ADDED = ActionType.DOWNLOAD__GENERAL_DOWNLOAD_SUCCEEDED;
const REMOVED = ActionType.DOWNLOAD__GENERAL_DELETE_DOWNLOAD_SUCCEEDED;
const DICTIONARIES = [DownloadType.GENERAL_DICTIONARY, DownloadType.LOCALES_DICTIONARY];

type Change = PayloadOf<typeof ADDED> | PayloadOf<typeof REMOVED>;

interface Reader {
  reads(id: string): boolean;
  open(id: string): Promise<unknown>;
  close(id: string): Promise<void>;
}

/**
 * Keeps a reader of dictionaries in step with the downloads. A browser opens a copy of the file: making it takes
 * longer than a learner should wait for the first word, and it would keep its space after a removal.
 */
export function followDownloads(reader: Reader): SagaLoop {
  const apply = async (change: Change) => {
    const isRemoved = "id" in change;
    const id = isRemoved ? change.id : change.downloadData._id;
    const { type } = isRemoved ? change : change.downloadData;
    if (!reader.reads(id) || !DICTIONARIES.includes(type)) return;
    await reader.close(id);
    await (isRemoved ? database.deleteDatabase(`${id}DB`) : reader.open(id));
  };
  return background("following the downloads", function* () {
    const changes = yield actionChannel([ADDED, REMOVED]);
    while (true) {
      const { payload }: { payload: Change } = yield take(changes);
      yield call(() => apply(payload).catch((failure) => reportFailure(failure, "Dictionary files")));
    }
  });
}
