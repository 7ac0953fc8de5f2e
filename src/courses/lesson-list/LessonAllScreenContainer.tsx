import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { modalStyles } from "@/ui-framework/styles/modalStyles";
import { PrimaryScreenStyle } from "@/ui-framework/styles/PrimaryScreenStyle";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createLearnerTopBar } from "@/wordbook/library/createLearnerTopBar";
import { CourseAllScreenIds } from "../catalogue/CourseAllScreenIds";
import { createLessonDownloadDelegate } from "../downloads/createLessonDownloadDelegate";
import { createLessonAllScreenDelegate } from "./createLessonAllScreenDelegate";
import { LessonAllScreen } from "./LessonAllScreen";
import { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.LESSON_ALL_SCREEN]: {
      /** The course's. */
      id: string | number;
      /** Shows what is not published yet. */
      preview?: boolean;
    };
  }
}

/** A course on a screen of its own, for those who come from elsewhere than the course tab. */
export const LessonAllScreenContainer = defineScreen({
  name: ScreenName.LESSON_ALL_SCREEN,
  styles: createScreenStyles(PrimaryScreenStyle, ScreenName.LESSON_ALL_SCREEN, {
    light: { topBar: { background: { color: config.styles.light.secondaryBackgroundColor } } },
  }),
  model: ({ componentId }) => new ObservableLessonAllScreen(componentId, ScreenName.LESSON_ALL_SCREEN),
  delegate: ({ props, eventBus, observer, screenFactory, navigatorDelegate, observableScreen }) => {
    const dialogDelegate = screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
    return createLessonAllScreenDelegate(observableScreen, props.rootStore, {
      eventBus,
      observer,
      navigatorDelegate,
      dialogDelegate,
      downloads: createLessonDownloadDelegate(props, dialogDelegate),
    });
  },
  topBar: (screen) => createLearnerTopBar("Course", screen),
  onMount: ({ passedProps, observer, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { id, preview } = passedProps;
    observer.reaction(
      () => observableScreen.courseDetail,
      (course) => {
        if (!course) navigatorDelegate.dismissScreen();
      },
    );
    screenDelegate.counters.autoCheckCert();
    screenDelegate.loadCourseDetail(id, undefined, preview ? "preview" : "live");
  },
  onDisappear: ({ screenDelegate }) => screenDelegate.counters.stopTimeOutShowReview(),
  view: ({ props, passedProps, themeStore, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { theme } = themeStore;
    const { id, preview } = passedProps;
    const retry = () => screenDelegate.loadCourseDetail(id, undefined, preview ? "preview" : "live");
    return (
      <Screen testID={CourseAllScreenIds.SCREEN} observableScreen={observableScreen}>
        {observableScreen.courseDetail ? (
          <LessonAllScreen
            theme={theme}
            observableScreen={observableScreen}
            screenDelegate={screenDelegate}
            courseStore={props.rootStore.courseStore}
            margin={observableScreen.screenLayout.width >= 768 ? 32 : 16}
            onSearch={
              get("showDic")
                ? () =>
                    navigatorDelegate.showLightBox(
                      ScreenName.TRANSLATE_SCREEN,
                      {},
                      modalStyles.getLightBoxScreenStyles(),
                    )
                : undefined
            }
          />
        ) : (
          <StateView theme={theme} state={observableScreen.fetchState} onAction={retry} />
        )}
      </Screen>
    );
  },
});
