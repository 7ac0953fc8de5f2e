import { getTopicName } from "../categories/getTopicName";
import { getNameLevel } from "./getNameLevel";

interface Subject {
  difficulty?: number | null;
  primaryCategory?: string | null;
}

/** For whom a video or collection is, and what it is about. */
export function describeSubject({ difficulty, primaryCategory }: Subject): string {
  return [getNameLevel(difficulty ?? 0), getTopicName(primaryCategory)].filter(Boolean).join(" · ");
}
