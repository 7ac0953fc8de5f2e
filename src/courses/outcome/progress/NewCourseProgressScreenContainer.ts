import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { outcomeStrings } from "../outcomeStrings";
import { NewCourseProgressScreen } from "./NewCourseProgressScreen";
import { NewCourseProgressScreenDelegate } from "./NewCourseProgressScreenDelegate";
import { ObservableNewCourseProgressScreen } from "./ObservableNewCourseProgressScreen";

export const NewCourseProgressScreenContainer = defineScreen({
  name: ScreenName.NEW_COURSE_PROGRESS_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.NEW_COURSE_PROGRESS_SCREEN, {
    light: { layout: { componentBackgroundColor: getPalette(Theme.LIGHT).page } },
  }),
  model: ({ componentId }) => new ObservableNewCourseProgressScreen(componentId),
  delegate: ({ props, passedProps, eventBus, observableScreen, navigatorDelegate }) =>
    new NewCourseProgressScreenDelegate(
      eventBus,
      observableScreen,
      navigatorDelegate,
      props.rootStore.courseStore,
      passedProps.navigateCourseDetailNew,
    ),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar(outcomeStrings.yourCourses, createBackButton(screenDelegate.back)),
  view: NewCourseProgressScreen,
  onMount: ({ screenDelegate }) => screenDelegate.init(),
});
