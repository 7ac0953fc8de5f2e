/*
 * Puts the web reader together: an address bar, the page or the start view, a bar for the page,
 * and the look-up card and speed control on top. The model holds what is drawn and the delegate
 * does the work, so the views get both and the screen's life cycle is passed straight to the
 * delegate. The learning clock follows the screen: it may start when the screen appears, and stops
 * when it disappears or is unmounted.
 */
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { SpeedLayer } from "../shared/speed/SpeedLayer";
import { ObservableReaderSearchScreen } from "./ObservableReaderSearchScreen";
import { ReaderSearchScreenDelegate } from "./ReaderSearchScreenDelegate";
import { AddressBar } from "./views/AddressBar";
import { PageBar } from "./views/PageBar";
import { ReaderStart } from "./views/ReaderStart";
import { SearchWebView } from "./views/SearchWebView";

/** Pages of the web, to be read, looked up and listened to. */
export const ReaderSearchScreenContainer = defineScreen({
  name: ScreenName.READER_SEARCH_SCREEN,
  kind: "sheet",
  // With an address to open, the model begins as "loading", so the web view is there from the
  // first drawing and the start view is not.
  model: ({ passedProps: { site, topicContent }, rootStore }) =>
    new ObservableReaderSearchScreen(
      Boolean(topicContent?.url || site?.url),
      rootStore.themeStore,
      getLearnedLanguage({ rootStore }),
    ),
  delegate: (screen) => new ReaderSearchScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  onAppear: ({ screenDelegate }) => screenDelegate.canStartTime(),
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stopTime(),
  // True in every case, because `back()` itself closes either one open layer or the whole screen.
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  // While the learner types over an open page, the web view stays mounted beneath `ReaderStart`,
  // so the page is still there when typing ends.
  view: ({ observableScreen, screenDelegate, rootStore }) => {
    const { state, isTyping, screenLayout, popup, translate } = observableScreen;
    const { lookupDelegate, popupDelegate } = screenDelegate.parts;
    const parts = { observableScreen, screenDelegate };
    return (
      <Screen testID="READER_SEARCH_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <AddressBar {...parts} />
        <View
          style={styles.page}
          onLayout={({ nativeEvent }) => {
            // `y` is measured from the parent view. The delegate stores it with the height and
            // tells the page its new height.
            const { y, height } = nativeEvent.layout;
            screenDelegate.onLayoutWebview(y, height);
          }}
        >
          {state === "start" ? null : <SearchWebView {...parts} />}
          {state === "start" || isTyping ? <ReaderStart {...parts} setStore={rootStore.setStore} /> : null}
        </View>
        {state === "start" || isTyping ? null : <PageBar {...parts} />}
        <PopupLookup
          screenLayout={screenLayout}
          observableScreen={popup}
          observableTranslateScreen={translate}
          screenDelegate={popupDelegate}
          closePopup={lookupDelegate.hidePopupLookup}
        />
        <SpeedLayer {...parts} />
      </Screen>
    );
  },
});

const styles = StyleSheet.create({ page: { flex: 1 } });
