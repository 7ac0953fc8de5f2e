import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { NewCourseDelegate } from "../catalogue/NewCourseDelegate";
import { LessonAllScreenFactory } from "../lesson-list/LessonAllScreenFactory";
import { CourseOfflineScreen } from "./CourseOfflineScreen";
import { DownloadedCoursesDelegate } from "./DownloadedCoursesDelegate";
import { LessonOfflineScreen } from "./LessonOfflineScreen";
import { ObservableDownloadedCourseScreen } from "./ObservableDownloadedCourseScreen";

/** What is on the device, to be learned from or cleared away, with and without the network. */
export const DownloadedCourseContainer = defineScreen({
  name: ScreenName.DOWNLOADED_COURSE_CONTAINER,
  kind: "page",
  model: () => new ObservableDownloadedCourseScreen(),
  factory: LessonAllScreenFactory,
  delegate: ({ eventBus, screenFactory, observableScreen, rootStore }) => {
    const { newCourseList, lessonAllScreenObservable } = observableScreen;
    const lessons = screenFactory.createScreenDelegate(lessonAllScreenObservable);
    const newCourseDelegate = new NewCourseDelegate(eventBus, newCourseList);
    const courses = new DownloadedCoursesDelegate(eventBus, rootStore, newCourseDelegate, lessons);
    return { courses, lessons };
  },
  onMount: ({ screenDelegate: { courses } }) => {
    courses.start();
    courses.loadOfflineCourse();
  },
  onBack: ({ observableScreen, screenDelegate: { lessons } }) => {
    const isCourseOpen = observableScreen.lessonAllScreenObservable.courseDetail !== undefined;
    if (isCourseOpen) lessons.backMain();
    return isCourseOpen;
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    const { page } = usePalette();
    const { courseStore, networkStore } = rootStore;
    const { screenLayout, newCourseList, lessonAllScreenObservable } = observableScreen;
    const margin = getPageMargin(screenLayout.width);
    const shared = { margin, isOffline: networkStore.isConnected === false };
    return (
      <Screen
        testID="DOWNLOADED_COURSE_CONTAINER"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        {lessonAllScreenObservable.courseDetail ? (
          <LessonOfflineScreen
            {...shared}
            observableScreen={lessonAllScreenObservable}
            screenDelegate={screenDelegate.lessons}
            courseStore={courseStore}
          />
        ) : (
          <>
            <ScreenBar
              title={strings.Offline_lesson}
              left={<BackButton onPress={() => navigatorDelegate.dismissScreen()} />}
            />
            <CourseOfflineScreen
              {...shared}
              newCourseList={newCourseList}
              screenDelegate={screenDelegate.courses}
            />
          </>
        )}
      </Screen>
    );
  },
});
