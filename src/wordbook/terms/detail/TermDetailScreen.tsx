import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { termStrings } from "../termStrings";
import { LeafBar } from "../views/LeafBar";
import { SpokenDefinitions } from "../views/SpokenDefinitions";
import { TermCard } from "../views/TermCard";
import { TermDetailPronunciation } from "../views/TermDetailPronunciation";
import { ObservableTermDetailScreen } from "./ObservableTermDetailScreen";
import { StatusButtons } from "./StatusButtons";
import type { TermDetailScreenDelegate } from "./TermDetailScreenDelegate";
import { type TermDetailParams, TermDetailScreenFactory } from "./TermDetailScreenFactory";
import { TermStatistics } from "./TermStatistics";

/** Adds the next page when the last term but one is reached, so that there is always a next one to leaf to. */
export function loadWhileLeafing(
  observer: Observer,
  model: ObservableTermDetailScreen,
  loadMore: () => Promise<readonly ObservableVocabulary[]>,
): void {
  const { vocabularyListState: list } = model;
  const load = async () => {
    if (model.indexVocabulary < list.terms.length - 2) return;
    const terms = await loadMore();
    runInAction(() => {
      for (const term of terms)
        if (!list.byKey?.has(term.vocabularyId)) list.byKey?.set(term.vocabularyId, term);
    });
  };
  observer.reaction(() => model.indexVocabulary, load);
  void load();
}

interface Props {
  observableScreen: ObservableTermDetailScreen;
  screenDelegate: TermDetailScreenDelegate;
  speaker: TermSpeaker;
  /** The codes of the learned language and of the one of the meanings. */
  languages: { learning: string; meaning: string };
  /** There is no leafing to the terms before and after. */
  hiddenControlButton: boolean;
}

/** One term with all that is known of it. */
const TermDetailScreen = observer(function TermDetailScreen(props: Props) {
  const { observableScreen, screenDelegate, speaker, languages, hiddenControlButton } = props;
  const { screenLayout, vocabulary, vocabularyListState, hasPrevious, hasNext } = observableScreen;
  const { page } = usePalette();
  return (
    <Screen testID="TERM_DETAIL_SCREEN" observableScreen={observableScreen} style={{ backgroundColor: page }}>
      <ScrollView
        // A new term is read from its top.
        key={vocabulary.vocabularyId}
        contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
      >
        <TermCard
          vocabulary={vocabulary}
          right={
            <View style={styles.buttons}>
              <TermDetailPronunciation
                testID="SPEAK_BTN"
                speaker={speaker}
                speakKey={vocabulary.vocabularyId}
                onPress={() => speaker.speakTerm(vocabulary, languages.learning)}
              />
              <IconButton
                testID="IMAGE_BTN"
                icon="image"
                label={termStrings.changePicture}
                onPress={screenDelegate.changeImage}
              />
            </View>
          }
        >
          <StatusButtons
            vocabularyStatus={vocabulary.vocabularyStatus}
            toggleStatus={screenDelegate.toggleStatus}
          />
        </TermCard>
        <SpokenDefinitions
          screenLayout={screenLayout}
          definitions={vocabulary.definitions}
          term={vocabulary.vocabularyTerm}
          speaker={speaker}
          languageCode={languages.meaning}
        />
        <TermStatistics vocabulary={vocabulary} pressViewHistory={screenDelegate.pressViewHistory} />
      </ScrollView>
      {!hiddenControlButton && vocabularyListState.terms.length > 1 ? (
        <LeafBar
          showPrevious={hasPrevious ? screenDelegate.previousVocabulary : undefined}
          showNext={hasNext ? screenDelegate.nextVocabulary : undefined}
        />
      ) : null}
    </Screen>
  );
});

const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 16 },
  buttons: { flexDirection: "row", marginRight: -8 },
});

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TERM_DETAIL_SCREEN]: TermDetailParams;
  }
}

export const TermDetailScreenContainer = defineScreen({
  name: ScreenName.TERM_DETAIL_SCREEN,
  topBarID: "TERM_DETAIL_TOP_BAR",
  factory: TermDetailScreenFactory,
  model: ({ passedProps: { vocabulary, vocabularyList, index } }) =>
    new ObservableTermDetailScreen(vocabulary, vocabularyList, index),
  delegate: ({ props, passedProps, screenFactory, observableScreen }) => ({
    term: screenFactory.createScreenDelegate(observableScreen, passedProps.onBack),
    speaker: createTermSpeaker(props, screenFactory),
  }),
  topBar: ({ screenDelegate }) => {
    const menu = new ObservableTopBarButton({
      testID: "ACTION_BTN",
      icon: "more-vertical",
      label: strings.wordCardSettings,
      onPress: screenDelegate.term.showMenu,
    });
    return new ObservableTitleTopBar({ left: createBackButton(screenDelegate.term.back), right: menu });
  },
  onMount: ({ observer, passedProps, observableScreen, screenDelegate }) => {
    screenDelegate.term.setup();
    if (passedProps.loadMore) loadWhileLeafing(observer, observableScreen, passedProps.loadMore);
  },
  onBack: ({ screenDelegate }) => {
    screenDelegate.term.back();
    return true;
  },
  view: ({ passedProps, observableScreen, screenDelegate, rootStore }) => (
    <TermDetailScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.term}
      speaker={screenDelegate.speaker}
      languages={{
        learning: rootStore.setStore.currentSet?.learningLanguageCode ?? "",
        meaning: getMeaningLanguage(rootStore),
      }}
      hiddenControlButton={passedProps.hiddenControlButton === true}
    />
  ),
});
