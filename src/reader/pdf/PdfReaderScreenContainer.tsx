/*
 * Opens a PDF as flowing text in the general text reader instead of on its own pages. Mounting
 * starts openDocument, which gets the model and the delegate to work on. While there is no text to
 * show, the reader's child tells of loading or of an error. The time hooks come in a pair, so that
 * reading time stops when the screen is covered.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { StateView } from "@/ui-framework/controls/StateView";
import { ClipboardReaderScreenFactory } from "../text/ClipboardReaderScreenFactory";
import { createReaderStyles } from "../text/createReaderStyles";
import { TextReaderScreen } from "../text/TextReaderScreen";
import { ObservablePdfReaderScreen } from "./ObservablePdfReaderScreen";
import { openDocument } from "./openDocument";
import "./PdfReaderParams";
import { pdfStrings } from "./pdfStrings";

/** Reads a document like any other text, in letters of the learner's size. */
export const PdfReaderScreenContainer = defineScreen({
  name: ScreenName.PDF_READER_SCREEN,
  styles: createReaderStyles(ScreenName.PDF_READER_SCREEN, "PDF_READER_TOP_BAR"),
  factory: ClipboardReaderScreenFactory<ParamsOf<ScreenName.PDF_READER_SCREEN>>,
  model: ({ componentId }) => new ObservablePdfReaderScreen(componentId),
  delegate: ({ screenFactory, observableScreen }) =>
    screenFactory.createScreenDelegate(observableScreen, "pdf"),
  view: ({ passedProps, observableScreen, screenDelegate, navigatorDelegate }) => {
    const { name } = passedProps;
    // The error view's action repeats the very call that onMount makes, with the same model and
    // delegate, so a second try needs no new screen.
    const load = () => void openDocument(name, observableScreen, screenDelegate);
    // The title drops a final .pdf in either case: "River.PDF" becomes "River", while "a.pdf.txt"
    // stays whole. The child is a function because the theme is handed to it by the reader.
    return (
      <TextReaderScreen
        testID={ScreenName.PDF_READER_SCREEN}
        title={name.replace(/\.pdf$/i, "")}
        observableScreen={observableScreen}
        screenDelegate={screenDelegate}
        navigatorDelegate={navigatorDelegate}
      >
        {(theme) =>
          observableScreen.isError ? (
            <StateView theme={theme} kind="error" isLocal text={pdfStrings.cantOpen} onAction={load} />
          ) : (
            <StateView theme={theme} kind="loading" />
          )
        }
      </TextReaderScreen>
    );
  },
  onMount: ({ passedProps, observableScreen, screenDelegate }) =>
    void openDocument(passedProps.name, observableScreen, screenDelegate),
  onAppear: ({ screenDelegate }) => screenDelegate.startTime(),
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
