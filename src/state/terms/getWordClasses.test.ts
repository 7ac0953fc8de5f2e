/*
 * Builds definitions from typed text and word book classes, and checks which source getWordClasses
 * prefers and how getWordClassName writes the result.
 */
import { WordClass } from "@/core/enums/WordClass";
import { DefinitionBuilder } from "@/database/builders/DefinitionBuilder";
import { getWordClasses } from "./getWordClasses";
import { getWordClassName } from "./getWordClassName";
import { ObservableDefinition } from "./ObservableDefinition";

const { VERB, PHRASAL_VERB } = WordClass;

// In the first case the typed "n" beats VERB and is written out as "noun", while the unknown "old
// word" stays as typed.
test.each([
  ["as it was typed", "[n] [old word] dog", [VERB], ["noun", "old word"]],
  ["from the word book", "to agree", [PHRASAL_VERB], ["phrasal verb"]],
  ["of a word that was saved from a look-up", "dog\n[pos: noun]", [], ["noun"]],
  ["unknown", "dog", [], []],
])("a word's class is written out: %s", (_, meaning, wordClasses, names) => {
  const definition = new ObservableDefinition(new DefinitionBuilder().build({ meaning, wordClasses }));
  expect(getWordClasses(definition).map(getWordClassName)).toEqual(names);
});
