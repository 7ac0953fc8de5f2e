/*
 * Puts together the screen on which a learner picks a new language to learn. The view reads the
 * sets and the offered languages from the stores, and the picker hands the touched language
 * straight to the delegate, so there is no save button.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { LanguagePicker } from "@/ui-framework/language-picker/LanguagePicker";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { setStrings } from "../setStrings";
import { AddSetScreenDelegate } from "./AddSetScreenDelegate";

export const AddSetScreenContainer = defineScreen({
  name: ScreenName.ADD_SET_SCREEN,
  topBarID: "ADD_SET_TOP_BAR",
  // A function, so the text is looked up when the title is needed and not when this module loads.
  title: () => strings.addLanguage,
  delegate: (screen) => new AddSetScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { setStore, remoteConfigStore } = rootStore;
    const { page, text } = usePalette();
    // `values()` gives an iterator, hence the spread before `map`. Two sets with the same language
    // give the same code twice, which does no harm to a mark.
    const codes = [...setStore.existingActiveSetList.values()].map((set) => set.learningLanguageCode);
    return (
      <Screen testID="ADD_SET_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: page }}>
        <LanguagePicker
          screenLayout={observableScreen.screenLayout}
          languages={remoteConfigStore.existingRemoteConfig.languages}
          marked={{ codes, note: setStrings.learning }}
          header={
            <DefaultText role="heading" kind="title" style={{ color: text }}>
              {strings.chooseALanguageWantToLearn}
            </DefaultText>
          }
          onSelect={screenDelegate.saveAdd}
        />
      </Screen>
    );
  },
});
