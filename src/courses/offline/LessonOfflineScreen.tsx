import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { CourseAllScreenIds } from "../catalogue/CourseAllScreenIds";
import { courseStrings } from "../courseStrings";
import { LessonCard } from "../lesson-detail/LessonCard";
import type { LessonAllScreenDelegate } from "../lesson-list/LessonAllScreenDelegate";
import type { ObservableLessonAllScreen } from "../lesson-list/ObservableLessonAllScreen";
import { getUnitLessons } from "../progress/getUnitLessons";
import { OfflineNote } from "./OfflineNote";

interface Props {
  theme: Theme;
  observableScreen: ObservableLessonAllScreen;
  screenDelegate: LessonAllScreenDelegate;
  courseStore: ObservableCourseStore;
  margin: number;
}

/** The lessons of a course that are on the device. */
export const LessonOfflineScreen = observer(function LessonOfflineScreen(props: Props) {
  const { theme, observableScreen, screenDelegate, courseStore, margin } = props;
  const { text } = getPalette(theme);
  const { courseDetail, units } = observableScreen;
  const { savedCourse } = courseStore;
  const sections = units
    .map((unit) => ({ unit, lessons: unit.lessonList.filter(({ id }) => savedCourse?.lesson[id]) }))
    .filter(({ lessons }) => lessons.length > 0);
  return (
    <View style={styles.screen}>
      <View style={[styles.bar, { paddingHorizontal: margin - 12 }]}>
        <IconButton
          testID={CourseAllScreenIds.BACK_BTN}
          theme={theme}
          icon="chevron-left"
          label={strings.Back}
          onPress={screenDelegate.backMain}
        />
        <DefaultText kind="heading" numberOfLines={1} role="heading" style={[styles.title, { color: text }]}>
          {courseDetail?.title}
        </DefaultText>
      </View>
      {sections.length === 0 ? (
        <StateView theme={theme} kind="offline" text={courseStrings.noDownloads} />
      ) : (
        <ScrollView contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}>
          <OfflineNote theme={theme} />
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
                    theme={theme}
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
  bar: { minHeight: 52, flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
  content: { gap: 24, paddingVertical: 16 },
  unit: { gap: 16 },
});
