import { favoriteObj } from "@/core/tables/favorite";
import { getNameLevel } from "@/core/tables/getNameLevel";
import { getCatNameByID } from "../categories/getCatNameByID";

interface Subject {
  difficulty?: number | null;
  primaryCategory?: string | null;
}

/** For whom a video or collection is, and what it is about. Offline, the app's own table names the category. */
export function describeSubject({ difficulty, primaryCategory }: Subject): string {
  const category =
    primaryCategory && (getCatNameByID(primaryCategory) || favoriteObj()[primaryCategory]?.name);
  return [getNameLevel(difficulty ?? 0), category].filter(Boolean).join(" · ");
}
