/*
 * Lists the words of a lesson under its progress, with a footer to play it or go on to the next
 * one. Two delegates share the work: words fills and serves the list, play knows the progress and
 * opens the player. The words delegate is given the same observable that LessonView reads, so what
 * it loads shows up in the list. The top bar uses the play delegate too, for its report button.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { lessonStrings } from "../lessonStrings";
import { LessonFooter } from "./LessonFooter";
import { LessonPlayDelegate } from "./LessonPlayDelegate";
import { LessonProgressBar } from "./LessonProgressBar";
import { LessonView } from "./LessonView";
import { LessonWordsDelegate, ObservableLessonWords } from "./LessonWordsDelegate";

/**
 * The words live in the screen's model, where both the delegate that changes them and the view
 * that shows them can reach them.
 */
class ObservableLessonUnitScreen extends ObservableScreen {
  readonly words = new ObservableLessonWords();
}

/** The words of a lesson, before it is played. */
export const LessonScreenContainer = defineScreen({
  name: ScreenName.LESSON_SCREEN,
  topBarID: "LESSON_SCREEN_TOP_BAR",
  model: () => new ObservableLessonUnitScreen(),
  delegate: (screen) => {
    // The words delegate takes isOffline under the name isComplete; it is undefined if the opener
    // did not set it.
    const { unitDetail: lesson, isOffline: isComplete } = screen.passedProps;
    return {
      play: new LessonPlayDelegate(screen),
      words: new LessonWordsDelegate(screen, screen.observableScreen.words, { lesson, isComplete }),
    };
  },
  topBar: ({ passedProps, screenDelegate, navigatorDelegate }) => {
    // Back only closes this screen and does not pass through play.leave, so neither onBack nor
    // isResetToRoot of the params comes into play.
    const back = createBackButton(() => navigatorDelegate.dismissScreen(), "LESSON_SCREEN_BACK_BTN");
    const report = new ObservableTopBarButton({
      testID: "LESSON_SCREEN_ALERT_BTN",
      icon: "flag",
      label: lessonStrings.reportLesson,
      onPress: screenDelegate.play.openReport,
    });
    return new ObservableTitleTopBar({ title: passedProps.name, left: back, right: report });
  },
  // Until the contexts are there, LessonView shows its loading state in place of the list.
  onMount: ({ screenDelegate }) => screenDelegate.words.start(),
  view: ({ observableScreen, screenDelegate }) => {
    // Here words is the delegate; the observable of the same name is read from observableScreen
    // below. LessonView needs both.
    const { play, words } = screenDelegate;
    return (
      <Screen testID="LESSON_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <LessonView
          words={observableScreen.words}
          delegate={words}
          margin={getPageMargin(observableScreen.screenLayout.width)}
          header={
            <View style={styles.header}>
              <LessonProgressBar name={play.params.name} percent={play.percent} />
            </View>
          }
        />
        <LessonFooter layout={observableScreen.screenLayout} play={play}>
          {play.hasNextLesson ? (
            <Button
              testID="NEXT_LESSON_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              text={lessonStrings.nextLesson}
              onPress={play.goToNextLesson}
            />
          ) : null}
        </LessonFooter>
      </Screen>
    );
  },
});

/**
 * The side margins come from the list that the header scrolls with, so only the space above is set
 * here.
 */
const styles = StyleSheet.create({
  header: { paddingTop: 12 },
});
