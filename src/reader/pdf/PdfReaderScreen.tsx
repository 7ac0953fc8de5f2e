/*
 * Shows a PDF on its own pages and lets the learner look up or copy words in it. DocumentView
 * reports loading, page turns and touches to the delegate, which writes them to the model. The
 * model then comes back to DocumentView as the page to jump to and the words to mark. Once a mark
 * is drawn, its place returns through onMarked, and the menu and the look-up stand by that place.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { DocumentView } from "@/platform/document-view";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { createReaderParts } from "../text/createReaderParts";
import { HeaderFrame } from "../text/HeaderFrame";
import { PageSeekBar } from "../text/pages/PageSeekBar";
import { ReadingArea } from "../text/pages/ReadingArea";
import { ReadAsTextBar } from "../text/ReadAsTextBar";
import type { ReaderProps } from "../text/ReaderProps";
import { ContextMenu } from "../text/selection/ContextMenu";
import { ReaderLookup } from "../text/selection/ReaderLookup";
import { ObservablePdfReaderScreen, PdfReaderScreenDelegate } from "./PdfReaderScreenDelegate";
import { pdfStrings } from "./pdfStrings";

/**
 * Merges with the framework's own interface, which ties this screen's name to the params it must
 * be opened with. It exists for the type checker and leaves nothing at run time.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PDF_READER_SCREEN]: {
      /** Of a document in the library. */
      name: string;
    };
  }
}

/** A document as it was set, with look-up. */
export const PdfReaderScreenContainer = defineScreen({
  name: ScreenName.PDF_READER_SCREEN,
  kind: "sheet",
  options: { popGesture: false },
  model: () => new ObservablePdfReaderScreen(),
  delegate: (screen) => new PdfReaderScreenDelegate(screen, createReaderParts(screen, "pdf")),
  onMount: ({ screenDelegate }) => screenDelegate.setUp(),
  // Also runs when the text reader that readAsText pushed is left again. If a page was reached
  // there, returnFromText jumps to it: with pages starting at 0, 500 and 900, place 600 leads to
  // page 2. On the first appearance no page has been reached, so nothing moves.
  onAppear: ({ screenDelegate }) => {
    screenDelegate.startTime();
    screenDelegate.returnFromText();
  },
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  // Aborts the text extraction, which may still be running; a failure after that is not reported.
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => {
    // A hook, so it has to stay above every condition in this view.
    const { hairline, sheet } = usePalette();
    const { isError, totalPage, jump, selection, selectedPage, place, showContextMenu } = observableScreen;
    const { pagesDelegate } = screenDelegate.parts;
    const props = { observableScreen, screenDelegate };
    // DocumentView is mounted under the loading cover and not after it, because its onLoad is what
    // sets totalPage and so takes the cover away. An error puts StateView in its place; retry
    // clears isError, which mounts a new DocumentView that loads afresh. The menu waits for place
    // as well as for its flag, since it can't be laid out before the mark's position is known.
    return (
      <Screen testID="PDF_READER_SCREEN" observableScreen={observableScreen} useSafeAreaView>
        <PdfHeaderBar {...props} />
        <ReadingArea pagesDelegate={pagesDelegate}>
          {isError ? (
            <StateView kind="error" isLocal text={pdfStrings.cantOpen} onAction={screenDelegate.retry} />
          ) : (
            <View style={[styles.pdf, { backgroundColor: hairline }]}>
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
            <View style={[StyleSheet.absoluteFill, { backgroundColor: sheet }]}>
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
      </Screen>
    );
  },
});

/** Where the learner is among the document's own pages. */
const PdfHeaderBar = observer(function PdfHeaderBar(
  props: ReaderProps<ObservablePdfReaderScreen, PdfReaderScreenDelegate>,
) {
  const { observableScreen, screenDelegate } = props;
  const { page, totalPage } = observableScreen;
  // Keeps the seek bar away until there are pages. With totalPage 0, goToPage would limit any
  // wanted page to 0, which is not a page of the document.
  if (totalPage === 0) return <HeaderFrame {...props} title={screenDelegate.title} />;
  return (
    <HeaderFrame {...props}>
      <PageSeekBar
        page={page - 1}
        total={totalPage}
        goToPage={(index) => screenDelegate.goToPage(index + 1)}
      />
    </HeaderFrame>
  );
});

const styles = StyleSheet.create({ pdf: { flex: 1 } });
