/*
 * Lists the tabs of the dictionary sheet, each with its name, its component and a test whether the
 * word has anything for it. The tests take the same props as the tabs and accept a missing
 * document or translation, which counts as no content.
 */
import { dictionaryStrings } from "../dictionaryStrings";
import { convertToGrammarData1 } from "../family/convertToGrammarData";
import { Grammar } from "../family/Grammar";
import { Collocation } from "./Collocation";
import { Definition } from "./Definition";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { Example } from "./Example";
import { listExamples } from "./listExamples";
import { listThesaurus } from "./listThesaurus";
import { Slang } from "./Slang";
import { Thesaurus } from "./Thesaurus";

const getTranslates = ({ translateScreen }: DictionaryTabProps) =>
  translateScreen.translateFullListState.translates;

/** The tabs of the dictionary in their order. Each is offered for the words that it has something on. */
export const menus = [
  {
    alias: "definition",
    // A function, so that the name is read from the strings when it is needed and not once at
    // load.
    getName: () => dictionaryStrings.definition,
    Tab: Definition,
    // This one is offered for whatever word, so at least one tab is left when the others have
    // nothing.
    hasContent: () => true,
  },
  {
    alias: "family",
    getName: () => dictionaryStrings.wordFamilyTab,
    Tab: Grammar,
    // Either source is enough: members of the family, or forms in the document such as a plural.
    hasContent: ({ family, document }: DictionaryTabProps) =>
      (family?.members.length ?? 0) > 0 || convertToGrammarData1(document ?? {}).length > 0,
  },
  {
    alias: "example",
    getName: () => dictionaryStrings.example,
    Tab: Example,
    // Counts what is left after markup, empty texts and repeats are taken out, so an example of
    // bare tags does not open the tab.
    hasContent: (props: DictionaryTabProps) => listExamples(props.document, getTranslates(props)).length > 0,
  },
  {
    alias: "collocation",
    getName: () => dictionaryStrings.collocation,
    Tab: Collocation,
    hasContent: ({ document }: DictionaryTabProps) => (document?.collocations?.length ?? 0) > 0,
  },
  {
    alias: "thesaurus",
    getName: () => dictionaryStrings.thesaurus,
    Tab: Thesaurus,
    // The translator's synonyms count too when the document has no usable entry.
    hasContent: (props: DictionaryTabProps) => listThesaurus(props.document, getTranslates(props)).length > 0,
  },
  {
    alias: "slangs",
    getName: () => dictionaryStrings.slangs,
    Tab: Slang,
    hasContent: ({ translateScreen }: DictionaryTabProps) =>
      (translateScreen.translateFullListState.slang?.translations.length ?? 0) > 0,
  },
] as const;

/**
 * The union of the entries above. Thanks to `as const`, each `alias` keeps its literal type.
 */
export type DictionaryMenu = (typeof menus)[number];
