import { observer } from "mobx-react-lite";
import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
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
  ReaderSearchScreenFactory,
  ObservableReaderSearchScreen,
  ReaderSearchScreenDelegate
>;

/** Pages of the web, to be read, looked up and listened to. */
export const ReaderSearchScreen = observer(function ReaderSearchScreen(props: Props) {
  const { observableScreen, screenDelegate, navigatorDelegate } = props;
  const appTheme = useTheme();
  const { state, isTyping, ownTheme, screenLayout, popup, translate } = observableScreen;
  const theme = ownTheme ?? appTheme;
  useEffect(() => {
    const { SCREEN_LIGHT_STYLES_ONLY, SCREEN_DARK_STYLES_ONLY } = SecondaryScreenStyle;
    navigatorDelegate.mergeOptions(theme === Theme.DARK ? SCREEN_DARK_STYLES_ONLY : SCREEN_LIGHT_STYLES_ONLY);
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
