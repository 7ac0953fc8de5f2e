/*
 * Makes the two screens that answer questions about searching and adding words. They share one
 * layout and differ in screen name and source of texts: the library page reads the app's strings,
 * the discover page the English ones. The texts become sections only while the view draws.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { en } from "@/core/strings/texts/en";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { FAQList } from "@/ui-framework/controls/FAQList";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/**
 * Names just the texts the sections need, so that strings and en both fit, and a key missing from
 * either fails at compile time.
 */
type Texts = Pick<
  typeof strings,
  | "Search_dictionary_entries"
  | "Search_dictionary_entries_desc"
  | "Search_categories"
  | "Search_categories_desc"
  | "Built_in_translator"
  | "Built_in_translator_desc"
  | "Duplicate_prevention"
  | "Duplicate_prevention_desc"
>;

/**
 * Pairs each question with its answer; the order here is the order on the page.
 */
const getSections = (texts: Texts) => [
  { title: texts.Search_dictionary_entries, content: texts.Search_dictionary_entries_desc },
  { title: texts.Search_categories, content: texts.Search_categories_desc },
  { title: texts.Built_in_translator, content: texts.Built_in_translator_desc },
  { title: texts.Duplicate_prevention, content: texts.Duplicate_prevention_desc },
];

/** Makes the container of a screen that answers what learners ask about searching and adding words. */
const defineFaqScreen = <Name extends ScreenName>(name: Name, texts: Texts) =>
  defineScreen({
    name,
    topBarID: "MORE_TOP_BAR",
    // Taken from strings for both pages, so the title does not depend on the texts passed in.
    title: () => strings.searchTips,
    view: ({ observableScreen }) => {
      const { page } = usePalette();
      return (
        <Screen testID={name} observableScreen={observableScreen} style={{ backgroundColor: page }}>
          <FAQList screenLayout={observableScreen.screenLayout} sections={getSections(texts)} />
        </Screen>
      );
    },
  });

export const LibraryFAQScreenContainer = defineFaqScreen(ScreenName.LIBRARY_FAQ_SCREEN, strings);

/** In English whatever the language of the app: it is about finding English words. */
export const DiscoverFAQScreenContainer = defineFaqScreen(ScreenName.DISCOVER_FAQ_SCREEN, en);
