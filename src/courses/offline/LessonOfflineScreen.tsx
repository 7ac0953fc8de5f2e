/*
 * Shows the saved lessons of the open course, grouped by unit. The units come from the lesson
 * list's model and are narrowed on each render by `courseStore.savedCourse`, so this screen keeps
 * no list of its own. Opening and deleting a lesson go to the lesson list's delegate and its
 * `downloads`. As an observer, the component redraws when observable values that it read while
 * rendering change.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { LessonCard } from "../lesson-detail/LessonCard";
import type { LessonAllScreenDelegate } from "../lesson-list/LessonAllScreenDelegate";
import type { ObservableLessonAllScreen } from "../lesson-list/ObservableLessonAllScreen";
import { getUnitLessons } from "../progress/getUnitLessons";
import { NoDownloads } from "./NoDownloads";
import { OfflineNote } from "./OfflineNote";
import type { OfflineProps } from "./OfflineProps";

interface Props extends OfflineProps {
  observableScreen: ObservableLessonAllScreen;
  screenDelegate: LessonAllScreenDelegate;
  courseStore: ObservableCourseStore;
  margin: number;
}

/** The lessons of a course that are on the device. */
export const LessonOfflineScreen = observer(function LessonOfflineScreen(props: Props) {
  const { observableScreen, screenDelegate, courseStore, margin, isOffline } = props;
  const { text } = usePalette();
  const { courseDetail, units } = observableScreen;
  const { savedCourse } = courseStore;
  // A unit goes once none of its lessons is saved. Without `savedCourse` every lesson is filtered
  // out, so the sections are empty and `NoDownloads` takes their place.
  const sections = units
    .map((unit) => ({ unit, lessons: unit.lessonList.filter(({ id }) => savedCourse?.lesson[id]) }))
    .filter(({ lessons }) => lessons.length > 0);
  // The note about being offline appears only above existing sections, because `NoDownloads`
  // handles both the online and the offline case itself. The bar stays in either case, so there is
  // a way back from an empty screen.
  return (
    <View style={styles.screen}>
      <ScreenBar title={courseDetail?.title} left={<BackButton onPress={screenDelegate.backMain} />} />
      {sections.length === 0 ? (
        <NoDownloads {...props} />
      ) : (
        <PageScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
          {isOffline ? <OfflineNote {...props} /> : null}
          {sections.map(({ unit, lessons }) => {
            // Looked up once per unit, then used for the cards and passed on to `goToLesson`. The
            // heading uses the unit's own `index`, not its place among the sections: if just the
            // unit with index 3 has saved lessons, it still reads "3."
            const unitProgress = getUnitLessons(courseStore, courseDetail?._id, unit._id);
            return (
              <View key={unit._id} style={styles.unit}>
                <DefaultText kind="listTitle" role="heading" style={{ color: text }}>
                  {`${unit.index}. ${unit.title}`}
                </DefaultText>
                {lessons.map((lesson) => (
                  <LessonCard
                    key={lesson.id}
                    lesson={lesson}
                    progress={unitProgress[lesson.id]}
                    isDownloaded
                    onPress={() => screenDelegate.goToLesson(lesson, unit._id, unitProgress)}
                    onDelete={() => screenDelegate.downloads.deleteLesson(lesson.id)}
                  />
                ))}
              </View>
            );
          })}
        </PageScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 24, paddingVertical: 16 },
  unit: { gap: 16 },
});
