import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { ObservableTouchableTopBar } from "@/ui-framework/models/ObservableTouchableTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/topBar/createBackButton";
import { ObservableAddEditVocabularyScreen } from "../form/ObservableAddEditVocabularyScreen";
import { VocabularyForm } from "../form/VocabularyForm";
import { VocabularyFormScreen } from "../form/VocabularyFormScreen";
import { AddVocabularyScreenFactory } from "./AddVocabularyScreenFactory";
import { AddVocabularyScreenIds } from "./AddVocabularyScreenIds";

interface Params {
  /** A term to start from. */
  vocabulary?: SavedTerm;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ADD_VOCABULARY_SCREEN]: Params;
  }
}

export const AddVocabularyScreenContainer = defineScreen({
  name: ScreenName.ADD_VOCABULARY_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.ADD_VOCABULARY_SCREEN, {
    testID: AddVocabularyScreenIds.TOP_BAR,
  }),
  factory: AddVocabularyScreenFactory<Params>,
  model: ({ componentId, passedProps, props }) => {
    const model = new ObservableAddEditVocabularyScreen(
      componentId,
      ScreenName.ADD_VOCABULARY_SCREEN,
      passedProps.vocabulary,
    );
    const { userStore, categoryStore } = props.rootStore;
    const form = model.vocabularyFormState;
    if (!form.categoryName) {
      const book = categoryStore.firstCategory(userStore.currentUser?.activeBook);
      form.categoryName = book?.categoryName ?? "";
      form.categoryImage = book?.categoryImage ?? null;
    }
    return model;
  },
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  // The bar says to which language the word is added, and changes it.
  topBar: ({ props, observer, screenFactory, screenDelegate, navigatorDelegate }) => {
    const { setStore } = props.rootStore;
    const setMenu = screenFactory.createSetSelectionMenuDelegate(
      SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES,
    );
    const topBar = new ObservableTouchableTopBar(
      AddVocabularyScreenIds.SHOW_SET_SELECTION_MENU_BTN,
      "",
      undefined,
      () => setMenu.showActiveSetsForSetSelection(),
      createBackButton(() => navigatorDelegate.dismissScreen()),
      new ObservableTopBarButton(AddVocabularyScreenIds.SAVE_BTN, strings.save, null, screenDelegate.saveAdd),
    );
    observer.autorun(() => {
      topBar.text = setStore.currentSet?.setName ?? "";
      topBar.icon = setStore.currentSet?.learningCountryCode;
    });
    return topBar;
  },
  view: ({ themeStore, observableScreen, screenDelegate }) => (
    <VocabularyFormScreen
      testID={AddVocabularyScreenIds.SCREEN}
      theme={themeStore.theme}
      observableScreen={observableScreen}
      createPreview={screenDelegate.createPreview}
    >
      <VocabularyForm
        theme={themeStore.theme}
        screenLayout={observableScreen.screenLayout}
        form={observableScreen.vocabularyFormState}
        screenDelegate={screenDelegate}
      />
    </VocabularyFormScreen>
  ),
});
