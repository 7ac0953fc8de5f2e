/*
 * Shows the words of a lesson just played, with review games and a button to go on below them.
 * After mounting, the delegate starts the word list and counts what is due in the chosen word
 * book, and counts again when a word is saved or another book is chosen. The games offered follow
 * from these counts.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { LessonView } from "../../lesson/LessonView";
import { CourseGameReviewDelegate } from "./CourseGameReviewDelegate";
import { ObservableCourseGameReview } from "./ObservableCourseGameReview";
import { ReviewGames } from "./ReviewGames";

export const CourseGameReviewContainer = defineScreen({
  name: ScreenName.COURSE_GAME_REVIEW_SCREEN,
  model: () => new ObservableCourseGameReview(),
  delegate: (screen) => new CourseGameReviewDelegate(screen),
  // This button closes the screen directly, while the one below goes through goOn, which may first
  // ask about unsaved words and then reports back to the course.
  topBar: ({ passedProps, navigatorDelegate }) => {
    const back = createBackButton(
      () => navigatorDelegate.dismissScreen(),
      "COURSE_GAME_REVIEW_SCREEN_BACK_BTN",
    );
    return new ObservableTitleTopBar({ title: passedProps.name, left: back });
  },
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  view: ({ observableScreen, screenDelegate }) => {
    // Taking goOn out of the delegate works because it is an arrow function held in a field; an
    // ordinary method would lose its this.
    const { words, goOn } = screenDelegate;
    // A screen wider than high puts games and button side by side; a square one keeps them
    // stacked.
    const { width, height } = observableScreen.screenLayout;
    const margin = getPageMargin(width);
    return (
      <Screen testID="COURSE_GAME_REVIEW_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <LessonView words={observableScreen.words} delegate={words} margin={margin} />
        <View
          style={[styles.footer, width > height ? styles.lying : undefined, { paddingHorizontal: margin }]}
        >
          <ReviewGames delegate={screenDelegate} />
          <Button
            testID="GO_ON_BTN"
            size={ButtonSize.X_LARGE}
            text={strings.Continue}
            style={styles.button}
            onPress={() => void goOn()}
          />
        </View>
      </Screen>
    );
  },
});

/**
 * In a column the growing button has no spare height to take; in the row it takes the width that
 * the games leave.
 */
const styles = StyleSheet.create({
  footer: { gap: 8, paddingVertical: 12 },
  // Height is scarce then.
  lying: { flexDirection: "row", alignItems: "flex-end", paddingVertical: 6 },
  button: { flexGrow: 1 },
});
