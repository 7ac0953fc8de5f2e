import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import type { CourseContext } from "../records/CourseContext";
import { getKeyTrans } from "../translation/getKeyTrans";

/** The meaning of a course's word: beginners get it in their own language, others in that of the app. */
export function getContextDefinition(
  { wordP, trans = [], def = "" }: CourseContext,
  { userStore, translateCacheStore }: Pick<RootStores, "userStore" | "translateCacheStore">,
): string {
  const isBeginner = Number(userStore.settings.level) <= 1;
  const language = (isBeginner && userStore.settings.nativeLanguage) || getLanguage();
  const cached = translateCacheStore.transCache.get(getKeyTrans(wordP, language));
  return cached || trans.find(({ lang }) => lang.value === language)?.def || def;
}
