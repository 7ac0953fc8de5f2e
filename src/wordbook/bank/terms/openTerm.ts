import { ScreenName } from "@/core/enums/ScreenName";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

/** Opens a term of a list, through which the learner can then leaf. */
export const openTerm = (
  vocabulary: ObservableVocabulary,
  vocabularyList: readonly ObservableVocabulary[],
  navigatorDelegate: NavigatorDelegate,
): void =>
  navigatorDelegate.push(ScreenName.TERM_DETAIL_SCREEN, {
    vocabulary,
    vocabularyList,
    index: vocabularyList.indexOf(vocabulary),
  });
