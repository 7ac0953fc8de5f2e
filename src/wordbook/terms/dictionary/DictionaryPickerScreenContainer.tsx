/*
 * Puts the dictionary light box together from a model, a factory and two sections. The model is
 * made first, from the term passed in, and the factory then builds the delegate around it.
 * Mounting starts the look-up, the sections draw the model's two states and send presses to the
 * delegate, and unmounting clears both states.
 */
import { View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { createShowLink } from "@/ui-framework/links/createShowLink";
import { termStrings } from "../termStrings";
import { PickerSheet } from "../views/PickerSheet";
import { type DictionaryPickerParams, DictionaryPickerScreenFactory } from "./DictionaryPickerScreenFactory";
import { DictionarySection } from "./DictionarySection";
import { ObservableDictionaryPickerScreen } from "./ObservableDictionaryPickerScreen";
import { TranslationSection } from "./TranslationSection";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.DICTIONARY_PICKER_SCREEN]: DictionaryPickerParams;
  }
}

export const DictionaryPickerScreenContainer = defineLightBox({
  name: ScreenName.DICTIONARY_PICKER_SCREEN,
  factory: DictionaryPickerScreenFactory,
  model: ({ passedProps }) => new ObservableDictionaryPickerScreen(passedProps.currentTerm),
  // The delegate has to get the very model that the view draws, or its changes would not show.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  onMount: ({ screenDelegate }) => screenDelegate.fetchDictionaryEntry(),
  onUnmount: ({ screenDelegate }) => {
    screenDelegate.clearDictionaryEntry();
    screenDelegate.clearTranslations();
  },
  view: (screen) => {
    const { observableScreen, screenDelegate, navigatorDelegate } = screen;
    // The picker's own model declares no screenLayout; it comes from the ObservableScreen base
    // class.
    const { screenLayout } = screen.observableScreen;
    // Whether translation is offered is asked of the delegate here, so the section itself can
    // assume that the two languages are known and differ.
    return (
      <PickerSheet
        {...toLightBoxViewProps(screen)}
        testID="DICTIONARY_PICKER_SCREEN"
        listTestID="DICTIONARY_LIST"
        title={termStrings.dictionary}
      >
        <View style={{ gap: 8 }}>
          <DictionarySection
            screenLayout={screenLayout}
            state={observableScreen.dictionaryEntryState}
            fetchDictionaryEntry={screenDelegate.fetchDictionaryEntry}
            onPick={screenDelegate.onPickDictionaryDefinition}
            showLink={createShowLink(navigatorDelegate)}
          />
          {screenDelegate.canTranslate() ? (
            <TranslationSection
              state={observableScreen.translationListState}
              translate={screenDelegate.translate}
              onPick={screenDelegate.onPickTranslation}
            />
          ) : null}
        </View>
      </PickerSheet>
    );
  },
});
