/*
 * Wires the screen of earlier texts together from its model, delegate, top bar and rows. The
 * passed history goes into the model as a copy; rows and buttons call the delegate, which answers
 * through the passed callbacks and then closes the screen. The bare import of the params file is
 * there for its typing of the passed props.
 */
import { FlatList, StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { libraryListStrings } from "../libraryListStrings";
import { ClipboardHistoryItem } from "./ClipboardHistoryItem";
import "./ClipboardHistoryParams";
import { ClipboardHistoryScreenDelegate } from "./ClipboardHistoryScreenDelegate";
import { ObservableClipboardHistoryScreen } from "./ObservableClipboardHistoryScreen";

/** The texts that the learner read lately; the chosen one goes back to the reader. */
export const ClipboardHistoryScreenContainer = defineScreen({
  name: ScreenName.CLIP_BOARD_HISTORY_SCREEN,
  topBarID: "CLIP_BOARD_HISTORY_TOP_BAR",
  model: ({ passedProps }) => new ObservableClipboardHistoryScreen(passedProps.clipBoardTextHistory),
  // The delegate needs all three: the model for the list, the navigator to close the screen, and
  // the passed props to read a text and give the answer.
  delegate: ({ observableScreen, navigatorDelegate, passedProps }) =>
    new ClipboardHistoryScreenDelegate(observableScreen, navigatorDelegate, passedProps),
  topBar: ({ screenDelegate }) =>
    new ObservableTitleTopBar({
      title: strings.ClipboardHistory,
      left: createBackButton(screenDelegate.back),
      right: new ObservableTopBarButton({
        testID: "EMPTY_BTN",
        text: strings.empty,
        onPress: screenDelegate.empty,
      }),
    }),
  // Shares the delegate's back with the top bar button; closing in another way would lose the news
  // that the list was emptied.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { screenLayout, clipBoardTextHistory } = observableScreen;
    // A new plain array at each render lets the list notice a clearing, which leaves the
    // observable array the same object. The delegate's method can be passed on bare, since it is
    // an arrow function and keeps its this.
    return (
      <Screen testID={ScreenName.CLIP_BOARD_HISTORY_SCREEN} observableScreen={observableScreen}>
        <FlatList
          data={clipBoardTextHistory.slice()}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
          renderItem={({ item, index }) => (
            <ClipboardHistoryItem item={item} index={index} selectItem={screenDelegate.selectClipBoardItem} />
          )}
          ListEmptyComponent={<StateView kind="empty" text={libraryListStrings.noEarlierTexts} />}
        />
      </Screen>
    );
  },
});

const styles = StyleSheet.create({ content: { flexGrow: 1, paddingBottom: 32 } });
