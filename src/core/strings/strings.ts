import type { DisplayLanguage } from "../enums/DisplayLanguage";
import { defineStrings } from "./defineStrings";
import { en } from "./texts/en";
import { vi } from "./texts/vi";
import { zh } from "./texts/zh";

/** The texts that several features share. A feature keeps its own beside its code, with `defineStrings`. */
export const strings = defineStrings({ en, vi, zh });

/** Resolves when the texts of these languages can be read: on phones they always can. */
export async function loadStrings(..._languages: DisplayLanguage[]): Promise<void> {}
