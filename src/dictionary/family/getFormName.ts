/*
 * Looks up the displayed name of a word form through a fixed table from form labels to string
 * keys.
 */
import { dictionaryStrings } from "../dictionaryStrings";
import type { FormLabel } from "./convertToGrammarData";

/**
 * The type check demands a key for each label and that each key exists among the strings, so a new
 * label without a name does not compile.
 */
const KEYS = {
  Plural: "plural",
  "3rd person singular": "thirdPerson",
  Past: "past",
  "Past participle": "pastParticiple",
  "Present participle": "presentParticiple",
} as const satisfies Record<FormLabel, keyof typeof dictionaryStrings>;

/** In the display language. */
export const getFormName = (label: FormLabel): string => dictionaryStrings[KEYS[label]];
