import { compareText } from "@/core/text/compareText";
import type { DefinitionToSave } from "../translate/DefinitionToSave";
import type { ItemDefProps } from "../views/ItemDef";
import type { DictionaryTabProps } from "./DictionaryTabProps";

/** Ties the button of a row to the word book. It reads what is saved, so call it in an observer. */
export function getSaving(
  { text, actions, lightBox }: DictionaryTabProps,
  record: DefinitionToSave,
  headWord = text,
): Pick<ItemDefProps, "isAdd" | "onAdd" | "onRemove"> {
  // "london" was typed, and "London" is learned.
  const term = compareText(headWord, text) ? headWord : text;
  const { canRemove, onRemoveDef } = actions.definitionDelegate;
  return {
    isAdd: actions.checkAdded(text, record.definition),
    onAdd: () => actions.addWord({ ...record, term }),
    onRemove:
      lightBox || !canRemove(text, record.definition)
        ? undefined
        : () => onRemoveDef(text, record.definition),
  };
}
