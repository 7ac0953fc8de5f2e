/*
 * Shows one term with its card, definitions and statistics, and lets the learner leaf through the
 * list it came from. The passed term, list and index go into the observable model; the delegate
 * acts on the presses, and the view draws what the model then holds. Top bar and back handler go
 * through the delegate as well. The same speaker serves the pronunciation button and the
 * definitions.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { termStrings } from "../termStrings";
import { LeafBar } from "../views/LeafBar";
import { SpokenDefinitions } from "../views/SpokenDefinitions";
import { TermCard } from "../views/TermCard";
import { TermDetailPronunciation } from "../views/TermDetailPronunciation";
import { StatusButtons } from "./StatusButtons";
import {
  ObservableTermDetailScreen,
  type TermDetailParams,
  TermDetailScreenDelegate,
} from "./TermDetailScreenDelegate";
import { TermStatistics } from "./TermStatistics";

/**
 * Ties the parameters to the name of the screen, so that the model and the view below get typed
 * passed props.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TERM_DETAIL_SCREEN]: TermDetailParams;
  }
}

/** One term with all that is known of it. */
export const TermDetailScreenContainer = defineScreen({
  name: ScreenName.TERM_DETAIL_SCREEN,
  topBarID: "TERM_DETAIL_TOP_BAR",
  // The index has to be the place of the term in the passed list. The model takes both as they
  // are, and the buttons for leafing depend on the index alone.
  model: ({ passedProps: { vocabulary, vocabularyList, index } }) =>
    new ObservableTermDetailScreen(vocabulary, vocabularyList, index),
  delegate: (screen) => new TermDetailScreenDelegate(screen),
  topBar: ({ screenDelegate }) => {
    // The delegate's method is handed over without a call, so the menu opens on a press and not
    // while the bar is built.
    const menu = new ObservableTopBarButton({
      testID: "ACTION_BTN",
      icon: "more-vertical",
      label: strings.wordCardSettings,
      onPress: screenDelegate.showMenu,
    });
    // The button in the bar and the back handler below use the same back(), so both ways of
    // leaving do the same.
    return new ObservableTitleTopBar({ left: createBackButton(screenDelegate.back), right: menu });
  },
  // Runs once the screen is mounted, after model and delegate have been made.
  onMount: ({ screenDelegate }) => screenDelegate.setup(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    // True marks the press as handled, by React Native's convention. Otherwise the default way
    // back could follow on back().
    return true;
  },
  view: ({ passedProps, observableScreen, screenDelegate, rootStore }) => {
    // The term is taken from the model and not from the passed props, which keep the first one.
    // Reading it from the props would leave the page on that term while the learner leafs on.
    const { screenLayout, vocabulary, vocabularyListState, hasPrevious, hasNext } = observableScreen;
    // Comes from the delegate, so all the parts that speak share one speaker instead of each
    // making its own.
    const { speaker } = screenDelegate;
    const { page } = usePalette();
    // The bar for leafing needs a list of at least two terms and no hiddenControlButton. At the
    // ends of the list one callback is undefined: with three terms at index 0 there is only
    // showNext, at index 2 only showPrevious. The id of the term is the key of the scroll view, so
    // a new term also mounts the parts inside it anew.
    return (
      <Screen
        testID="TERM_DETAIL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageScrollView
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
                  onPress={() =>
                    speaker.speakTerm(vocabulary, rootStore.setStore.currentSet?.learningLanguageCode ?? "")
                  }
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
            languageCode={getMeaningLanguage(rootStore)}
          />
          <TermStatistics vocabulary={vocabulary} pressViewHistory={screenDelegate.pressViewHistory} />
        </PageScrollView>
        {!passedProps.hiddenControlButton && vocabularyListState.terms.length > 1 ? (
          <LeafBar
            showPrevious={hasPrevious ? screenDelegate.previousVocabulary : undefined}
            showNext={hasNext ? screenDelegate.nextVocabulary : undefined}
          />
        ) : null}
      </Screen>
    );
  },
});

/**
 * The negative margin moves the buttons 8 points to the right, beyond the edge of the place the
 * card gives them. The side padding of the content is missing here because it depends on the width
 * of the screen and is added in the view.
 */
const styles = StyleSheet.create({
  content: { gap: 12, paddingVertical: 16 },
  buttons: { flexDirection: "row", marginRight: -8 },
});
