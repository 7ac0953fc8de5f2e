/*
 * Shows the results for a searched text as one paged list. The library words are its rows, while
 * the translations stand in its header and so scroll along with them. The two come from separate
 * states and may be there at different times, so each title appears only when its own part has
 * something to show. Adding a word, opening its menu and refreshing go to the screen delegate, and
 * both kinds of row share the same speaker and the same record of added words.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { formatString } from "@/core/strings/formatString";
import { isWide } from "@/core/theme/measures";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { createShowLink } from "@/ui-framework/links/createShowLink";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ObservableTranslation } from "../../terms/dictionary/ObservableTranslationListState";
import { TermDetailPronunciation } from "../../terms/views/TermDetailPronunciation";
import { publicStrings } from "../publicStrings";
import type { AddedWords } from "../words/AddedWords";
import { FoundWordRow } from "../words/FoundWordRow";
import { PublicVocabularyItem } from "../words/PublicVocabularyItem";
import type { LibraryScreenDelegate, ObservableLibraryScreen } from "./LibraryScreenDelegate";
import { FLOATING_BUTTON_ROOM } from "./SearchFloatingButton";

/**
 * Picked from the props of the screen itself, so these types follow `OpenScreen` and the list can
 * be given the screen's own objects.
 */
type Props = Pick<
  OpenScreen<object, ObservableLibraryScreen, LibraryScreenDelegate>,
  "observableScreen" | "screenDelegate" | "navigatorDelegate" | "rootStore"
>;

/** What was found for a searched text: its translations, then words of the library. */
export const TranslationAndPublicVocabularyList = observer(function TranslationAndPublicVocabularyList(
  props: Props,
) {
  const { observableScreen, screenDelegate, navigatorDelegate, rootStore } = props;
  const { addedWords, speaker, menu, translationMenu } = screenDelegate;
  const { secondaryText } = usePalette();
  // These are taken out of the observable screen while drawing, so that the observer draws the
  // list again when one of them is replaced.
  const { translationListState, publicVocabularyListState, searchedText, screenLayout } = observableScreen;
  // No translations yet counts the same as none found, which lets the length checks and the `map`
  // below do without a null case.
  const translations = translationListState.translations ?? [];
  // Reading the value here, and not in a callback, makes the observer follow it. Without that, the
  // empty view could go on showing a translation as running after it had ended.
  const translateState = translationListState.translateState.get();
  const showLink = createShowLink(navigatorDelegate);
  // What the rows show is read here: a list draws them by itself.
  const { wordStoreSettings } = rootStore.userStore.settings;
  // Without a current set there is no language to speak in, and the rows get an empty code.
  const learningLanguageCode = rootStore.setStore.currentSet?.learningLanguageCode ?? "";
  // What both kinds of row need alike. The added words are passed as the object itself, so each
  // row can look up its own term.
  const common = { addedWords, speaker, learningLanguageCode };
  const renderTitle = (title: string) => (
    <DefaultText role="heading" kind="label" style={[styles.title, { color: secondaryText }]}>
      {title}
    </DefaultText>
  );
  // The empty view depends on the translations first. With at least one, none is given, because
  // the header already shows a result. With none, a running or failed translation shows its own
  // state, and only after that does the text say that nothing was found; otherwise this would
  // appear while a translation is still on its way. A retry is offered only while the words are
  // outdated. The key of a translation joins both texts, since the same source text may have
  // several translations.
  return (
    <PagedListView
      testID="TRANSLATION_AND_PUBLIC_VOCABULARY_LIST"
      errorTestID="ERROR"
      list={publicVocabularyListState}
      isCompact={translations.length > 0}
      contentContainerStyle={[styles.list, isWide(screenLayout.width) ? styles.wide : undefined]}
      onRefresh={screenDelegate.refreshCurrentList}
      onRetry={publicVocabularyListState.isOutdated ? screenDelegate.refreshCurrentList : undefined}
      header={
        <>
          {translations.length > 0 ? renderTitle(publicStrings.translation) : null}
          {translations.map((translation) => (
            <TranslationItem
              key={`${translation.sourceText} ${translation.translatedText}`}
              {...common}
              translation={translation}
              addTranslation={screenDelegate.addTranslation}
              showTranslationActionMenu={translationMenu.show}
            />
          ))}
          {publicVocabularyListState.items?.length ? renderTitle(publicStrings.fromLibrary) : null}
        </>
      }
      renderItem={({ item }) => (
        <PublicVocabularyItem
          {...common}
          vocabulary={item}
          showLink={showLink}
          wordStoreSetting={wordStoreSettings}
          addVocabulary={screenDelegate.addVocabulary}
          showPublicVocabularyDetail={screenDelegate.showTermDetail}
          showPublicVocabularyActionMenu={menu.show}
        />
      )}
      empty={
        translations.length > 0 ? undefined : translateState === ActivityState.ACTIVE ||
          translateState === ActivityState.ERROR ? (
          <StateView
            testID={translateState === ActivityState.ERROR ? "ERROR" : undefined}
            state={translateState}
            onAction={screenDelegate.refreshCurrentList}
          />
        ) : (
          <StateView
            testID="NO_RESULTS"
            kind="empty"
            text={formatString(publicStrings.nothingFound, searchedText)}
          />
        )
      }
    />
  );
});

interface TranslationItemProps {
  translation: ObservableTranslation;
  addedWords: AddedWords;
  speaker: TermSpeaker;
  learningLanguageCode: string;
  addTranslation(translation: ObservableTranslation): void;
  showTranslationActionMenu(translation: ObservableTranslation): void;
}

/** What a machine made of the searched text. */
const TranslationItem = observer(function TranslationItem(props: TranslationItemProps) {
  const { translation, addedWords, speaker } = props;
  const { sourceText, translatedText } = translation;
  // Tells the speaker and the pronunciation button which text is meant. The prefix keeps it apart
  // from a key made of the bare word: "cat" gives "translation cat". Translations of the same
  // source text share one key, as they also speak the same text.
  const speakKey = `translation ${sourceText}`;
  // The source text is the term and the translated text its meaning. Whether it was added is
  // looked up by the source text alone, so with two translations of "cat" both rows show the same
  // mark. The source text is also what is spoken, in the learning language.
  return (
    <FoundWordRow
      testIDs={{
        row: `TRANSLATION_CONTAINER_BY_VOCABULARY_TEXT_${sourceText}`,
        add: `ADD_VOCABULARY_FROM_TRANSLATION_BTN_BY_VOCABULARY_TEXT_${sourceText}`,
        menu: `SHOW_TRANSLATION_ACTION_MENU_BTN_BY_VOCABULARY_TEXT_${sourceText}`,
      }}
      term={sourceText}
      meaning={translatedText}
      isAdded={addedWords.has(sourceText)}
      onAdd={() => props.addTranslation(translation)}
      onMenu={() => props.showTranslationActionMenu(translation)}
      speaker={
        <TermDetailPronunciation
          speaker={speaker}
          speakKey={speakKey}
          onPress={() => speaker.speakText(sourceText, props.learningLanguageCode, speakKey)}
        />
      }
    />
  );
});

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: FLOATING_BUTTON_ROOM },
  wide: { paddingHorizontal: 32 },
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
});
