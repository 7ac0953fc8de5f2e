import { baseConstants } from "@/core/config/baseConstants";
import { get } from "@/core/config/remoteSettings";
import type { DownloadDelegate } from "./downloads/DownloadDelegate";

/**
 * Downloads the dictionary that explains words in the learner's language without a connection, or the English one where
 * there is none. Nothing when it is on the device, or on its way.
 */
export function findMissingDictionary(
  downloads: Pick<DownloadDelegate, "isDownloadedOrDownloading" | "downLoadDicById" | "downLoadDictionary">,
  [from, to]: readonly [string, string],
): (() => Promise<void>) | undefined {
  // The dictionaries know English words only.
  if (from !== "en") return undefined;
  const { dics, storeUrl } = get("list_trans_dic");
  const offer = dics.find(({ _id }) => _id === to);
  if (downloads.isDownloadedOrDownloading(offer?._id ?? baseConstants.generalDicId)) return undefined;
  return () =>
    offer ? downloads.downLoadDicById(offer._id, storeUrl + offer.uri) : downloads.downLoadDictionary();
}
