import type { ModeMixGame } from "@/core/enums/ModeMixGame";

/** Follows a term's id, so that the term can hold one grade for each kind of question. */
export const prefixIdGrade = (mode: ModeMixGame): string => `_${mode}`;
