import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";

/**
 * The language that is learned, and the one that explains it: the learner's own, or that of the set for those who
 * learn more of their own language.
 */
export function getLookupLanguages(
  { setStore, userStore }: Pick<RootStores, "setStore" | "userStore">,
  from = "",
  to = "",
): readonly [string, string] {
  const { learningLanguageCode = "en", storedTranslatedToLanguageCode = "" } = setStore.currentSet ?? {};
  const source = from || learningLanguageCode;
  const native = userStore.settings.nativeLanguage ?? "";
  const others = [native, storedTranslatedToLanguageCode, getLanguage(), learningLanguageCode].filter(
    (code) => code && code !== source,
  );
  return [source, to || (others[0] ?? (native || "en"))];
}
