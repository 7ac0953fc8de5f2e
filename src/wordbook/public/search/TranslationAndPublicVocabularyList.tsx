import { observer } from "mobx-react-lite";
import { SectionList, StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { LibrarySectionType } from "@/core/enums/LibrarySectionType";
import type { Theme } from "@/core/enums/Theme";
import { formatString } from "@/core/strings/formatString";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { ObservableTranslation } from "../../terms/dictionary/ObservableTranslationListState";
import type { TermSpeaker } from "../../terms/speech/TermSpeaker";
import { publicStrings } from "../publicStrings";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import { PublicVocabularyItem } from "../words/PublicVocabularyItem";
import type { PublicWordMenuDelegate } from "../words/PublicWordMenuDelegate";
import type { ObservablePublicSearchScreen } from "./ObservablePublicSearchScreen";
import type { PublicSearchIds } from "./PublicSearchIds";
import type { PublicSearchScreenDelegate } from "./PublicSearchScreenDelegate";
import { TranslationItem } from "./TranslationItem";

interface Props {
  ids: PublicSearchIds;
  theme: Theme;
  observableScreen: ObservablePublicSearchScreen;
  screenDelegate: PublicSearchScreenDelegate;
  menu: PublicWordMenuDelegate;
  speaker: TermSpeaker | undefined;
  learningLanguageCode: string;
}

type Found = ObservableTranslation | ObservablePublicVocabulary;

const getKey = (item: Found) =>
  item instanceof ObservableTranslation ? `${item.sourceText} ${item.translatedText}` : item.vocabularyId;

/** What was found for a searched text: its translations, then words of the library. */
export const TranslationAndPublicVocabularyList = observer(function TranslationAndPublicVocabularyList(
  props: Props,
) {
  const { ids, theme, observableScreen, screenDelegate, menu, ...voice } = props;
  const { translationListState, publicVocabularyListState, searchedText, screenLayout } = observableScreen;
  const states = [translationListState.translateState.get(), publicVocabularyListState.searchState];
  const { translations } = translationListState;
  const { list, isRefreshing } = publicVocabularyListState;
  const sections: { key: LibrarySectionType; title: string; data: readonly Found[] }[] = [
    { key: LibrarySectionType.TRANSLATIONS, title: publicStrings.translation, data: translations ?? [] },
    { key: LibrarySectionType.PUBLIC_VOCABULARY_LIST, title: publicStrings.fromLibrary, data: list ?? [] },
  ];
  const common = { ...voice, theme, addedWords: screenDelegate.addedWords };
  return (
    <SectionList
      testID={ids.TRANSLATION_AND_PUBLIC_VOCABULARY_LIST}
      sections={sections.filter(({ data }) => data.length > 0)}
      keyExtractor={getKey}
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      contentContainerStyle={[styles.list, screenLayout.width >= 768 ? styles.wide : undefined]}
      refreshing={isRefreshing}
      onRefresh={screenDelegate.refreshCurrentList}
      onEndReached={screenDelegate.fetchMore}
      renderSectionHeader={({ section }) => (
        <DefaultText
          role="heading"
          kind="label"
          style={[styles.title, { color: getPalette(theme).secondaryText }]}
        >
          {section.title}
        </DefaultText>
      )}
      renderItem={({ item }) =>
        item instanceof ObservableTranslation ? (
          <TranslationItem
            {...common}
            translation={item}
            addTranslation={screenDelegate.addTranslation}
            showTranslationActionMenu={menu.showForTranslation}
          />
        ) : (
          <PublicVocabularyItem
            {...common}
            vocabulary={item}
            addVocabulary={screenDelegate.addVocabulary}
            showPublicVocabularyDetail={screenDelegate.showTermDetail}
            showPublicVocabularyActionMenu={menu.showForVocabulary}
          />
        )
      }
      ListEmptyComponent={
        states.includes(ActivityState.ACTIVE) ? (
          <StateView theme={theme} kind="loading" />
        ) : states.includes(ActivityState.ERROR) ? (
          <StateView
            testID={ids.ERROR}
            theme={theme}
            kind="error"
            onAction={screenDelegate.refreshCurrentList}
          />
        ) : (
          <StateView
            testID={ids.NO_RESULTS}
            theme={theme}
            kind="empty"
            text={formatString(publicStrings.nothingFound, searchedText)}
          />
        )
      }
    />
  );
});

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingBottom: 32 },
  wide: { paddingHorizontal: 32 },
  title: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 8 },
});
