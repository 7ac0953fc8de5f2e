/*
 * Defines the page of one library word, with its definitions, pronunciation and add button, and
 * lets the reader leaf through the list it came from. The list and a starting index are passed in
 * and kept in a small model. Leafing changes just the index; the shown term is derived from it,
 * and the card, the definitions and the top bar menu follow. Adding goes through the passed
 * wordList, which also answers whether a word is in already.
 */
import { observable, runInAction } from "mobx";
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { LeafBar } from "../../terms/views/LeafBar";
import { SpokenDefinitions } from "../../terms/views/SpokenDefinitions";
import { TermCard } from "../../terms/views/TermCard";
import { TermDetailPronunciation } from "../../terms/views/TermDetailPronunciation";
import { publicStrings } from "../publicStrings";
import { getLibraryLanguages } from "../words/getLibraryLanguages";
import type { ObservablePublicVocabulary } from "../words/ObservablePublicVocabulary";
import type { PublicWordList } from "../words/openPublicTerm";
import { PublicVocabularyActionMenuDelegate } from "../words/PublicVocabularyActionMenuDelegate";

class ObservablePublicTermDetailScreen extends ObservableScreen {
  /**
   * The one value that changes on this page. It is observable so that the view and the derived
   * term follow it.
   */
  @observable accessor indexVocabulary: number;

  constructor(
    /** The terms to leaf through. */
    readonly vocabularyList: readonly ObservablePublicVocabulary[],
    index: number,
  ) {
    super();
    this.indexVocabulary = index;
  }

  /** The term that is shown. */
  get vocabulary(): ObservablePublicVocabulary | undefined {
    // An index outside the list gives undefined, for instance in an empty list. The view and the
    // menu button both check for that.
    return this.vocabularyList[this.indexVocabulary];
  }
}

interface Params {
  vocabularyList: readonly ObservablePublicVocabulary[];
  /** The place of the term to show first. */
  index: number;
  /**
   * Supplies the check for added words and the add action. The page keeps no record of its own, so
   * it agrees with whoever passed this in.
   */
  wordList: PublicWordList;
}

/**
 * Whoever opens the screen by this name has to pass the list, the starting index and the wordList
 * together.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PUBLIC_TERM_DETAIL_SCREEN]: Params;
  }
}

/** One word of the public library, and the button that takes it. */
export const PublicTermDetailScreenContainer = defineScreen({
  name: ScreenName.PUBLIC_TERM_DETAIL_SCREEN,
  topBarID: "PUBLIC_VOCABULARY_DETAIL_TOP_BAR",
  // The passed index is just the start. Later moves change the model and leave the passed props as
  // they were.
  model: ({ passedProps: { vocabularyList, index } }) =>
    new ObservablePublicTermDetailScreen(vocabularyList, index),
  delegate: (screen) => ({
    menu: new PublicVocabularyActionMenuDelegate(screen),
    speaker: createTermSpeaker(screen),
  }),
  topBar: ({ navigatorDelegate, observableScreen, screenDelegate }) => {
    // Looks the term up at the time of the press. The button is built once per call of topBar, so
    // a term captured outside this function would be the wrong one after leafing.
    const showMenu = () => {
      if (observableScreen.vocabulary) screenDelegate.menu.show(observableScreen.vocabulary);
    };
    const menu = new ObservableTopBarButton({
      testID: "ACTION_BTN",
      icon: "more-vertical",
      label: strings.Action,
      onPress: showMenu,
    });
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    return new ObservableTitleTopBar({ left: back, right: menu });
  },
  view: ({ passedProps, observableScreen, screenDelegate, rootStore }) => {
    const { wordList } = passedProps;
    const { speaker } = screenDelegate;
    const languages = getLibraryLanguages(rootStore);
    // A hook, so it has to stay above the early return below: React needs the same hooks in the
    // same order at each render.
    const palette = usePalette();
    const { vocabulary, vocabularyList, indexVocabulary, screenLayout } = observableScreen;
    if (!vocabulary) return null;
    // An optional explanation in English, spoken as "en" whatever the learner's languages are. Its
    // card is left out when one of the definitions has exactly this text as its plainMeaning, so
    // that the same sentence doesn't stand there twice.
    const definitionEn = vocabulary.explanations?.definitionEn;
    // Gives a handler if there is a term at that place, and undefined if not, which is how the
    // LeafBar learns of the ends. With 3 terms and index 0, leaf(-1) is undefined and leaf(1) is a
    // function; at index 2, leaf(3) is undefined.
    const leaf = (index: number) =>
      vocabularyList[index] &&
      (() =>
        runInAction(() => {
          // Changed inside runInAction, as MobX expects for observable state. The new term has
          // another vocabularyId, and with it the scroll view gets a new key and is mounted
          // afresh.
          observableScreen.indexVocabulary = index;
        }));
    // The add button gives way to a label as soon as addedWords has the term. Each pronunciation
    // button has its own speakKey, the id for the term and the text itself for the explanation,
    // which tells the two apart. A list of one term has nothing to leaf to and gets no LeafBar.
    return (
      <Screen
        testID="PUBLIC_VOCABULARY_DETAIL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: palette.page }}
      >
        <PageScrollView
          // A new term is read from its top.
          key={vocabulary.vocabularyId}
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
        >
          <TermCard
            vocabulary={vocabulary}
            right={
              <TermDetailPronunciation
                speaker={speaker}
                speakKey={vocabulary.vocabularyId}
                onPress={() => speaker.speakTerm(vocabulary, languages.learning)}
              />
            }
          >
            {wordList.addedWords.has(vocabulary.vocabularyTerm) ? (
              <DefaultText kind="label" style={[styles.added, { color: palette.success }]}>
                {publicStrings.inBook}
              </DefaultText>
            ) : (
              <Button
                testID="ADD_VOCABULARY_BTN"
                size={ButtonSize.LARGE}
                icon="plus"
                text={publicStrings.addToBook}
                onPress={() => wordList.addVocabulary(vocabulary)}
              />
            )}
          </TermCard>
          <SpokenDefinitions
            screenLayout={screenLayout}
            definitions={vocabulary.definitions}
            term={vocabulary.vocabularyTerm}
            speaker={speaker}
            languageCode={languages.meaning}
          />
          {definitionEn &&
          !vocabulary.definitions.some(({ plainMeaning }) => plainMeaning === definitionEn) ? (
            <Card style={styles.explanation}>
              <DefaultText style={{ flex: 1, color: palette.text }}>{definitionEn}</DefaultText>
              <TermDetailPronunciation
                speaker={speaker}
                speakKey={definitionEn}
                onPress={() => speaker.speakText(definitionEn, "en", definitionEn)}
              />
            </Card>
          ) : null}
        </PageScrollView>
        {vocabularyList.length > 1 ? (
          <LeafBar showPrevious={leaf(indexVocabulary - 1)} showNext={leaf(indexVocabulary + 1)} />
        ) : null}
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 16 },
  explanation: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  added: { textAlign: "center", paddingVertical: 13 },
});
