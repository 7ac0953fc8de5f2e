/*
 * Lays out the course catalogue in one of three forms: a single column, two columns, or the
 * learner's current courses in a pane beside a single-column list. The form is worked out on each
 * render from the screen layout and from whether there are current courses. Data comes down from
 * observableScreen, while presses, retries and search resets go out through screenDelegate.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { isWide } from "@/core/theme/measures";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { courseStrings } from "../courseStrings";
import type { CatalogueProps } from "./CatalogueProps";
import { CourseFilter } from "./CourseFilter";
import { CourseRow } from "./CourseRow";
import { LearningCourses } from "./LearningCourses";

const COLUMN_GAP = 32;
/**
 * The width a column needs before its rows get the large picture and the pill.
 */
const WIDE_ROW = 440;
/** From here on, a lying phone has room for a card beside the list. */
const TWO_HALVES = 640;

/** What the learner is studying, and all that there is to learn. */
export const CourseCatalogue = observer(function CourseCatalogue(props: CatalogueProps) {
  const { observableScreen, screenDelegate, margin } = props;
  const { newCourseList, screenLayout } = observableScreen;
  const { width } = screenLayout;
  // Above the list, the cards would leave nothing of it in sight.
  const isBeside =
    isLowScreen(screenLayout) && width >= TWO_HALVES && newCourseList.learningCourseArr.length > 0;
  // The pane beside the list takes three sevenths of the width, so the list keeps to one column
  // there even where the whole screen counts as wide.
  const hasColumns = isWide(width) && !isBeside;
  // Both margins and the one gap come off first: width 1000 and margin 20 give (1000 - 40 - 32) /
  // 2 = 464, enough for a wide row, while width 900 gives 414, which is not.
  const columnWidth = (width - 2 * margin - COLUMN_GAP) / 2;
  const list = (
    <PagedListView
      testID="COURSE_LIST"
      list={newCourseList}
      numColumns={hasColumns ? 2 : 1}
      columnWrapperStyle={hasColumns ? styles.columns : undefined}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      header={
        <View style={styles.header}>
          {isBeside ? null : <LearningCourses {...props} />}
          <CourseFilter {...props} isInLine={hasColumns} />
        </View>
      }
      renderItem={({ item }) => (
        // The last row may hold a single course.
        <View style={hasColumns ? { width: columnWidth } : undefined}>
          <CourseRow
            course={item}
            isWide={hasColumns && columnWidth >= WIDE_ROW}
            getDescription={screenDelegate.descriptions.getDescription}
            onPress={screenDelegate.navigateCourseDetailNew}
          />
        </View>
      )}
      empty={
        <StateView
          kind="empty"
          text={courseStrings.noCourses}
          actionText={courseStrings.showAll}
          onAction={() => screenDelegate.setSearchParam({ tags: [], text: "" })}
        />
      }
      onRetry={newCourseList.isOutdated ? screenDelegate.initData : undefined}
      wayOut={{ text: strings.Offline_lesson, onPress: screenDelegate.showDownloaded }}
    />
  );
  // The list keeps the second place among the children whether or not the pane is there, so
  // turning the phone does not by itself make React mount it anew.
  return (
    <View style={styles.halves}>
      {isBeside ? (
        <View style={[styles.left, { paddingLeft: margin }]}>
          <LearningCourses {...props} isColumn />
        </View>
      ) : null}
      <View style={styles.right}>{list}</View>
    </View>
  );
});

const styles = StyleSheet.create({
  halves: { flex: 1, flexDirection: "row" },
  left: { flex: 3 },
  right: { flex: 4 },
  header: { gap: 14, paddingBottom: 8 },
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  columns: { gap: COLUMN_GAP },
});
