/*
 * Shows a lesson's picture, names and progress, with ways to its words, to a report and into the
 * player. The play delegate gives the percentage and the handlers for leaving, reporting and
 * playing, while the screen's model holds the layout and the review state. When the screen
 * appears, start asks for that review state, and the note about points shows once overDue is set.
 * The picture comes from the unit that the course store holds at the time.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { corners, getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { CoursePicture } from "../catalogue/CoursePicture";
import { LessonFooter } from "../lesson/LessonFooter";
import { LessonProgressBar } from "../lesson/LessonProgressBar";
import { lessonStrings } from "../lessonStrings";
import { LessonStartScreenDelegate, ObservableLessonStartScreen } from "./LessonStartScreenDelegate";

/** A lesson before it is played: how far the learner is, and how to go on. */
export const LessonStartScreenContainer = defineScreen({
  name: ScreenName.LESSON_START_SCREEN,
  // The delegate below receives this model through the screen, and the view reads the same one, so
  // what start loads reaches the note about points.
  model: () => new ObservableLessonStartScreen(),
  delegate: (screen) => new LessonStartScreenDelegate(screen),
  // Without a course id or a unit id, start returns at once and the note about points stays as the
  // model has it.
  onAppear: ({ screenDelegate }) => screenDelegate.start(),
  // Takes the same way out as the back button in the bar: leave runs the opener's onBack first and
  // then closes the screen, or resets to the root if the params ask for it.
  onBack: ({ screenDelegate }) => {
    screenDelegate.play.leave();
    return true;
  },
  view: ({ rootStore, passedProps, observableScreen, screenDelegate }) => {
    const { text, note } = usePalette();
    const { name, unitName, unitId } = passedProps;
    const { play, showWords } = screenDelegate;
    // A getter works this out anew at each render from the course store, or from the opener's copy
    // if the store has no entry. At 0 the progress bar is left out.
    const { percent } = play;
    // The store may hold another unit than this lesson's, so the picture is used only if the ids
    // match. They are compared as text, since one may be the number 7 and the other "7".
    const { unitCourse } = rootStore.courseStore;
    const { width, height } = observableScreen.screenLayout;
    // Being wider than high is not enough: 844 by 390 puts the picture beside the texts, while
    // 1180 by 820 has the height to keep them stacked.
    const isLying = width > height && height < 600;
    return (
      <Screen testID="LESSON_START_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <ScreenBar
          left={<BackButton testID="LESSON_START_SCREEN_BACK_BTN" onPress={play.leave} />}
          right={
            <BarButton
              testID="LESSON_START_SCREEN_ALERT_BTN"
              icon="flag"
              label={lessonStrings.reportLesson}
              onPress={play.openReport}
            />
          }
        />
        <PageScrollView
          contentContainerStyle={[
            styles.content,
            isLying ? styles.content_lying : undefined,
            { paddingHorizontal: getPageMargin(width) },
          ]}
        >
          <CoursePicture
            image={String(unitCourse?._id) === String(unitId) ? unitCourse?.image : undefined}
            style={isLying ? styles.picture_lying : styles.picture}
          />
          <View style={isLying ? styles.column_lying : styles.column}>
            <View style={styles.texts}>
              {unitName ? (
                <DefaultText kind="label" style={{ color: note }}>
                  {unitName}
                </DefaultText>
              ) : null}
              <DefaultText kind="display" role="heading" style={{ color: text }}>
                {name}
              </DefaultText>
            </View>
            {percent > 0 ? <LessonProgressBar name={name} percent={percent} /> : null}
            {observableScreen.observableCourseReview.overDue ? (
              <DefaultText kind="note" style={{ color: note }}>
                {lessonStrings.noPointsYet}
              </DefaultText>
            ) : null}
            <Button
              testID="LESSON_WORDS_BTN"
              kind="tinted"
              size={ButtonSize.X_LARGE}
              text={lessonStrings.lessonWords}
              onPress={showWords}
            />
          </View>
        </PageScrollView>
        <LessonFooter layout={observableScreen.screenLayout} play={play} />
      </Screen>
    );
  },
});

/**
 * When lying, picture and column both have flex 1 and share the row evenly. Otherwise they are
 * stacked, and the picture needs only its height.
 */
const styles = StyleSheet.create({
  content: { gap: 24, paddingVertical: 16 },
  content_lying: { flexDirection: "row", alignItems: "center" },
  picture: { height: 220, borderRadius: corners.lessonCard },
  picture_lying: { flex: 1, height: 220, borderRadius: corners.lessonCard },
  column: { gap: 24 },
  column_lying: { flex: 1, gap: 16 },
  texts: { gap: 6 },
});
