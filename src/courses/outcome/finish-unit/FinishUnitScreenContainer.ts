import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { CourseGameProgressDelegate } from "../../progress/CourseGameProgressDelegate";
import { FinishUnitScreen } from "./FinishUnitScreen";
import { FinishUnitScreenDelegate } from "./FinishUnitScreenDelegate";
import { ObservableFinishUnitScreen } from "./ObservableFinishUnitScreen";

export const FinishUnitScreenContainer = defineScreen({
  name: ScreenName.FINISH_UNIT_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.FINISH_UNIT_SCREEN, {
    matchesPage: true,
  }),
  model: ({ componentId, props }) =>
    new ObservableFinishUnitScreen(componentId, props.rootStore.courseStore.unitCourse),
  delegate: ({ props, eventBus, observableScreen, navigatorDelegate }) =>
    new FinishUnitScreenDelegate(
      eventBus,
      observableScreen,
      navigatorDelegate,
      props.rootStore,
      new CourseGameProgressDelegate(eventBus),
    ),
  title: () => "",
  view: FinishUnitScreen,
});
