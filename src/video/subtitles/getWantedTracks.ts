/*
 * Joins the two subtitle choices it is given with the learned and the native language from the
 * stores, read anew on each call. Without a current set, the learned language is "en".
 */
import type { RootStores } from "@/core/store/RootStores";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import type { WantedTracks } from "./chooseTracks";

export type LanguageStores = Pick<RootStores, "userStore" | "networkStore" | "setStore">;

export const getWantedTracks = (
  stores: LanguageStores,
  { mainSub, transSub }: Pick<WantedTracks, "mainSub" | "transSub">,
): WantedTracks => ({
  mainSub,
  transSub,
  learningLanguage: stores.setStore.currentSet?.learningLanguageCode ?? "en",
  nativeLanguage: new NativeLanguageSettingDelegate(stores).getCurrentSettings(),
});
