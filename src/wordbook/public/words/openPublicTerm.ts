import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { AddedWords } from "./AddedWords";
import type { ObservablePublicVocabulary } from "./ObservablePublicVocabulary";

/** The list that a word is opened from: it goes on saying what was added, and where to. */
export interface PublicWordList {
  readonly addedWords: AddedWords;
  addVocabulary(vocabulary: ObservablePublicVocabulary): void;
}

export function openPublicTerm(
  vocabulary: ObservablePublicVocabulary,
  vocabularyList: readonly ObservablePublicVocabulary[],
  wordList: PublicWordList,
  navigatorDelegate: NavigatorDelegate,
): void {
  const index = vocabularyList.indexOf(vocabulary);
  navigatorDelegate.push(ScreenName.PUBLIC_TERM_DETAIL_SCREEN, { vocabularyList, index, wordList });
}
