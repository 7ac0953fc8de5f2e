import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { getScreenOptions } from "@/ui-framework/styles/getScreenOptions";
import { ThemeProvider, useTheme } from "@/ui-framework/styles/ThemeContext";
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
  model: ({ passedProps: { site, topicContent } }) =>
    new ObservableReaderSearchScreen(Boolean(topicContent?.url || site?.url)),
  delegate: (screen) => new ReaderSearchScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  onAppear: ({ screenDelegate }) => screenDelegate.canStartTime(),
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stopTime(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate, navigatorDelegate, rootStore }) => {
    const appTheme = useTheme();
    const { state, isTyping, ownTheme, screenLayout, popup, translate } = observableScreen;
    const theme = ownTheme ?? appTheme;
    useEffect(() => {
      navigatorDelegate.mergeOptions(getScreenOptions(theme));
    }, [theme, navigatorDelegate]);
    const { lookupDelegate, popupDelegate } = screenDelegate.parts;
    const parts = { observableScreen, screenDelegate };
    const { surface } = getPalette(theme);
    return (
      <Screen
        testID="READER_SEARCH_SCREEN"
        observableScreen={observableScreen}
        useSafeAreaView
        style={{ backgroundColor: surface }}
      >
        <ThemeProvider theme={theme}>
          <AddressBar {...parts} />
          <View
            style={styles.page}
            onLayout={({ nativeEvent }) => {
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
        </ThemeProvider>
      </Screen>
    );
  },
});

const styles = StyleSheet.create({ page: { flex: 1 } });
