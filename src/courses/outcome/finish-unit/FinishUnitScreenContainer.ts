import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { CourseGameProgressDelegate } from "../../progress/CourseGameProgressDelegate";
import { FinishUnitScreen } from "./FinishUnitScreen";
import { FinishUnitScreenDelegate } from "./FinishUnitScreenDelegate";

const page = config.styles.light.secondaryBackgroundColor;

export const FinishUnitScreenContainer = defineScreen({
  name: ScreenName.FINISH_UNIT_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.FINISH_UNIT_SCREEN, {
    light: { topBar: { background: { color: page } }, layout: { componentBackgroundColor: page } },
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
