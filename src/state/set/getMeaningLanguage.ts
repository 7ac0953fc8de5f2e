import type { RemoteConfig } from "@/core/saga/RemoteConfig";
import { getLanguage } from "@/core/strings/currentLanguage";
import type { SettingsOf } from "../user/ObservableUserStore";
import type { ObservableSet } from "./ObservableSet";

interface Stores {
  setStore: {
    readonly currentSet?: Pick<ObservableSet, "learningLanguageCode" | "storedTranslatedToLanguageCode">;
  };
  userStore: SettingsOf<"nativeLanguage">;
  remoteConfigStore: { readonly remoteConfig?: { readonly supportedLanguagePairs: readonly LanguagePair[] } };
}

type LanguagePair = Pick<
  RemoteConfig["supportedLanguagePairs"][number],
  "learningLanguageCode" | "translatedToLanguageCode" | "builtInDictionary"
>;

export type MeaningLanguageStores = Stores;

/** The set of English is made before the learner is asked, with a guess: their own language counts instead. */
export const followsOwnLanguage = (learningLanguageCode: string): boolean => learningLanguageCode === "en";

/**
 * The language in which the learner gets the meanings of a set, by default of the current one. A language explains
 * its words to nobody who is still learning them: they get their own, where the dictionary has it.
 */
export function getMeaningLanguage(
  { setStore, userStore, remoteConfigStore }: Stores,
  set = setStore.currentSet,
): string {
  const { learningLanguageCode = "any", storedTranslatedToLanguageCode: stored = "any" } = set ?? {};
  if (stored !== learningLanguageCode && !followsOwnLanguage(learningLanguageCode)) return stored;
  // The set was made with the best guess, for those who read the app in the language that they learn.
  const guess = getLanguage() === learningLanguageCode ? stored : getLanguage();
  const own = userStore.settings.nativeLanguage || guess;
  const isKnown = remoteConfigStore.remoteConfig?.supportedLanguagePairs.some(
    (pair) => pair.learningLanguageCode === learningLanguageCode && pair.translatedToLanguageCode === own,
  );
  return isKnown ? own : learningLanguageCode;
}
