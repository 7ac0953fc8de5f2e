import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { ObservableTermDetailScreen } from "./ObservableTermDetailScreen";

/** Adds the next page when the last term but one is reached, so that there is always a next one to leaf to. */
export function loadWhileLeafing(
  observer: Observer,
  model: ObservableTermDetailScreen,
  loadMore: () => Promise<readonly ObservableVocabulary[]>,
): void {
  const { vocabularyListState: list } = model;
  const load = async () => {
    if (model.indexVocabulary < list.terms.length - 2) return;
    const terms = await loadMore();
    runInAction(() => {
      for (const term of terms)
        if (!list.byKey?.has(term.vocabularyId)) list.byKey?.set(term.vocabularyId, term);
    });
  };
  observer.reaction(() => model.indexVocabulary, load);
  void load();
}
