/*
 * Defines the screen that lists online dictionaries in titled groups. The rows come straight from
 * `onlineDicts`, and a touch on one passes its entry to the delegate, which builds the address and
 * opens it. The view itself never handles the word that is looked up.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SectionGroup } from "@/ui-framework/controls/SectionGroup";
import { SectionRow } from "@/ui-framework/controls/SectionRow";
import { PageScrollView } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { onlineDicts } from "./onlineDicts";
import { WebDictionaryScreenDelegate } from "./WebDictionaryScreenDelegate";

/**
 * Declaration merging adds this screen's parameters to the shared interface under its name. `text`
 * may be missing: the delegate then takes an empty string.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.WEB_DICTIONARY_SCREEN]: { text?: string };
  }
}

/** Where else a word can be looked up. */
export const WebDictionaryScreenContainer = defineScreen({
  name: ScreenName.WEB_DICTIONARY_SCREEN,
  topBarID: "THEME_TOP_BAR",
  // A function, so that the string is read when the title is asked for and not when this module
  // loads.
  title: () => strings.WebDictionary,
  delegate: (screen) => new WebDictionaryScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate }) => {
    // This is a hook, so `view` has to run as part of a component's render.
    const { page } = usePalette();
    // Titles are the keys on both levels: no two groups may share one, nor two dictionaries within
    // a group.
    return (
      <Screen
        testID="WEB_DICTIONARY_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PageScrollView contentContainerStyle={styles.list}>
          {onlineDicts.map(({ getTitle, data }) => (
            <SectionGroup key={getTitle()} header={getTitle()}>
              {data.map((dictionary) => (
                <SectionRow
                  key={dictionary.title}
                  leftText={dictionary.title}
                  showArrow
                  onPress={() => screenDelegate.goToWebView(dictionary)}
                />
              ))}
            </SectionGroup>
          ))}
        </PageScrollView>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({
  list: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", paddingVertical: 16 },
});
