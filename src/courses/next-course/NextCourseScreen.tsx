/*
 * Draws the suggested courses as a row of snapping slides with dots below, and two buttons that
 * leave the screen. The list state in the model decides between the slides and a state view that
 * stands in while there are no courses. Scrolling turns the offset into an index and stores it
 * through the delegate; that index colours a dot and is also what `learnNow` uses to pick its
 * course. `init` loads the list on mount and serves as the action of the state view.
 */
import { ScrollView, StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { CourseFacts } from "../catalogue/CourseFacts";
import { CoursePicture } from "../catalogue/CoursePicture";
import { lessonStrings } from "../lessonStrings";
import { NextCourseScreenDelegate, ObservableNextCourseScreen } from "./NextCourseScreenDelegate";

/**
 * The description comes separately from the course, since the screen gets it from
 * `descriptions.getDescription` and not from the course's own field.
 */
interface SuggestedCourseProps {
  course: ObservableNewCourse;
  description: string;
}

/**
 * An empty description leaves out its text element altogether, so the `gap` of the column adds no
 * blank space for it.
 */
function SuggestedCourse({ course, description }: SuggestedCourseProps) {
  const { text, secondaryText } = usePalette();
  return (
    <Card style={styles.card}>
      <CoursePicture image={course.image} style={styles.picture} />
      <View style={styles.texts}>
        <DefaultText kind="heading" numberOfLines={2} style={{ color: text }}>
          {course.title}
        </DefaultText>
        {description ? (
          <DefaultText kind="translation" numberOfLines={3} style={{ color: secondaryText }}>
            {description}
          </DefaultText>
        ) : null}
        <CourseFacts course={course} showsLength />
      </View>
    </Card>
  );
}

/**
 * Caps the slide on wide screens: at a width of 800, 800 - 64 = 736 is cut to 360, while at 375
 * the slide is 311 and the cap plays no part.
 */
const MAX_SLIDE = 360;
/**
 * Used for the space between slides, the snapping interval and the index calculation. The three
 * have to agree, or the row would come to rest beside a slide and the dots would drift from what
 * is in view.
 */
const GAP = 12;

/**
 * Merges this screen's params into the shared interface, which is what gives
 * `passedProps.currentId` its type below.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    /** `currentId` is the course that the learner comes from. */
    [ScreenName.NEXT_COURSE_SCREEN]: { currentId?: string | number };
  }
}

export const NextCourseScreenContainer = defineScreen({
  name: ScreenName.NEXT_COURSE_SCREEN,
  // `currentId` may be missing; the model then keeps it undefined instead of turning it into text.
  model: ({ passedProps }) => new ObservableNextCourseScreen(passedProps.currentId),
  delegate: (screen) => new NextCourseScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  view: ({ observableScreen, screenDelegate }) => {
    const { text, outline } = usePalette();
    const { newCourseList, activeIndex, screenLayout } = observableScreen;
    // `courseListArray` is what gets drawn, while `courseList` tells an empty answer from none at
    // all: the text for no results is passed on when `courseList` is set and the array is still
    // empty.
    const { courseListArray, fetchState, courseList } = newCourseList;
    // These functions can be taken off the delegate and passed as handlers because they are arrow
    // properties, which keep their `this`. As ordinary methods they would lose it here.
    const { descriptions, setIndex, learnNow, later, init } = screenDelegate;
    // Leaves at least 32 on either side, where the edges of the neighbouring slides can show.
    const slide = Math.min(screenLayout.width - 64, MAX_SLIDE);
    // The padding that centres the first and the last slide: (375 - 311) / 2 = 32, or (800 - 360)
    // / 2 = 220 on a wide screen. With it, slide n is centred at an offset of n times the slide
    // plus the gap.
    const side = (screenLayout.width - slide) / 2;
    return (
      <Screen testID="NEXT_COURSE_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <ScrollView contentContainerStyle={styles.content}>
          <DefaultText kind="title" role="heading" style={[styles.title, { color: text }]}>
            {lessonStrings.nextCourse}
          </DefaultText>
          {courseListArray.length === 0 ? (
            <View style={styles.state}>
              <StateView
                state={fetchState}
                emptyText={courseList ? strings.noResultFound : undefined}
                onAction={init}
              />
            </View>
          ) : (
            <View style={styles.courses}>
              <ScrollView
                horizontal
                testID="SUGGESTED_COURSES"
                showsHorizontalScrollIndicator={false}
                snapToInterval={slide + GAP}
                decelerationRate="fast"
                scrollEventThrottle={32}
                contentContainerStyle={[styles.slides, { paddingHorizontal: side }]}
                onScroll={({ nativeEvent }) => {
                  // The nearest slide wins. With slides of 311 the step is 323, so an offset of
                  // 500 gives 1.55 and thus position 2, while 150 gives 0.46 and stays at 0.
                  const position = Math.round(nativeEvent.contentOffset.x / (slide + GAP));
                  // A list that bounces past its ends reports offsets below zero or beyond the
                  // last slide. Clamping keeps the index inside the array, so a dot stays lit and
                  // `learnNow` finds a course.
                  setIndex(Math.min(Math.max(position, 0), courseListArray.length - 1));
                }}
              >
                {courseListArray.map((course) => (
                  <View key={course._id} style={{ width: slide }}>
                    <SuggestedCourse course={course} description={descriptions.getDescription(course)} />
                  </View>
                ))}
              </ScrollView>
              <View aria-hidden style={styles.dots}>
                {courseListArray.map(({ _id }, index) => (
                  <View
                    key={_id}
                    style={[styles.dot, { backgroundColor: index === activeIndex ? paint.accent : outline }]}
                  />
                ))}
              </View>
            </View>
          )}
          <View style={styles.buttons}>
            <Button
              testID="LEARN_NOW_BTN"
              size={ButtonSize.X_LARGE}
              text={strings.Learn_now}
              disabled={courseListArray.length === 0}
              onPress={learnNow}
            />
            <Button
              testID="LATER_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              text={strings.btnUpdateLater}
              onPress={later}
            />
          </View>
        </ScrollView>
      </Screen>
    );
  },
});

/**
 * Colours are absent here because they come from the palette during rendering, whereas this sheet
 * is built once when the module loads.
 */
const styles = StyleSheet.create({
  card: { padding: 12, gap: 14 },
  picture: { height: 180, borderRadius: 12 },
  texts: { gap: 6 },
  content: {
    flexGrow: 1,
    justifyContent: "space-evenly",
    alignItems: "center",
    gap: 24,
    paddingVertical: 24,
  },
  title: { textAlign: "center", paddingHorizontal: 24 },
  state: { height: 320 },
  courses: { width: "100%", gap: 16 },
  slides: { gap: GAP, paddingVertical: 8 },
  dots: { flexDirection: "row", justifyContent: "center", gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4 },
  buttons: { width: "90%", maxWidth: 343, gap: 8 },
});
