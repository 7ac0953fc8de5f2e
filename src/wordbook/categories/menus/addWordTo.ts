import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";

/** Opens the form for a new word, which is to be in this word book. */
export function addWordTo(
  { categoryName, categoryImage }: ObservableCategory,
  navigatorDelegate: NavigatorDelegate,
): void {
  const vocabulary = new VocabularyBuilder().build({ category: { categoryName, categoryImage } });
  navigatorDelegate.push(ScreenName.ADD_VOCABULARY_SCREEN, { vocabulary });
}
