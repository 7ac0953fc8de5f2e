import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { lessonStrings } from "../lessonStrings";
import { LessonPlayDelegate } from "./LessonPlayDelegate";
import { LessonProgressBar } from "./LessonProgressBar";
import { LessonView } from "./LessonView";
import { LessonWordsDelegate, ObservableLessonWords } from "./LessonWordsDelegate";

class ObservableLessonUnitScreen extends ObservableScreen {
  readonly words = new ObservableLessonWords();
}

/** The words of a lesson, before it is played. */
export const LessonScreenContainer = defineScreen({
  name: ScreenName.LESSON_SCREEN,
  topBarID: "LESSON_SCREEN_TOP_BAR",
  model: () => new ObservableLessonUnitScreen(),
  delegate: (screen) => {
    const { unitDetail: lesson, isOffline: isComplete } = screen.passedProps;
    return {
      play: new LessonPlayDelegate(screen),
      words: new LessonWordsDelegate(screen, screen.observableScreen.words, { lesson, isComplete }),
    };
  },
  topBar: ({ passedProps, screenDelegate, navigatorDelegate }) => {
    const back = createBackButton(() => navigatorDelegate.dismissScreen(), "LESSON_SCREEN_BACK_BTN");
    const report = new ObservableTopBarButton({
      testID: "LESSON_SCREEN_ALERT_BTN",
      icon: "flag",
      label: lessonStrings.reportLesson,
      onPress: screenDelegate.play.openReport,
    });
    return new ObservableTitleTopBar({ title: passedProps.name, left: back, right: report });
  },
  onMount: ({ screenDelegate }) => screenDelegate.words.start(),
  view: ({ observableScreen, screenDelegate }) => {
    const { play, words } = screenDelegate;
    const { width, height } = observableScreen.screenLayout;
    const margin = getPageMargin(width);
    // A lying phone has no height to spare for a second row of buttons.
    const isLying = width > height;
    return (
      <Screen testID="LESSON_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <LessonView
          words={observableScreen.words}
          delegate={words}
          margin={margin}
          header={
            <View style={styles.header}>
              <LessonProgressBar name={play.params.name} percent={play.percent} />
            </View>
          }
        />
        <View style={[styles.footer, isLying && styles.footer_lying, { paddingHorizontal: margin }]}>
          <Button
            testID="LEARN_BTN"
            size={ButtonSize.X_LARGE}
            text={play.learnText}
            style={isLying ? styles.main_lying : undefined}
            onPress={play.learn}
          />
          <View style={styles.more}>
            {play.isBegun ? (
              <Button
                testID="RESTART_BTN"
                kind="text"
                size={ButtonSize.LARGE}
                text={strings.Restart}
                onPress={play.restart}
              />
            ) : null}
            {play.hasNextLesson ? (
              <Button
                testID="NEXT_LESSON_BTN"
                kind="text"
                size={ButtonSize.LARGE}
                text={lessonStrings.nextLesson}
                onPress={play.goToNextLesson}
              />
            ) : null}
          </View>
        </View>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  header: { paddingTop: 12 },
  footer: { paddingVertical: 12, gap: 4 },
  footer_lying: { flexDirection: "row", alignItems: "center" },
  main_lying: { flex: 1 },
  more: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center" },
});
