import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { DocumentView } from "@/platform/document-view";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { StateView } from "@/ui-framework/controls/StateView";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { ReadingArea } from "../text/pages/ReadingArea";
import { ReadAsTextBar } from "../text/ReadAsTextBar";
import { ReaderFrame } from "../text/ReaderFrame";
import { ContextMenu } from "../text/selection/ContextMenu";
import { ReaderLookup } from "../text/selection/ReaderLookup";
import type { ObservablePdfReaderScreen } from "./ObservablePdfReaderScreen";
import { PdfHeaderBar } from "./PdfHeaderBar";
import type { PdfReaderScreenDelegate } from "./PdfReaderScreenDelegate";
import { pdfStrings } from "./pdfStrings";

interface Props {
  observableScreen: ObservablePdfReaderScreen;
  screenDelegate: PdfReaderScreenDelegate;
  navigatorDelegate: NavigatorDelegate;
}

/** A document as it was set, with look-up. */
export const PdfReaderScreen = observer(function PdfReaderScreen({
  observableScreen,
  screenDelegate,
  navigatorDelegate,
}: Props) {
  const { isError, totalPage, jump, selection, selectedPage, place, showContextMenu } = observableScreen;
  const { pagesDelegate, settingsDelegate } = screenDelegate.parts;
  const { theme } = settingsDelegate;
  const props = { observableScreen, screenDelegate };
  return (
    <ReaderFrame testID={ScreenName.PDF_READER_SCREEN} {...{ theme, observableScreen, navigatorDelegate }}>
      <PdfHeaderBar {...props} />
      <ReadingArea pagesDelegate={pagesDelegate}>
        {isError ? (
          <StateView kind="error" isLocal text={pdfStrings.cantOpen} onAction={screenDelegate.retry} />
        ) : (
          <View style={[styles.pdf, { backgroundColor: getPalette(theme).hairline }]}>
            <DocumentView
              path={screenDelegate.path}
              jump={jump}
              mark={selection && { page: selectedPage.page, ...selection }}
              onLoad={screenDelegate.onLoad}
              onError={screenDelegate.onError}
              onPage={screenDelegate.onPage}
              onTouch={screenDelegate.setPosition}
              onMarked={screenDelegate.onMarked}
              onMarkMoved={screenDelegate.closePopup}
            />
          </View>
        )}
        {totalPage === 0 && !isError ? (
          <View style={[StyleSheet.absoluteFill, { backgroundColor: getPalette(theme).surface }]}>
            <StateView kind="loading" />
          </View>
        ) : null}
      </ReadingArea>
      <ReadAsTextBar disabled={!observableScreen.hasText} onPress={screenDelegate.readAsText} />
      {showContextMenu && place ? (
        <ContextMenu
          place={place}
          areaTop={observableScreen.layout.area.top}
          screenWidth={observableScreen.screenLayout.width}
          copy={screenDelegate.pressCopyContextMenu}
          lookup={screenDelegate.pressLookupContextMenu}
        />
      ) : null}
      <ReaderLookup {...props} />
    </ReaderFrame>
  );
});

const styles = StyleSheet.create({ pdf: { flex: 1 } });
