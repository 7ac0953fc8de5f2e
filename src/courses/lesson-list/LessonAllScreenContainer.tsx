/*
 * Puts one course on a screen that can be pushed from anywhere with just the course's id. Mounting
 * sets the preview flag and starts the load; the delegate fills the model, and the view follows it
 * from a state display to the lesson list. Once the course is cleared from the model, the screen
 * closes itself.
 */
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { getListMargin } from "@/core/theme/measures";
import { createLearnerTopBar } from "@/state/learning-info/createLearnerTopBar";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { openDictionary } from "@/ui-framework/containers/openDictionary";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { LessonAllScreen } from "./LessonAllScreen";
import { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LESSON_ALL_SCREEN]: {
      /** The course's. */
      id: string | number;
      /** Shows what is not published yet. */
      preview?: boolean;
      /** The path waits for the learner's progress. */
      mustLoadProgress?: boolean;
    };
  }
}

/** A course on a screen of its own, for those who come from elsewhere than the course tab. */
export const LessonAllScreenContainer = defineScreen({
  name: ScreenName.LESSON_ALL_SCREEN,
  kind: "tab",
  model: () => new ObservableLessonAllScreen(),
  delegate: (screen) => new LessonAllScreenDelegate(screen, screen.observableScreen),
  topBar: (screen) => createLearnerTopBar(screen),
  onMount: ({ passedProps, observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    // Progress is not waited for unless the caller asks, whereas loadCourseDetail by itself would
    // wait.
    const { id, preview = false, mustLoadProgress = false } = passedProps;
    // The model has no course yet at mount, so this must run on changes only. It fires with
    // nothing when backMain clears the course.
    observer.reaction(
      () => observableScreen.courseDetail,
      (course) => {
        if (!course) navigatorDelegate.dismissScreen();
      },
    );
    screenDelegate.counters.autoCheckCert();
    // Has to precede the load, which reads the flag to ask for the "preview" or the "live" course.
    screenDelegate.togglePreview(preview);
    screenDelegate.loadCourseDetail(id, { mustLoadProgress });
  },
  // On first appearance the delegate's part returns early, as the course is still loading; later
  // it refreshes the position or reloads.
  onAppear: ({ screenDelegate }) => {
    screenDelegate.counters.onAppear();
    screenDelegate.onAppear();
  },
  onDisappear: ({ screenDelegate }) => screenDelegate.counters.onDisappear(),
  view: ({ passedProps, observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    // Passes no options, so a retry waits for progress. The preview flag stays as mounting set it.
    const retry = () => screenDelegate.loadCourseDetail(passedProps.id);
    return (
      <Screen testID="COURSE_ALL_SCREEN" observableScreen={observableScreen}>
        {observableScreen.courseDetail ? (
          <LessonAllScreen
            observableScreen={observableScreen}
            screenDelegate={screenDelegate}
            courseStore={rootStore.courseStore}
            margin={getListMargin(observableScreen.screenLayout.width)}
            onTranslate={get("showDic") ? () => openDictionary(navigatorDelegate) : undefined}
          />
        ) : (
          <StateView state={observableScreen.fetchState} onAction={retry} />
        )}
      </Screen>
    );
  },
});
