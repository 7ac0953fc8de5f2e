import type { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { FAQList, type FAQSection } from "@/ui-framework/controls/FAQList";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** Makes the container of a screen that answers what learners ask about a kind of review. */
export const defineReviewFaq = <Name extends ScreenName>(
  name: Name,
  /** Asked while drawing, so that the texts follow the display language. */
  getSections: () => readonly FAQSection[],
) =>
  defineScreen({
    name,
    topBarID: name.replace("_SCREEN", "_TOP_BAR"),
    title: () => "FAQ",
    view: ({ observableScreen }) => {
      const { page } = usePalette();
      return (
        <Screen
          testID={name}
          observableScreen={observableScreen}
          useSafeAreaView
          style={{ backgroundColor: page }}
        >
          <FAQList screenLayout={observableScreen.screenLayout} sections={getSections()} />
        </Screen>
      );
    },
  });
