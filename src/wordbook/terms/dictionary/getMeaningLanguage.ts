import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { getLanguage } from "@/core/strings/currentLanguage";
import type { ObservableSet } from "@/state/set/ObservableSet";

interface Stores {
  setStore: {
    readonly currentSet?: Pick<ObservableSet, "learningLanguageCode" | "translatedToLanguageCode">;
  };
  userStore: { readonly currentUser?: { readonly nativeLanguage?: string } };
  remoteConfigStore: { readonly remoteConfig?: { readonly supportedLanguagePairs: readonly LanguagePair[] } };
}

type LanguagePair = Pick<
  RemoteConfig["supportedLanguagePairs"][number],
  "learningLanguageCode" | "translatedToLanguageCode" | "builtInDictionary"
>;

export type MeaningLanguageStores = Stores;

/**
 * The language in which the learner gets meanings. Every set names English, which explains English words to nobody
 * who is still learning them: they get their own language, where the dictionary has it.
 */
export function getMeaningLanguage({ setStore, userStore, remoteConfigStore }: Stores): string {
  const { learningLanguageCode = "any", translatedToLanguageCode = "any" } = setStore.currentSet ?? {};
  if (learningLanguageCode !== translatedToLanguageCode) return translatedToLanguageCode;
  const own = userStore.currentUser?.nativeLanguage || getLanguage();
  const isKnown = remoteConfigStore.remoteConfig?.supportedLanguagePairs.some(
    (pair) => pair.learningLanguageCode === learningLanguageCode && pair.translatedToLanguageCode === own,
  );
  return isKnown ? own : translatedToLanguageCode;
}
