import { icons } from "@/core/theme/icons";
import { dictionaryStrings } from "../dictionaryStrings";
import { WordFamilyTab } from "../family/WordFamilyTab";
import { CollocationTab } from "./CollocationTab";
import { DefinitionTab } from "./DefinitionTab";
import type { DictionaryTabProps } from "./DictionaryTabProps";
import { ExampleTab } from "./ExampleTab";
import { listExamples } from "./listExamples";
import { listThesaurus } from "./listThesaurus";
import { SlangTab } from "./SlangTab";
import { ThesaurusTab } from "./ThesaurusTab";

const getTranslates = ({ translateScreen }: DictionaryTabProps) =>
  translateScreen.translateFullListState.translates;

/** The tabs of the dictionary in their order. Each is offered for the words that it has something on. */
export const menus = [
  {
    alias: "definition",
    getName: () => dictionaryStrings.definition,
    Icon: icons.DefinitionIcon,
    Tab: DefinitionTab,
    hasContent: () => true,
  },
  {
    alias: "family",
    getName: () => dictionaryStrings.wordFamily,
    Icon: icons.TreeIcon,
    Tab: WordFamilyTab,
    hasContent: ({ family }: DictionaryTabProps) => (family?.members.length ?? 0) > 0,
  },
  {
    alias: "example",
    getName: () => dictionaryStrings.example,
    Icon: icons.ExampleIcon,
    Tab: ExampleTab,
    hasContent: (props: DictionaryTabProps) => listExamples(props.document, getTranslates(props)).length > 0,
  },
  {
    alias: "collocation",
    getName: () => dictionaryStrings.collocation,
    Icon: icons.CollocationIcon,
    Tab: CollocationTab,
    hasContent: ({ document }: DictionaryTabProps) => (document?.collocations?.length ?? 0) > 0,
  },
  {
    alias: "thesaurus",
    getName: () => dictionaryStrings.thesaurus,
    Icon: icons.SynonymIcon,
    Tab: ThesaurusTab,
    hasContent: (props: DictionaryTabProps) => listThesaurus(props.document, getTranslates(props)).length > 0,
  },
  {
    alias: "slangs",
    getName: () => dictionaryStrings.slangs,
    Icon: icons.SlangIcon,
    Tab: SlangTab,
    hasContent: ({ translateScreen }: DictionaryTabProps) =>
      (translateScreen.translateFullListState.slang?.translations.length ?? 0) > 0,
  },
] as const;

export type DictionaryMenu = (typeof menus)[number];
