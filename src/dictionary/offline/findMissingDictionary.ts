import { baseConstants } from "@/core/config/baseConstants";
import { get } from "@/core/config/remoteSettings";
import type { DownloadDelegate } from "./downloads/DownloadDelegate";

interface MissingDictionary {
  id: string;
  download(): Promise<void>;
}

/**
 * The dictionary that explains words in the learner's language without a connection, or the English one where
 * there is none. Nothing when it is on the device, or on its way.
 */
export function findMissingDictionary(
  downloads: Pick<DownloadDelegate, "isDownloadedOrDownloading" | "downLoadDicById" | "downLoadDictionary">,
  [from, to]: readonly [string, string],
): MissingDictionary | undefined {
  // The dictionaries know English words only.
  if (from !== "en") return undefined;
  const { dics, storeUrl } = get("list_trans_dic");
  const offer = dics.find(({ _id }) => _id === to);
  const id = offer?._id ?? baseConstants.generalDicId;
  if (downloads.isDownloadedOrDownloading(id)) return undefined;
  const download = () =>
    offer ? downloads.downLoadDicById(id, storeUrl + offer.uri) : downloads.downLoadDictionary();
  return { id, download };
}
