import type { Observer } from "@/core/observer/Observer";
import { strings } from "@/core/strings/strings";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ScreenFactory } from "@/ui-framework/containers/ScreenFactory";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { ObservableTouchableTopBar } from "@/ui-framework/models/ObservableTouchableTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import type { ObservableAddEditVocabularyScreen } from "./ObservableAddEditVocabularyScreen";

interface Screen {
  props: { rootStore: { setStore: ObservableSetStore } };
  observer: Observer;
  screenFactory: Pick<ScreenFactory, "createSetSelectionMenuDelegate">;
  observableScreen: ObservableAddEditVocabularyScreen;
}

interface Actions {
  leave(): void;
  save(): void;
}

/** The bar of a form that adds a word: it says to which language, and changes it. */
export function createSetTopBar(
  { props, observer, screenFactory, observableScreen }: Screen,
  { leave, save }: Actions,
): ObservableTouchableTopBar {
  const { setStore } = props.rootStore;
  const setMenu = screenFactory.createSetSelectionMenuDelegate();
  const saveButton = new ObservableTopBarButton({ testID: "SAVE_BTN", text: strings.save, onPress: save });
  const topBar = new ObservableTouchableTopBar({
    testID: "SHOW_SET_SELECTION_MENU_BTN",
    left: createBackButton(leave),
    right: saveButton,
    onPress: () => setMenu.showActiveSetsForSetSelection(),
  });
  observer.autorun(() => {
    topBar.text = setStore.currentSet?.setName ?? "";
    topBar.icon = setStore.currentSet?.learningCountryCode;
  });
  // A second touch must not try to save the empty form that waits for the next word.
  observer.autorun(() => {
    saveButton.disabled = observableScreen.vocabularyFormState.isEmpty;
  });
  return topBar;
}
