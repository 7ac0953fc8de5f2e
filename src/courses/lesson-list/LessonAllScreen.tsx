import { observer } from "mobx-react-lite";
import { SectionList, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { StateView } from "@/ui-framework/controls/StateView";
import { isScreenAvailable } from "@/ui-framework/registration/isScreenAvailable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { CourseAllScreenIds } from "../catalogue/CourseAllScreenIds";
import type { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";
import { UnitCard } from "./UnitCard";

interface Props {
  theme: Theme;
  observableScreen: ObservableLessonAllScreen;
  screenDelegate: LessonAllScreenDelegate;
  courseStore: ObservableCourseStore;
  margin: number;
}

/** The units of the open course, by chapter. */
export const LessonAllScreen = observer(function LessonAllScreen(props: Props) {
  const { theme, observableScreen, screenDelegate, courseStore, margin } = props;
  const { courseDetail, units, loading } = observableScreen;
  if (!courseDetail) return null;
  const { text, page } = getPalette(theme);
  const unitSet = new Map(units.map((unit) => [unit._id, unit]));
  const sections = courseDetail.groups.map(({ title, unitsOrder }) => ({
    title,
    data: (unitsOrder ?? []).flatMap((id) => unitSet.get(id) ?? []),
  }));
  const countFinished = (unitId: number) =>
    Object.values(courseStore.courseProgress.get(String(unitId))?.lessonProgress ?? {}).filter(
      ({ isFinish }) => isFinish,
    ).length;
  const canOpen = isScreenAvailable(ScreenName.LESSON_DETAIL_SCREEN);
  const retry = () => screenDelegate.loadCourseDetail(courseDetail._id, undefined, undefined, true);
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
        <DefaultText kind="title" numberOfLines={1} role="heading" style={[styles.title, { color: text }]}>
          {courseDetail.title}
        </DefaultText>
      </View>
      {units.length === 0 ? (
        <StateView theme={theme} kind={loading ? "loading" : "error"} onAction={retry} />
      ) : (
        <SectionList
          sections={sections.filter(({ data }) => data.length > 0)}
          keyExtractor={({ _id }) => String(_id)}
          contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
          renderSectionHeader={({ section }) => (
            <DefaultText kind="heading" style={[styles.chapter, { color: text, backgroundColor: page }]}>
              {section.title}
            </DefaultText>
          )}
          renderItem={({ item }) => (
            <UnitCard
              theme={theme}
              unit={item}
              finished={countFinished(item._id)}
              onPress={canOpen ? () => screenDelegate.showLesson(item) : undefined}
            />
          )}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { flexDirection: "row", alignItems: "center", gap: 4 },
  title: { flex: 1 },
  content: { gap: 12, paddingBottom: 32 },
  chapter: { paddingVertical: 8 },
});
