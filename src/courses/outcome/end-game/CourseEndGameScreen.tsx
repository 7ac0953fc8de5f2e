/*
 * Shows a lesson's result in a ring, with its name, unit, rating stars and words, and offers to
 * play it again. The lesson is whichever `courseStore` has selected, and its percentage is looked
 * up in the progress of that unit. Stars and words live in the screen's model, which the delegate
 * changes. Reporting, rating and replaying all go through the delegate.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { formatPercent } from "@/core/text/formatPercent";
import { columnWidths } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { CircularProgress } from "@/ui-framework/controls/CircularProgress";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { LessonView } from "../../lesson/LessonView";
import { lessonStrings } from "../../lessonStrings";
import { RatingStars } from "../../player/panels/RatingStars";
import { getUnitLessons } from "../../progress/getUnitLessons";
import { CourseEndGameScreenDelegate, ObservableCourseEndGameScreen } from "./CourseEndGameScreenDelegate";

/** The best result of a lesson, and its words. */
export const CourseEndGameScreenContainer = defineScreen({
  name: ScreenName.COURSE_END_GAME_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  model: () => new ObservableCourseEndGameScreen(),
  // The delegate gets the open screen with its model, and builds the words delegate from it, so
  // `screenDelegate.words` is there by the time `onMount` uses it.
  delegate: (screen) => new CourseEndGameScreenDelegate(screen),
  // The words part has a start of its own; constructing its delegate isn't enough.
  onMount: ({ screenDelegate }) => screenDelegate.words.start(),
  view: ({ rootStore, observableScreen, screenDelegate }) => {
    const { courseStore } = rootStore;
    const { courseDetail, unitCourse, lessonCourse } = courseStore;
    // Progress is found by course and unit first, then by lesson id in the next line.
    const lessons = getUnitLessons(courseStore, courseDetail?._id, unitCourse?._id);
    // A lesson without an entry falls back to an empty object and so to 0 percent. The empty key
    // merely keeps the lookup valid when no lesson is selected.
    const { percent = 0 } = lessons[lessonCourse?.id ?? ""] ?? {};
    // The result is handed to `LessonView` as its header, while the replay button is a sibling
    // below it and so isn't part of the words. The stars show `observableScreen.rate`, which
    // `selectRate` sets, so a tap comes back as a new value.
    return (
      <Screen
        testID="COURSE_END_GAME_SCREEN"
        observableScreen={observableScreen}
        useSafeAreaView
        style={styles.screen}
      >
        <ScreenBar
          left={<BackButton testID="COURSE_END_GAME_SCREEN_BACK_BTN" onPress={screenDelegate.back} />}
          right={
            <BarButton
              testID="COURSE_END_GAME_SCREEN_HELP_BTN"
              icon="flag"
              label={lessonStrings.reportLesson}
              onPress={screenDelegate.report}
            />
          }
        />
        <View style={styles.frame}>
          <LessonView
            words={observableScreen.words}
            delegate={screenDelegate.words}
            margin={16}
            header={
              <View style={styles.header}>
                <CircularProgress size={96} fillValue={percent} bgColor={stage.accent}>
                  <DefaultText kind="heading" style={styles.title}>
                    {formatPercent(percent)}
                  </DefaultText>
                </CircularProgress>
                <DefaultText kind="title" role="heading" style={styles.title}>
                  {lessonCourse?.name}
                </DefaultText>
                <DefaultText style={styles.text}>{unitCourse?.title}</DefaultText>
                <RatingStars rate={observableScreen.rate} onRate={screenDelegate.selectRate} />
              </View>
            }
          />
          <Button
            testID="PLAY_AGAIN_BTN"
            size={ButtonSize.X_LARGE}
            text={lessonStrings.practiseAgain}
            style={styles.button}
            onPress={screenDelegate.playAgain}
          />
        </View>
      </Screen>
    );
  },
});

/**
 * The frame fills narrow screens and is centred at reading width on wide ones. The button takes
 * 80% of it up to 246: a frame of 300 gives 240, while one of 400 would give 320 and is held at
 * 246.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground },
  frame: { flex: 1, width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", paddingBottom: 16 },
  header: { alignItems: "center", gap: 12, paddingBottom: 16 },
  title: { color: stage.text, textAlign: "center" },
  text: { color: stage.secondaryText, textAlign: "center" },
  button: { width: "80%", maxWidth: 246, alignSelf: "center" },
});
