import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { BottomBar } from "./BottomBar";
import type { ReaderBarProps } from "./HeaderBar";
import { PageBook } from "./pages/PageBook";
import { PageListView } from "./pages/PageListView";
import { SearchClipboard } from "./search/SearchClipboard";
import { ContextMenu } from "./selection/ContextMenu";
import { ClipBoardSetting } from "./settings/ClipBoardSetting";

/** The text with all that belongs to reading it. It stands directly in the `Screen`, below a bar of its own. */
export const ClipboardReader = observer(function ClipboardReader(props: ReaderBarProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { text, layout, showSearchScreen } = observableScreen;
  const { pagesDelegate, selectionDelegate, searchDelegate } = screenDelegate.parts;
  return (
    <>
      <View
        testID="READING_AREA"
        style={styles.area}
        onLayout={({ nativeEvent }) => {
          const { y, width, height } = nativeEvent.layout;
          pagesDelegate.setArea({ top: y, width, height });
        }}
      >
        <PageBook layout={layout} text={text} onPages={pagesDelegate.setPages} />
        {layout.pages.length > 0 ? (
          <PageListView
            model={observableScreen}
            pagesDelegate={pagesDelegate}
            selectionDelegate={selectionDelegate}
            color={getPalette(theme).text}
          />
        ) : (
          <LoadingView theme={theme} />
        )}
        {showSearchScreen ? (
          <SearchClipboard
            theme={theme}
            observableScreen={observableScreen}
            searchDelegate={searchDelegate}
          />
        ) : null}
      </View>
      <BottomBar {...props} />
      <ReaderLayers {...props} />
    </>
  );
});

const MENU_HEIGHT = 60;

/** What opens over the text. */
const ReaderLayers = observer(function ReaderLayers(props: ReaderBarProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { screenLayout, layout, selection, showContextMenu, openSetting, popupColor } = observableScreen;
  const { pagesDelegate, selectionDelegate, popupDelegate, settingsDelegate } = screenDelegate.parts;
  const place = showContextMenu && selection ? pagesDelegate.getPlace(selection) : undefined;
  return (
    <>
      {place ? (
        <ContextMenu
          theme={theme}
          top={place.top - MENU_HEIGHT >= layout.area.top ? place.top - MENU_HEIGHT : place.bottom + 8}
          left={place.center}
          screenWidth={screenLayout.width}
          copy={selectionDelegate.pressCopyContextMenu}
          lookup={selectionDelegate.pressLookupContextMenu}
        />
      ) : null}
      <PopupLookup
        theme={theme}
        screenLayout={screenLayout}
        selectedThemeId={popupColor}
        observableScreen={observableScreen.popup}
        observableTranslateScreen={observableScreen.translate}
        screenDelegate={popupDelegate}
        closePopup={selectionDelegate.closePopup}
      />
      {openSetting ? (
        <ClipBoardSetting
          theme={theme}
          observableScreen={observableScreen}
          settingsDelegate={settingsDelegate}
        />
      ) : null}
    </>
  );
});

const styles = StyleSheet.create({ area: { flex: 1 } });
