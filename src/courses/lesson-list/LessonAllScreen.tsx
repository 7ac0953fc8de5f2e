import { observer } from "mobx-react-lite";
import { SectionList, StyleSheet, useWindowDimensions, View } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { StateView } from "@/ui-framework/controls/StateView";
import { lessonStrings } from "../lessonStrings";
import { ChapterCard } from "./ChapterCard";
import { ChapterEnd } from "./ChapterEnd";
import { CourseBar } from "./CourseBar";
import type { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import { layoutPath } from "./layoutPath";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";
import { pathMessage } from "./pathMessage";
import { UnitItem } from "./UnitItem";
import { useCurrentInView } from "./useCurrentInView";

interface Props {
  observableScreen: ObservableLessonAllScreen;
  screenDelegate: LessonAllScreenDelegate;
  courseStore: ObservableCourseStore;
  margin: number;
  /** Opens the dictionary. */
  onSearch?(): void;
}

/** The open course as a path, chapter by chapter. */
export const LessonAllScreen = observer(function LessonAllScreen(props: Props) {
  const { observableScreen, screenDelegate, margin, onSearch } = props;
  const { courseDetail, units, fetchState } = observableScreen;
  if (!courseDetail) return null;
  return (
    <View style={styles.screen}>
      <View style={{ paddingHorizontal: margin - 16 }}>
        <CourseBar observableScreen={observableScreen} screenDelegate={screenDelegate} onSearch={onSearch} />
      </View>
      {units.length === 0 ? (
        <StateView state={fetchState} onAction={screenDelegate.reload} />
      ) : (
        // Another course starts at its own place.
        <CoursePath key={courseDetail._id} {...props} course={courseDetail} />
      )}
    </View>
  );
});

const CoursePath = observer(function CoursePath(props: Props & { course: ObservableNewCourse }) {
  const { course, observableScreen, screenDelegate, courseStore, margin } = props;
  const { units, loading, observableCertCourse } = observableScreen;
  const window = useWindowDimensions();
  const { courseProgress, finishedShortCut } = courseStore;
  const current = screenDelegate.getCurrent()?.unit._id;
  const sections = layoutPath(course, units, courseProgress, finishedShortCut, current);
  const listProps = useCurrentInView(sections);
  const items = sections.flatMap(({ data }) => data);
  const isFinished = items.every(({ progress }) => progress === 100);
  // A wider path would take the units out of sight of each other.
  const width = Math.min(window.width - 2 * margin, columnWidths.form);
  const openUnit = (unit: ObservableUnitCourse) =>
    items.some(({ ele, active }) => ele === unit && active)
      ? screenDelegate.showLesson(unit)
      : pathMessage.show({ text: lessonStrings.unitLocked });
  return (
    <SectionList
      {...listProps}
      testID="UNIT_LIST"
      sections={sections}
      // Only what is drawn can be scrolled to.
      initialNumToRender={items.length + 2 * sections.length}
      keyExtractor={({ ele }) => `${ele._id}_unit`}
      contentContainerStyle={[styles.content, { width }]}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section }) => <ChapterCard section={section} total={sections.length} />}
      renderItem={({ item, index }) => (
        <View style={index === 0 ? styles.first : undefined}>
          <UnitItem
            item={item}
            isLeft={index % 2 === 0}
            isFirst={index === 0}
            width={width}
            onPress={openUnit}
            onContinue={screenDelegate.continueCourse}
          />
        </View>
      )}
      renderSectionFooter={({ section }) => (
        <ChapterEnd
          section={section}
          course={course}
          certificate={observableCertCourse}
          loading={loading}
          width={width}
          onTakeTest={screenDelegate.takeShortcut}
          onFindNext={isFinished ? screenDelegate.findNextCourse : undefined}
          onOpen={screenDelegate.openScreen}
          onCheckCertificate={() => void screenDelegate.counters.checkCert()}
        />
      )}
    />
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { alignSelf: "center", paddingTop: 8, paddingBottom: 32 },
  first: { paddingTop: 56 },
});
