import { covertLangGgToWend } from "@/core/config/languageTable";
import type { ObservableRemoteConfigStore } from "@/core/store/ObservableRemoteConfigStore";
import { getLanguage } from "@/core/strings/currentLanguage";

/**
 * The language of the server's list that a stored code means: older sets and translation services spell some
 * differently. Until the list has arrived, the code is taken at its word.
 */
export function getLearningLang({ remoteConfig }: ObservableRemoteConfigStore, code: string): string {
  const learned = covertLangGgToWend(code);
  if (!remoteConfig) return learned;
  const known = new Set(remoteConfig.languages.map(({ languageCode }) => languageCode));
  return [learned, getLanguage()].find((candidate) => known.has(candidate)) ?? "en";
}
