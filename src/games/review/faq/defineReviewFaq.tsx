import type { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { FAQList, type FAQSection } from "@/ui-framework/controls/FAQList";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { LessonScreenStyle } from "@/ui-framework/styles/LessonScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";

/** Makes the container of a screen that answers what learners ask about a kind of review. */
export const defineReviewFaq = <Name extends ScreenName>(
  name: Name,
  /** Asked while drawing, so that the texts follow the display language. */
  getSections: () => readonly FAQSection[],
) =>
  defineScreen({
    name,
    styles: createScreenStyles(LessonScreenStyle, name, { testID: name.replace("_SCREEN", "_TOP_BAR") }),
    topBar: ({ navigatorDelegate }) =>
      new ObservableTitleTopBar(
        "FAQ",
        createBackButton(() => navigatorDelegate.dismissScreen()),
      ),
    view: ({ themeStore: { theme }, observableScreen }) => (
      <Screen
        testID={name}
        observableScreen={observableScreen}
        useSafeAreaView
        style={{ backgroundColor: getPalette(theme).page }}
      >
        <FAQList theme={theme} screenLayout={observableScreen.screenLayout} sections={getSections()} />
      </Screen>
    ),
  });
