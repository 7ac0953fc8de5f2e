import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { StateView } from "@/ui-framework/controls/StateView";
import { CourseRow } from "../catalogue/CourseRow";
import type { ObservableNewCourseListState } from "../catalogue/ObservableNewCourseListState";
import { CourseOfflineScreenIds } from "./CourseOfflineScreenIds";
import type { DownloadedCoursesDelegate } from "./DownloadedCoursesDelegate";
import { NoDownloads } from "./NoDownloads";
import { OfflineNote } from "./OfflineNote";

interface Props {
  theme: Theme;
  newCourseList: ObservableNewCourseListState;
  screenDelegate: DownloadedCoursesDelegate;
  margin: number;
  isOffline: boolean;
}

/** The courses of which something is on the device. */
export const CourseOfflineScreen = observer(function CourseOfflineScreen(props: Props) {
  const { theme, newCourseList, screenDelegate, margin, isOffline } = props;
  const { courseList, courseListArray } = newCourseList;
  return (
    <FlatList
      testID={CourseOfflineScreenIds.SCREEN}
      data={courseListArray}
      keyExtractor={({ _id }) => String(_id)}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      ListHeaderComponent={
        isOffline && courseListArray.length > 0 ? <OfflineNote theme={theme} /> : undefined
      }
      renderItem={({ item }) => (
        <CourseRow theme={theme} course={item} isWide={false} onPress={screenDelegate.goToLessonOffline} />
      )}
      ListEmptyComponent={
        courseList ? (
          <NoDownloads theme={theme} isOffline={isOffline} />
        ) : (
          <StateView theme={theme} kind="loading" onAction={screenDelegate.getOfflineCourse} />
        )
      }
    />
  );
});

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 8, paddingTop: 8, paddingBottom: 100 } });
