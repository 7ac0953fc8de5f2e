import { observer } from "mobx-react-lite";
import { FlatList, StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { StateView } from "@/ui-framework/controls/StateView";
import type { CourseAllScreenDelegate } from "../catalogue/CourseAllScreenDelegate";
import { CourseRow } from "../catalogue/CourseRow";
import type { ObservableCourseAllScreen } from "../catalogue/ObservableCourseAllScreen";
import { courseStrings } from "../courseStrings";
import { CourseOfflineScreenIds } from "./CourseOfflineScreenIds";
import { OfflineNote } from "./OfflineNote";

interface Props {
  theme: Theme;
  observableScreen: ObservableCourseAllScreen;
  screenDelegate: CourseAllScreenDelegate;
  margin: number;
}

/** The courses of which something is on the device. */
export const CourseOfflineScreen = observer(function CourseOfflineScreen(props: Props) {
  const { theme, observableScreen, screenDelegate, margin } = props;
  const { courseList, courseListArray } = observableScreen.newCourseList;
  return (
    <FlatList
      testID={CourseOfflineScreenIds.SCREEN}
      data={courseListArray}
      keyExtractor={({ _id }) => String(_id)}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
      ListHeaderComponent={courseListArray.length > 0 ? <OfflineNote theme={theme} /> : undefined}
      renderItem={({ item }) => (
        <CourseRow theme={theme} course={item} isWide={false} onPress={screenDelegate.goToLessonOffline} />
      )}
      ListEmptyComponent={
        courseList ? (
          <StateView theme={theme} kind="offline" text={courseStrings.noDownloads} />
        ) : (
          <StateView theme={theme} kind="loading" onAction={screenDelegate.getOfflineCourse} />
        )
      }
    />
  );
});

const styles = StyleSheet.create({ content: { flexGrow: 1, gap: 8, paddingTop: 8, paddingBottom: 100 } });
