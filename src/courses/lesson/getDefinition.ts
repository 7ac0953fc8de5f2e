import type { RootStores } from "@/core/store/RootStores";
import { getLanguage } from "@/core/strings/currentLanguage";
import { getKeyTrans } from "@/core/text/getKeyTrans";
import { LevelSettingSettingDelegate } from "@/state/settings/LevelSettingSettingDelegate";
import type { CourseContext } from "../records/CourseContext";

/** The meaning of a course's word: beginners get it in their own language, others in that of the app. */
export function getDefinition(
  { wordP, trans = [], def = "" }: CourseContext,
  { userStore, translateCacheStore }: Pick<RootStores, "userStore" | "translateCacheStore">,
): string {
  const isBeginner = Number(new LevelSettingSettingDelegate(userStore).getCurrentSettings()) <= 1;
  const language = (isBeginner && userStore.currentUser?.nativeLanguage) || getLanguage();
  const cached = translateCacheStore.transCache.get(getKeyTrans(wordP, language));
  return cached || trans.find(({ lang }) => lang.value === language)?.def || def;
}
