/*
 * Builds the screen on which the learner picks one of the earlier texts or empties the list. The
 * model takes a copy of the passed history, the view draws that copy, and the delegate acts on it.
 * A pressed row sends its index to the delegate, which reads the whole text and hands it to
 * whoever opened the screen. The button on the right only clears the copy; the opener hears of it
 * on the way back.
 */
import { StyleSheet } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatDateTime } from "@/core/strings/formatDate";
import { strings } from "@/core/strings/strings";
import { getPageMargin } from "@/core/theme/measures";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { libraryListStrings } from "../libraryListStrings";
import {
  type ClipboardHistoryParams,
  ClipboardHistoryScreenDelegate,
  ObservableClipboardHistoryScreen,
} from "./ClipboardHistoryScreenDelegate";

/**
 * Declaration merging adds this screen to the shared ScreenParams, which ties its name to the type
 * of its params.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CLIP_BOARD_HISTORY_SCREEN]: ClipboardHistoryParams;
  }
}

/** More than two lines can hold. */
const SHOWN = 300;

/** The texts that the learner read lately; the chosen one goes back to the reader. */
export const ClipboardHistoryScreenContainer = defineScreen({
  name: ScreenName.CLIP_BOARD_HISTORY_SCREEN,
  topBarID: "CLIP_BOARD_HISTORY_TOP_BAR",
  // The model copies the array, so emptying the list here leaves the opener's array as it was.
  model: ({ passedProps }) => new ObservableClipboardHistoryScreen(passedProps.clipBoardTextHistory),
  delegate: (screen) => new ClipboardHistoryScreenDelegate(screen),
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
  // Takes the same way out as the button in the top bar, so an emptied list is reported from here
  // too.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    const { screenLayout, clipBoardTextHistory } = observableScreen;
    const { text, note, hairline, quiet } = usePalette();
    // The slice makes a plain new array at each render. The observable array stays the same object
    // when it is cleared, so a list that compares its data by reference would see no change. The
    // index will do as key, because the delegate changes the list only by clearing it as a whole.
    return (
      <Screen testID={ScreenName.CLIP_BOARD_HISTORY_SCREEN} observableScreen={observableScreen}>
        <PageFlatList
          data={clipBoardTextHistory.slice()}
          keyExtractor={(_, index) => String(index)}
          contentContainerStyle={[styles.content, { paddingHorizontal: getPageMargin(screenLayout.width) }]}
          renderItem={({ item, index }) => (
            <Touchable
              testID={`EARLIER_TEXT_${index}`}
              pressedColor={quiet}
              style={[styles.item, { borderBottomColor: hairline }]}
              onPress={() => void screenDelegate.selectClipBoardItem(index)}
            >
              <DefaultText kind="small" style={{ color: note }}>
                {formatDateTime(item.createdDate)}
              </DefaultText>
              <DefaultText numberOfLines={2} style={{ color: text }}>
                {item.text?.trimStart().slice(0, SHOWN)}
              </DefaultText>
            </Touchable>
          )}
          ListEmptyComponent={<StateView kind="empty" text={libraryListStrings.noEarlierTexts} />}
        />
      </Screen>
    );
  },
});

/**
 * With flexGrow the content fills the height even without rows, which gives the empty state the
 * whole page to stand in.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 32 },
  item: { gap: 4, borderBottomWidth: StyleSheet.hairlineWidth, paddingVertical: 12 },
});
