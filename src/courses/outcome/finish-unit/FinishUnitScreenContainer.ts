/*
 * Defines the page that follows a finished unit: its model, its delegate and its view, under the
 * name by which it is opened.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { CourseGameProgressDelegate } from "../../progress/CourseGameProgressDelegate";
import { FinishUnitScreen } from "./FinishUnitScreen";
import { FinishUnitScreenDelegate } from "./FinishUnitScreenDelegate";
import { ObservableFinishUnitScreen } from "./ObservableFinishUnitScreen";

export const FinishUnitScreenContainer = defineScreen({
  name: ScreenName.FINISH_UNIT_SCREEN,
  kind: "page",
  // The store's current unit is read once, when the model is made. It may be undefined, which the
  // model accepts.
  model: ({ rootStore }) => new ObservableFinishUnitScreen(rootStore.courseStore.unitCourse),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, rootStore }) =>
    new FinishUnitScreenDelegate(
      eventBus,
      observableScreen,
      navigatorDelegate,
      rootStore,
      new CourseGameProgressDelegate(eventBus),
    ),
  title: () => "",
  view: FinishUnitScreen,
});
