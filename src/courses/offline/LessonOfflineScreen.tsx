import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { LessonCard } from "../lesson-detail/LessonCard";
import type { LessonAllScreenDelegate } from "../lesson-list/LessonAllScreenDelegate";
import type { ObservableLessonAllScreen } from "../lesson-list/ObservableLessonAllScreen";
import { getUnitLessons } from "../progress/getUnitLessons";
import { NoDownloads } from "./NoDownloads";
import { OfflineNote } from "./OfflineNote";

interface Props {
  observableScreen: ObservableLessonAllScreen;
  screenDelegate: LessonAllScreenDelegate;
  courseStore: ObservableCourseStore;
  margin: number;
  isOffline: boolean;
  /** Opens the translator, which works offline with a downloaded dictionary. */
  onTranslate?(): void;
}

/** The lessons of a course that are on the device. */
export const LessonOfflineScreen = observer(function LessonOfflineScreen(props: Props) {
  const { observableScreen, screenDelegate, courseStore, margin, isOffline, onTranslate } = props;
  const { text } = usePalette();
  const { courseDetail, units } = observableScreen;
  const { savedCourse } = courseStore;
  const sections = units
    .map((unit) => ({ unit, lessons: unit.lessonList.filter(({ id }) => savedCourse?.lesson[id]) }))
    .filter(({ lessons }) => lessons.length > 0);
  return (
    <View style={styles.screen}>
      <ScreenBar title={courseDetail?.title} left={<BackButton onPress={screenDelegate.backMain} />} />
      {sections.length === 0 ? (
        <NoDownloads isOffline={isOffline} onTranslate={onTranslate} />
      ) : (
        <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
          {isOffline ? <OfflineNote onTranslate={onTranslate} /> : null}
          {sections.map(({ unit, lessons }) => {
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
        </ScrollView>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { gap: 24, paddingVertical: 16 },
  unit: { gap: 16 },
});
