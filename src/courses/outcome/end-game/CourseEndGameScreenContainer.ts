/*
 * Registers the lesson result screen and assembles what its delegate works with: the model,
 * navigation, dialogs, the rating service and the words of the selected lesson.
 * `CourseEndGameScreen` draws it, and mounting starts the words.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createLessonWordsDelegate } from "../../lesson/createLessonWordsDelegate";
import { GgSheetApiDelegate } from "../../rating/GgSheetApiDelegate";
import { CourseEndGameScreen } from "./CourseEndGameScreen";
import { CourseEndGameScreenDelegate } from "./CourseEndGameScreenDelegate";
import { ObservableCourseEndGameScreen } from "./ObservableCourseEndGameScreen";

export const CourseEndGameScreenContainer = defineScreen({
  name: ScreenName.COURSE_END_GAME_SCREEN,
  theme: Theme.DARK,
  kind: "night",
  model: () => new ObservableCourseEndGameScreen(),
  // The rating service shares the screen's dialog delegate, and the words delegate writes into the
  // model's own `words`. The lesson is read once, when this runs, with an empty object if none is
  // selected.
  delegate: (screen) => {
    const { props, screenFactory, navigatorDelegate, observableScreen, eventBus } = screen;
    const { rootStore } = props;
    const dialogDelegate = screenFactory.createDialogDelegate();
    return new CourseEndGameScreenDelegate(
      observableScreen,
      navigatorDelegate,
      dialogDelegate,
      rootStore,
      new GgSheetApiDelegate(eventBus, dialogDelegate),
      createLessonWordsDelegate(screen, observableScreen.words, {
        lesson: rootStore.courseStore.lessonCourse ?? {},
      }),
    );
  },
  view: CourseEndGameScreen,
  onMount: ({ screenDelegate }) => screenDelegate.words.start(),
});
