import type { Observer } from "@/core/observer/Observer";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";

interface Screen {
  observer: Observer;
  observableScreen: ObservableAddEditVocabularyScreen;
  navigatorDelegate: Pick<NavigatorDelegate, "mergeOptions">;
}

/** The system closes a swiped screen without asking it: only a form in which nothing was typed may be swiped away. */
export function allowSwipeWhileUnchanged({ observer, observableScreen, navigatorDelegate }: Screen): void {
  const allow = (isChanged: boolean) => navigatorDelegate.mergeOptions({ popGesture: !isChanged });
  allow(false);
  observer.reaction(() => observableScreen.vocabularyFormState.isChanged, allow);
}
