import { compareText } from "@/core/text/compareText";
import type { DefinitionToSave } from "../translate/DefinitionToSave";
import type { ItemDefProps } from "../views/ItemDef";
import { toMeaningKey } from "./convertDataDict";
import type { DictionaryTabProps } from "./DictionaryTabProps";

/** Ties the button of a row to the word book. It reads what is saved, so call it in an observer. */
export function getSaving(
  { text, actions, lightBox }: DictionaryTabProps,
  record: DefinitionToSave,
  headWord = text,
): Pick<ItemDefProps, "isAdd" | "onAdd" | "onRemove"> {
  // "london" was typed, and "London" is learned.
  const term = compareText(headWord, text) ? headWord : text;
  const isSaved = actions.checkAdded(text, record.definition);
  // The card saves the translations of a page as one meaning: "nhìn, trông có vẻ".
  const isPart = actions.definitionDelegate
    .listSaved(text)
    .some((saved) => saved.split(", ").map(toMeaningKey).includes(toMeaningKey(record.definition)));
  return {
    isAdd: isSaved || isPart,
    onAdd: () => actions.addWord({ ...record, term }),
    onRemove:
      lightBox || !isSaved
        ? undefined
        : () => actions.definitionDelegate.onRemoveDef(text, record.definition),
  };
}
