/*
 * Puts the web reader together: the address bar, the page with the start list over it, the bar
 * below, the lookup popup and the speed layer. The values state and isTyping decide which of them
 * are mounted. The parts share one model and one delegate, so they work together through these and
 * not through each other. The theme is settled here once, for the navigator, the background and
 * all that is inside the provider.
 */
import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { getScreenOptions } from "@/ui-framework/styles/getScreenOptions";
import { ThemeProvider, useTheme } from "@/ui-framework/styles/ThemeContext";
import { SpeedLayer } from "../../shared/speed/SpeedLayer";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { ReaderSearchScreenDelegate } from "../ReaderSearchScreenDelegate";
import type { ReaderSearchScreenFactory } from "../ReaderSearchScreenFactory";
import type { WebReaderParams } from "../WebReaderParams";
import { AddressBar } from "./AddressBar";
import { PageBar } from "./PageBar";
import { ReaderStart } from "./ReaderStart";
import { SearchWebView } from "./SearchWebView";

type Props = OpenScreen<
  WebReaderParams,
  ObservableReaderSearchScreen,
  ReaderSearchScreenDelegate,
  ReaderSearchScreenFactory
>;

/** Pages of the web, to be read, looked up and listened to. */
export const ReaderSearchScreen = observer(function ReaderSearchScreen(props: Props) {
  const { observableScreen, screenDelegate, navigatorDelegate } = props;
  const appTheme = useTheme();
  const { state, isTyping, ownTheme, screenLayout, popup, translate } = observableScreen;
  // The reader's own theme wins; with null or undefined the reader follows the app.
  const theme = ownTheme ?? appTheme;
  // The navigator is not inside the ThemeProvider below, so it has to be told of the theme
  // separately, at mounting and after each change.
  useEffect(() => {
    navigatorDelegate.mergeOptions(getScreenOptions(theme));
  }, [theme, navigatorDelegate]);
  const { lookupDelegate, popupDelegate } = screenDelegate.parts;
  const parts = { observableScreen, screenDelegate };
  // Asked of the chosen theme directly: this component stands outside the provider that it
  // renders, so a hook would give it the colours of the app's theme.
  const { surface } = getPalette(theme);
  // Typing over an open page keeps SearchWebView mounted and lays ReaderStart on top, so the page
  // is still there when the typing ends. Only in the state "start" is there no web view. PageBar
  // goes in both cases, since its tools act on a page that cannot be seen then.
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
            // The position is relative to the parent, so y begins below the address bar; a new
            // layout, such as after a rotation, reports both values again.
            const { y, height } = nativeEvent.layout;
            screenDelegate.onLayoutWebview(y, height);
          }}
        >
          {state === "start" ? null : <SearchWebView {...parts} />}
          {state === "start" || isTyping ? (
            <ReaderStart {...parts} setStore={props.props.rootStore.setStore} />
          ) : null}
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
});

const styles = StyleSheet.create({ page: { flex: 1 } });
