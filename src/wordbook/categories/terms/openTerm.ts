import { when } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";

/** Opens a term of a list, through which the learner can then leaf. */
export const openTerm = (
  vocabulary: ObservableVocabulary,
  list: ObservableVocabularyListState,
  navigatorDelegate: NavigatorDelegate,
): void =>
  navigatorDelegate.push(ScreenName.TERM_DETAIL_SCREEN, {
    vocabulary,
    vocabularyList: list.terms,
    index: list.terms.indexOf(vocabulary),
    loadMore: async () => {
      await (list.fetchState === ActivityState.ERROR ? list.retry() : list.fetchMore());
      // The list may have asked for the page already.
      await when(() => list.fetchState !== ActivityState.ACTIVE);
      return list.terms;
    },
  });
