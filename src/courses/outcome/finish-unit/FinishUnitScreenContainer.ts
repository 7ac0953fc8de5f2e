import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { CourseGameProgressDelegate } from "../../progress/CourseGameProgressDelegate";
import { FinishUnitScreen } from "./FinishUnitScreen";
import { FinishUnitScreenDelegate } from "./FinishUnitScreenDelegate";

export const FinishUnitScreenContainer = defineScreen({
  name: ScreenName.FINISH_UNIT_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.FINISH_UNIT_SCREEN, {
    matchesPage: true,
  }),
  delegate: ({ props, eventBus, navigatorDelegate }) =>
    new FinishUnitScreenDelegate(
      eventBus,
      navigatorDelegate,
      props.rootStore,
      new CourseGameProgressDelegate(eventBus),
    ),
  title: () => "",
  view: FinishUnitScreen,
});
