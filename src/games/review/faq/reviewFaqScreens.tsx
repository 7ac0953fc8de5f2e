import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { FAQList, type FAQSection } from "@/ui-framework/controls/FAQList";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** Makes the container of a screen that answers what learners ask about a kind of review. */
const defineReviewFaq = <Name extends ScreenName>(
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

/** What learners ask about cards, whether they turn them or listen to them. */
const getCardSections = (): FAQSection[] => [
  { title: strings.Spaced_Repetition_title_1, content: strings.Spaced_Repetition_desc_1 },
  { title: strings.Spaced_Repetition_title_2, content: strings.Spaced_Repetition_desc_2 },
  { title: strings.Spaced_Repetition_title_3, content: strings.Spaced_Repetition_desc_3 },
  { title: strings.Spaced_Repetition_title_4, content: strings.Spaced_Repetition_desc_4 },
];

export const SpacedRepetitionFAQScreenContainer = defineReviewFaq(
  ScreenName.SPACED_REPETITION_FAQ_SCREEN,
  getCardSections,
);

export const FlashcardListeningFAQScreenContainer = defineReviewFaq(
  ScreenName.FLASHCARD_LISTENING_FAQ_SCREEN,
  getCardSections,
);

export const WritingFAQScreenContainer = defineReviewFaq(ScreenName.WRITING_FAQ_SCREEN, () => [
  { title: strings.Writing_FAQ_title_1, content: strings.Writing_FAQ_desc_1 },
  { title: strings.Writing_FAQ_title_2, content: strings.Writing_FAQ_desc_2 },
]);
