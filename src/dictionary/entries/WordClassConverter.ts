/*
 * Maps the heading of a word class to its enum value, whatever its case; convert throws for a
 * heading outside the map, so canConvert has to be asked first.
 */
import { WordClass } from "@/core/enums/WordClass";
import { assertExists } from "@/core/utils/assertExists";

const wordClasses = new Map<string, WordClass>([
  ["adjective", WordClass.ADJECTIVE],
  ["verb", WordClass.VERB],
  ["noun", WordClass.NOUN],
  ["pronoun", WordClass.PRONOUN],
  ["adverb", WordClass.ADVERB],
]);

/** Reads the word classes in the headings of a dictionary page. */
export class WordClassConverter {
  canConvert(heading: string): boolean {
    return wordClasses.has(heading.toLowerCase());
  }

  convert(heading: string): WordClass {
    return assertExists(wordClasses.get(heading.toLowerCase()), "convert 1 error");
  }
}
