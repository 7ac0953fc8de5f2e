import { runInAction } from "mobx";
import { compareText } from "@/core/text/compareText";
import type { ObservableTranslateFull } from "./ObservableTranslateFull";

/** Marks all that reads like a text just added to the word book. What is marked stays so. */
export function setAddWordToObservableTranslates(
  translates: ObservableTranslateFull | null | undefined,
  addedText: string,
): ObservableTranslateFull | null {
  if (!translates) return null;
  const { source, translations } = translates;
  const groups = [...source.definitions, ...translations];
  runInAction(() => {
    for (const item of [translates, ...source.examples, ...groups.flatMap(({ data }) => [...data])]) {
      if (compareText(item.text, addedText)) item.isAdded = true;
    }
  });
  return translates;
}
