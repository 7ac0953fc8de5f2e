import type { RemoteSettings } from "@/core/config/remoteSettingsTable";
import { toStoreAddress } from "./toStoreAddress";

type DictionaryList = RemoteSettings["list_trans_dic"];

/** The translation dictionaries on offer, each with the whole address of its file. */
export function convertDateFromSeverDic(
  list: Partial<DictionaryList> | null | undefined,
): DictionaryList["dics"] {
  const { storeUrl = "", dics = [] } = list ?? {};
  const base = toStoreAddress(storeUrl);
  return dics.map((dictionary) => ({ ...dictionary, uri: base + dictionary.uri }));
}
