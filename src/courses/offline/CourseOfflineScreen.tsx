import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { StateView } from "@/ui-framework/controls/StateView";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { CourseRow } from "../catalogue/CourseRow";
import type { ObservableNewCourseListState } from "../catalogue/NewCourseDelegate";
import type { DownloadedCoursesDelegate } from "./DownloadedCoursesDelegate";
import { NoDownloads } from "./NoDownloads";
import { OfflineNote } from "./OfflineNote";
import type { OfflineProps } from "./OfflineProps";

/**
 * The offline props are spread as a whole into the note and the empty view, so a prop added there
 * reaches both without a change here.
 */
interface Props extends OfflineProps {
  newCourseList: ObservableNewCourseListState;
  screenDelegate: DownloadedCoursesDelegate;
  margin: number;
}

/** The courses of which something is on the device. */
export const CourseOfflineScreen = observer(function CourseOfflineScreen(props: Props) {
  const { newCourseList, screenDelegate, margin, isOffline } = props;
  // Read here, inside the observer, so that a change to the list draws the screen again. With no
  // rows, a set `courseList` means that nothing is downloaded and gives `NoDownloads`; an unset
  // one gives the state view, whose action loads again. The note also needs at least one row, so
  // it does not appear together with either of them.
  const { courseList, courseListArray, fetchState } = newCourseList;
  return (
    <PageFlatList
      testID="COURSE_OFFLINE_SCREEN"
      data={courseListArray}
      keyExtractor={({ _id }) => String(_id)}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      ListHeaderComponent={isOffline && courseListArray.length > 0 ? <OfflineNote {...props} /> : undefined}
      renderItem={({ item }) => (
        <CourseRow course={item} isWide={false} onPress={screenDelegate.goToLessonOffline} />
      )}
      ListEmptyComponent={
        courseList ? (
          <NoDownloads {...props} />
        ) : (
          <StateView state={fetchState} isLocal onAction={screenDelegate.loadOfflineCourse} />
        )
      }
    />
  );
});

/**
 * `flexGrow` lets the content fill the height of the list even when there are few rows or none.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 8, paddingTop: 8, paddingBottom: 100 } });
