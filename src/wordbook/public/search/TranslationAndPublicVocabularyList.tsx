import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { formatString } from "@/core/strings/formatString";
import { isWide } from "@/core/theme/measures";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { LearnerSettings } from "@/state/user/ObservableUser";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { publicStrings } from "../publicStrings";
import type { PublicVocabularyActionMenuDelegate } from "../words/PublicVocabularyActionMenuDelegate";
import { PublicVocabularyItem } from "../words/PublicVocabularyItem";
import type { TranslationActionMenuDelegate } from "../words/TranslationActionMenuDelegate";
import type { LibraryScreenDelegate, ObservableLibraryScreen } from "./LibraryScreenDelegate";
import { FLOATING_BUTTON_ROOM } from "./SearchFloatingButton";
import { TranslationItem } from "./TranslationItem";

enum LibrarySectionType {
  TRANSLATIONS = "TRANSLATIONS",
  PUBLIC_VOCABULARY_LIST = "PUBLIC_VOCABULARY_LIST",
}

interface Props {
  observableScreen: ObservableLibraryScreen;
  screenDelegate: LibraryScreenDelegate;
  menu: PublicVocabularyActionMenuDelegate;
  translationMenu: TranslationActionMenuDelegate;
  showLink: ShowLink;
  speaker: TermSpeaker;
  learningLanguageCode: string;
  wordStoreSetting: LearnerSettings["wordStoreSettings"];
}

/** What was found for a searched text: its translations, then words of the library. */
export const TranslationAndPublicVocabularyList = observer(function TranslationAndPublicVocabularyList(
  props: Props,
) {
  const { observableScreen, screenDelegate, menu, translationMenu, showLink, wordStoreSetting, ...voice } =
    props;
  const { secondaryText } = usePalette();
  const { translationListState, publicVocabularyListState, searchedText, screenLayout } = observableScreen;
  const translations = translationListState.translations ?? [];
  const translateState = translationListState.translateState.get();
  const common = { ...voice, addedWords: screenDelegate.addedWords };
  const renderTitle = (section: LibrarySectionType, title: string) => (
    <DefaultText key={section} role="heading" kind="label" style={[styles.title, { color: secondaryText }]}>
      {title}
    </DefaultText>
  );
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
          {translations.length > 0
            ? renderTitle(LibrarySectionType.TRANSLATIONS, publicStrings.translation)
            : null}
          {translations.map((translation) => (
            <TranslationItem
              key={`${translation.sourceText} ${translation.translatedText}`}
              {...common}
              translation={translation}
              addTranslation={screenDelegate.addTranslation}
              showTranslationActionMenu={translationMenu.show}
            />
          ))}
          {publicVocabularyListState.items?.length
            ? renderTitle(LibrarySectionType.PUBLIC_VOCABULARY_LIST, publicStrings.fromLibrary)
            : null}
        </>
      }
      renderItem={({ item }) => (
        <PublicVocabularyItem
          {...common}
          vocabulary={item}
          showLink={showLink}
          wordStoreSetting={wordStoreSetting}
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

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: FLOATING_BUTTON_ROOM },
  wide: { paddingHorizontal: 32 },
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
});
