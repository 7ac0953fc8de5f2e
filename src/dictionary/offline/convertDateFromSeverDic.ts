import { get } from "@/core/config/remoteSettings";
import type { RemoteSettings } from "@/core/config/remoteSettingsTable";

type DictionaryList = RemoteSettings["list_trans_dic"];

/** The translation dictionaries on offer, each with the whole address of its file. */
export function convertDateFromSeverDic(
  list: Partial<DictionaryList> | null | undefined,
): DictionaryList["dics"] {
  const { storeUrl = "", dics = [] } = list ?? {};
  const base = storeUrl.replace(get("domainOfflineForm"), () => get("domainOfflineTo"));
  return dics.map((dictionary) => ({ ...dictionary, uri: base + dictionary.uri }));
}
