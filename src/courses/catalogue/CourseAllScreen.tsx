/*
 * Registers the catalogue as a tab and draws one of four pages, chosen by whether a course is open
 * and whether the network is gone. The delegate is built on the model and changes it, while the
 * view reads it: setting or clearing courseDetail in the lesson model swaps the catalogue and the
 * course. The mount, appear and back hooks pass straight on to the delegate.
 */
import { StyleSheet, View } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { getListMargin } from "@/core/theme/measures";
import { access } from "@/platform/access";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { LessonAllScreen } from "../lesson-list/LessonAllScreen";
import { CourseOfflineScreen } from "../offline/CourseOfflineScreen";
import { LessonOfflineScreen } from "../offline/LessonOfflineScreen";
import { StartUpDelegate } from "../start/StartUpDelegate";
import { CourseAllScreenDelegate, ObservableCourseAllScreen } from "./CourseAllScreenDelegate";
import { CourseCatalogue } from "./CourseCatalogue";

/** The catalogue, with the open course over it. */
export const CourseAllScreenContainer = defineScreen({
  name: ScreenName.COURSE_ALL_SCREEN,
  kind: "tab",
  topBarID: "COURSE_ALL_SCREEN_TOP_BAR",
  model: () => new ObservableCourseAllScreen(),
  // Both delegates work on one screen; start and stop of the outer one also run and end the
  // start-up one.
  delegate: (screen) => new CourseAllScreenDelegate(screen, new StartUpDelegate(screen)),
  topBar: (screen) => createLearnerTopBar(screen),
  // Subscribes to events and loads the first lists, so a second call would subscribe twice.
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onAppear: ({ screenDelegate }) => screenDelegate.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.onDisappear(),
  // True when an open course was closed by it, false when there was none and nothing was done.
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { courseStore, networkStore } = rootStore;
    const { newCourseList, lessonAllScreenObservable, screenLayout } = observableScreen;
    // Only false counts as offline. A state that is not yet known is treated as online, as in the
    // delegate.
    const isOffline = networkStore.isConnected === false;
    const isCourseOpen = Boolean(lessonAllScreenObservable.courseDetail);
    const page = access.useFocusKeeper(isCourseOpen);
    const margin = getListMargin(screenLayout.width);
    // Undefined while the setting is off, so the pages get no translate action.
    const onTranslate = get("showDic") ? screenDelegate.navigateToTranslateScreen : undefined;
    const offline = { isOffline, onTranslate, onCheckConnection: screenDelegate.downloaded.checkConnection };
    const course = {
      observableScreen: lessonAllScreenObservable,
      screenDelegate: screenDelegate.lessonAllScreenDelegate,
      courseStore,
      margin,
    };
    // TouchRest is keyed by isCourseOpen: when the key goes from "false" to "true", React mounts
    // it afresh instead of keeping the old one.
    return (
      <Screen testID="COURSE_ALL_SCREEN" observableScreen={observableScreen}>
        <View ref={page} style={styles.page}>
          {isCourseOpen ? (
            isOffline ? (
              <LessonOfflineScreen {...course} {...offline} />
            ) : (
              <LessonAllScreen {...course} onTranslate={onTranslate} />
            )
          ) : isOffline ? (
            <CourseOfflineScreen
              {...offline}
              newCourseList={newCourseList}
              screenDelegate={screenDelegate.downloaded}
              margin={margin}
            />
          ) : (
            <CourseCatalogue {...{ observableScreen, screenDelegate, courseStore, margin }} />
          )}
          <TouchRest key={String(isCourseOpen)} />
        </View>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  page: { flex: 1 },
});
