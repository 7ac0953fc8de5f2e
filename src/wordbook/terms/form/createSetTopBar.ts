import { nameSet } from "@/core/strings/nameLanguage";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { SetSelectionMenuDelegate } from "@/ui-framework/delegates/SetSelectionMenuDelegate";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { ObservableTouchableTopBar } from "@/ui-framework/models/ObservableTouchableTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";

interface Actions {
  leave(): void;
  save(): void;
}

/** The bar of a form that adds a word: it says to which language, and changes it. */
export function createSetTopBar(
  screen: OpenScreen<object, ObservableAddEditVocabularyScreen>,
  { leave, save }: Actions,
): ObservableTouchableTopBar {
  const { observer, observableScreen, rootStore } = screen;
  const { setStore } = rootStore;
  const setMenu = new SetSelectionMenuDelegate(screen);
  const saveButton = new ObservableTopBarButton({ testID: "SAVE_BTN", text: strings.save, onPress: save });
  const topBar = new ObservableTouchableTopBar({
    testID: "SHOW_SET_SELECTION_MENU_BTN",
    left: createBackButton(leave),
    right: saveButton,
    onPress: () => setMenu.showActiveSetsForSetSelection(),
  });
  observer.autorun(() => {
    topBar.text = setStore.currentSet ? nameSet(setStore.currentSet) : "";
    topBar.icon = setStore.currentSet?.learningCountryCode;
  });
  // A second touch must not try to save the empty form that waits for the next word.
  observer.autorun(() => {
    saveButton.disabled = observableScreen.vocabularyFormState.isEmpty;
  });
  return topBar;
}
