/*
 * Shows an open course as a scrolling path: a bar on top, and below it for each chapter a heading,
 * its units and its closing part. LessonAllScreen decides between nothing, a loading or failure
 * state, and the path. CoursePath then derives the sections from the course, its units and the
 * progress in the store at each render, and hands them to the list. The components are observers,
 * so new progress redraws the path without being passed down. Presses go to the screen delegate,
 * except that a closed unit is answered here with a message.
 */
import { LinearGradient } from "expo-linear-gradient";
import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { formatString } from "@/core/strings/formatString";
import { fade } from "@/core/theme/changeColor";
import { columnWidths, corners } from "@/core/theme/measures";
import { stage } from "@/exercises/stage/stage";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import type { ObservableCourseStore } from "@/state/course/ObservableCourseStore";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageSectionList } from "@/ui-framework/lists/pageScrolling";
import { paint } from "@/ui-framework/styles/paint";
import { CoursePicture } from "../catalogue/CoursePicture";
import { lessonStrings } from "../lessonStrings";
import { hasFinalExam } from "../progress/hasFinalExam";
import { ChapterEnd } from "./ChapterEnd";
import { CourseBar } from "./CourseBar";
import type { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import { layoutPath, type PathSection } from "./layoutPath";
import type { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";
import { pathMessage } from "./pathMessage";
import { UnitItem } from "./UnitItem";
import { useCurrentInView } from "./useCurrentInView";

/**
 * Asks for just the part of a section that the heading draws, not its units or test.
 */
interface ChapterCardProps {
  section: Pick<PathSection, "title" | "image" | "indexGroup" | "activeGroup">;
  /** How many chapters the course has. */
  total: number;
}

/** Dark where the texts stand, whatever the picture shows. */
const SHADES = [fade(paint.shade, 0.12), fade(paint.shade, 0.4), fade(paint.shade, 1)] as const;

/** Heads the units of a chapter. It is grey until the learner gets there. */
const ChapterCard = observer(function ChapterCard({ section, total }: ChapterCardProps) {
  // indexGroup counts from 0, so 1 is added for the label: index 1 of 4 chapters reads as the
  // second of 4.
  const { title, image, indexGroup, activeGroup } = section;
  return (
    <View style={styles.card}>
      <CoursePicture
        image={image ?? undefined}
        style={[StyleSheet.absoluteFill, styles.picture, activeGroup ? undefined : styles.grey]}
      />
      <LinearGradient
        colors={SHADES}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={StyleSheet.absoluteFill}
      />
      <DefaultText kind="label" style={{ color: paint.marker }}>
        {formatString(lessonStrings.chapterOf, indexGroup + 1, total)}
      </DefaultText>
      <DefaultText kind="title" role="heading" style={styles.title}>
        {title}
      </DefaultText>
    </View>
  );
});

interface Props {
  observableScreen: ObservableLessonAllScreen;
  screenDelegate: LessonAllScreenDelegate;
  courseStore: ObservableCourseStore;
  /**
   * The space at the sides of the page. The bar gets 16 less than this, so a margin of 16 leaves
   * it with no padding of its own here.
   */
  margin: number;
  /** Opens the dictionary. */
  onTranslate?(): void;
}

/** The open course as a path, chapter by chapter. */
export const LessonAllScreen = observer(function LessonAllScreen(props: Props) {
  const { observableScreen, screenDelegate, margin, onTranslate } = props;
  const { courseDetail, units, isProgressKnown, fetchState } = observableScreen;
  // Until the course itself is known there is not even a bar, as that needs its title.
  if (!courseDetail) return null;
  // The path waits for the units and for the progress. Drawn without the progress, it would show
  // units as closed and begin at the wrong place. The state view that stands in meanwhile can call
  // reload.
  return (
    <View style={styles.screen}>
      <View style={{ paddingHorizontal: margin - 16 }}>
        <CourseBar
          observableScreen={observableScreen}
          screenDelegate={screenDelegate}
          onTranslate={onTranslate}
        />
      </View>
      {units.length === 0 || !isProgressKnown ? (
        <StateView state={fetchState} onAction={screenDelegate.reload} />
      ) : (
        // Another course starts at its own place.
        <CoursePath key={courseDetail._id} {...props} course={courseDetail} />
      )}
    </View>
  );
});

/**
 * Kept apart from the screen so that its hooks run only when there is a path, and so that its key
 * can discard the scrolling state when the course changes. It is declared below its use, which
 * works because it is looked up only when rendering.
 */
const CoursePath = observer(function CoursePath(props: Props & { course: ObservableNewCourse }) {
  const { course, observableScreen, screenDelegate, courseStore, margin } = props;
  const { units, loading, observableCertCourse } = observableScreen;
  const window = useWindowDimensions();
  // Undefined if there is no unit to go on with.
  const current = screenDelegate.getCurrent()?.unit._id;
  const sections = layoutPath(course, units, courseStore, current);
  const listProps = useCurrentInView(sections);
  // All units across the chapters in one row, for the questions that concern the course as a
  // whole.
  const items = sections.flatMap(({ data }) => data);
  // Finished means that all units stand at 100 and the final exam is passed, if the course has
  // one. With 2 of 2 units done and the exam still open it is false.
  const isFinished =
    items.every(({ progress }) => progress === 100) && (courseStore.isPassFinalTest || !hasFinalExam(course));
  // A wider path would take the units out of sight of each other.
  const width = Math.min(window.width - 2 * margin, columnWidths.form);
  // The unit is found by identity, so it must be the same object that the sections were built
  // from. One that is not active only explains why it is closed.
  const openUnit = (unit: ObservableUnitCourse) =>
    items.some(({ ele, active }) => ele === unit && active)
      ? screenDelegate.showLesson(unit)
      : pathMessage.show({ text: lessonStrings.unitLocked });
  // The first render has to cover the entire list. Each chapter adds a heading and a footer to its
  // units, so 2 chapters with 5 units give 5 + 4 = 9. The index starts anew in each chapter, so
  // its first unit stands on the left, which the chapter's end relies on for its dots. The offer
  // of the next course goes to all footers, but only the last one shows it.
  return (
    <PageSectionList
      {...listProps}
      testID="UNIT_LIST"
      movesBar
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

/**
 * The content is centred, as it may be narrower than the window. The extra space above the first
 * unit separates it from the heading of its chapter.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 128,
    overflow: "hidden",
    borderRadius: corners.card,
    backgroundColor: paint.shade,
    padding: 18,
    gap: 2,
  },
  // The title is white, also before the picture has come.
  picture: { backgroundColor: stage.control },
  grey: { filter: "grayscale(1)", opacity: 0.7 },
  title: { color: paint.white, fontSize: 24, lineHeight: 32, fontWeight: "800", maxWidth: "75%" },
  screen: { flex: 1 },
  content: { alignSelf: "center", paddingTop: 8, paddingBottom: 32 },
  first: { paddingTop: 56 },
});
