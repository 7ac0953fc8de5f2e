/*
 * Defines a list screen that receives a beginning, loads the words for it on mount and draws them
 * as cards. The model holds the paged list, the delegate fills and changes it, and the view reads
 * from the model. Pressing a card asks the delegate to delete that word.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { PagedListView } from "@/ui-framework/lists/PagedListView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { ExampleListScreenDelegate, ObservableExampleListScreen } from "./ExampleListScreenDelegate";
import { exampleStrings } from "./exampleStrings";

/**
 * Merges this screen's props into the shared interface, so the compiler knows which props belong
 * to the name. It leaves nothing behind at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.EXAMPLE_LIST_SCREEN]: { beginning: string };
  }
}

/** A screen with a parameter, which shows what a server answers. */
export const ExampleListScreenContainer = defineScreen({
  name: ScreenName.EXAMPLE_LIST_SCREEN,
  // The title is the parameter itself: opened with "sun", the screen is titled "sun".
  title: ({ passedProps }) => passedProps.beginning,
  model: () => new ObservableExampleListScreen(),
  delegate: (screen) => new ExampleListScreenDelegate(screen),
  // Loading starts here and not in the view, which may render many times.
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  view: ({ observableScreen, screenDelegate }) => {
    const { page, text, secondaryText } = usePalette();
    // The side margin is worked out from the screen's current width, so it is computed in the view
    // while the style below holds just the fixed parts.
    const { words, screenLayout } = observableScreen;
    return (
      <Screen
        testID="EXAMPLE_LIST_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        <PagedListView
          list={words}
          contentContainerStyle={[styles.list, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
          footer={<DefaultText style={{ color: secondaryText }}>{exampleStrings.hint}</DefaultText>}
          empty={<StateView kind="empty" text={exampleStrings.noWords} />}
          renderItem={({ item }) => (
            <Card onPress={() => screenDelegate.askToDelete(item)}>
              <DefaultText kind="name" style={{ color: text }}>
                {item}
              </DefaultText>
            </Card>
          )}
        />
      </Screen>
    );
  },
});

const styles = StyleSheet.create({ list: { gap: 8, paddingVertical: 16 } });
