import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getListMargin, isWide } from "@/core/theme/measures";
import { access } from "@/platform/access";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { courseStrings } from "../courseStrings";
import { LessonAllScreen } from "../lesson-list/LessonAllScreen";
import { CourseOfflineScreen } from "../offline/CourseOfflineScreen";
import { LessonOfflineScreen } from "../offline/LessonOfflineScreen";
import { StartUpDelegate } from "../start/StartUpDelegate";
import { CourseAllScreenDelegate, ObservableCourseAllScreen } from "./CourseAllScreenDelegate";

import { CourseListHeader } from "./CourseListHeader";
import { CourseRow } from "./CourseRow";

const COLUMN_GAP = 32;
const WIDE_ROW = 440;

/** The catalogue, with the open course over it. */
export const CourseAllScreenContainer = defineScreen({
  name: ScreenName.COURSE_ALL_SCREEN,
  kind: "tab",
  topBarID: "COURSE_ALL_SCREEN_TOP_BAR",
  model: () => new ObservableCourseAllScreen(),
  delegate: (screen) => new CourseAllScreenDelegate(screen, new StartUpDelegate(screen)),
  topBar: (screen) => createLearnerTopBar(screen),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { courseStore, networkStore } = rootStore;
    const { newCourseList, lessonAllScreenObservable, screenLayout } = observableScreen;
    const isOffline = networkStore.isConnected === false;
    const isCourseOpen = Boolean(lessonAllScreenObservable.courseDetail);
    const page = access.useFocusKeeper(isCourseOpen);
    const hasColumns = isWide(screenLayout.width);
    const margin = getListMargin(screenLayout.width);
    const columns = hasColumns ? 2 : 1;
    const columnWidth = (screenLayout.width - 2 * margin - COLUMN_GAP) / 2;
    const onTranslate = get("showDic") ? screenDelegate.navigateToTranslateScreen : undefined;
    const course = {
      observableScreen: lessonAllScreenObservable,
      screenDelegate: screenDelegate.lessonAllScreenDelegate,
      courseStore,
      margin,
    };
    return (
      <Screen testID="COURSE_ALL_SCREEN" observableScreen={observableScreen}>
        <View ref={page} style={styles.page}>
          {isCourseOpen ? (
            isOffline ? (
              <LessonOfflineScreen {...course} isOffline onTranslate={onTranslate} />
            ) : (
              <LessonAllScreen {...course} onSearch={onTranslate} />
            )
          ) : isOffline ? (
            <CourseOfflineScreen
              newCourseList={newCourseList}
              screenDelegate={screenDelegate.downloaded}
              margin={margin}
              isOffline
              onTranslate={onTranslate}
            />
          ) : (
            <PagedListView
              testID="COURSE_LIST"
              list={newCourseList}
              numColumns={columns}
              columnWrapperStyle={hasColumns ? styles.columns : undefined}
              contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
              header={
                <CourseListHeader
                  observableScreen={observableScreen}
                  screenDelegate={screenDelegate}
                  courseStore={courseStore}
                  margin={margin}
                />
              }
              renderItem={({ item }) => (
                // The last row may hold a single course.
                <View style={hasColumns ? { width: columnWidth } : undefined}>
                  <CourseRow
                    course={item}
                    isWide={columnWidth >= WIDE_ROW}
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
          )}
        </View>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1, paddingTop: 8, paddingBottom: 32 },
  columns: { gap: COLUMN_GAP },
});
