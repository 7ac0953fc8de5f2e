/*
 * Shows the downloaded courses and, in the same screen, the lessons of the one that is open. Which
 * of the two is drawn depends on `courseDetail` in the lesson state: while it is unset, the list
 * shows. The course delegate gets the lesson delegate, so choosing a row can fill that state
 * without any navigation. Going back therefore has to close the open course first, before the
 * screen itself may be left.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { openTab } from "@/ui-framework/root/openTab";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { ObservableNewCourseListState } from "../catalogue/NewCourseDelegate";
import { LessonAllScreenDelegate } from "../lesson-list/LessonAllScreenDelegate";
import { ObservableLessonAllScreen } from "../lesson-list/ObservableLessonAllScreen";
import { CourseOfflineScreen } from "./CourseOfflineScreen";
import { DownloadedCoursesDelegate } from "./DownloadedCoursesDelegate";
import { LessonOfflineScreen } from "./LessonOfflineScreen";

/**
 * Keeps both states side by side, so the list is still there when an open course is closed.
 */
class ObservableDownloadedCourseScreen extends ObservableScreen {
  readonly newCourseList = new ObservableNewCourseListState();
  /** The open course lies over the list. */
  readonly lessonAllScreenObservable = new ObservableLessonAllScreen();
}

/** What is on the device, to be learned from or cleared away, with and without the network. */
export const DownloadedCourseContainer = defineScreen({
  name: ScreenName.DOWNLOADED_COURSE_CONTAINER,
  model: () => new ObservableDownloadedCourseScreen(),
  delegate: (screen) => {
    const { newCourseList, lessonAllScreenObservable } = screen.observableScreen;
    // Made first because the course delegate takes it as an argument. It is returned as well,
    // since the lesson view and the back handling call it directly.
    const lessons = new LessonAllScreenDelegate(screen, lessonAllScreenObservable);
    return { courses: new DownloadedCoursesDelegate(screen, newCourseList, lessons), lessons };
  },
  // `start` comes before the first loading, and neither call is awaited.
  onMount: ({ screenDelegate: { courses } }) => {
    courses.start();
    courses.loadOfflineCourse();
  },
  onBack: ({ observableScreen, screenDelegate: { lessons } }) => {
    // Taken before `backMain` runs, so the answer tells whether a course was open when the learner
    // went back, whatever `backMain` changes in the state. True means that the step back was used
    // up here by closing the course; false leaves it to the screen.
    const isCourseOpen = observableScreen.lessonAllScreenObservable.courseDetail !== undefined;
    if (isCourseOpen) lessons.backMain();
    return isCourseOpen;
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    const { page } = usePalette();
    const { courseStore, networkStore } = rootStore;
    const { screenLayout, newCourseList, lessonAllScreenObservable } = observableScreen;
    const margin = getPageMargin(screenLayout.width);
    // Picks the view and, as text, is also the key of `TouchRest`. The key changes between "true"
    // and "false" at each switch, so React mounts a new one instead of keeping the old.
    const isCourseOpen = Boolean(lessonAllScreenObservable.courseDetail);
    // Both views get these same props. `isOffline` compares with false on purpose: a connection
    // state that is not known yet does not count as offline, so the note does not flash up before
    // the first answer.
    const shared = {
      margin,
      isOffline: networkStore.isConnected === false,
      onCheckConnection: screenDelegate.courses.checkConnection,
      // Leads to the tab with all courses, where there is something to download.
      onChooseLesson: () => openTab(ScreenName.COURSE_ALL_SCREEN),
    };
    return (
      <Screen
        testID="DOWNLOADED_COURSE_CONTAINER"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        {isCourseOpen ? (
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
        <TouchRest key={String(isCourseOpen)} />
      </Screen>
    );
  },
});
