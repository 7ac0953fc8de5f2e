/*
 * Registers the reader that shows a PDF on its own pages. The factory makes the shared reader
 * parts, the model keeps the page and the selection, and the lifecycle hooks drive the delegate
 * from setUp to close.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import { ClipboardReaderScreenFactory } from "../text/ClipboardReaderScreenFactory";
import { readerLifecycle } from "../text/readerLifecycle";
import { getDocumentFolder } from "./documentFolder";
import { ObservablePdfReaderScreen } from "./ObservablePdfReaderScreen";
import "./PdfReaderParams";
import { PdfReaderScreen } from "./PdfReaderScreen";
import { PdfReaderScreenDelegate } from "./PdfReaderScreenDelegate";

export const PdfReaderScreenContainer = defineScreen({
  name: ScreenName.PDF_READER_SCREEN,
  options: { popGesture: false },
  factory: ClipboardReaderScreenFactory<ParamsOf<ScreenName.PDF_READER_SCREEN>>,
  model: ({ componentId }) => new ObservablePdfReaderScreen(componentId),
  delegate: ({ screenFactory, observableScreen, navigatorDelegate, passedProps, rootStore }) =>
    new PdfReaderScreenDelegate(
      observableScreen,
      screenFactory.createParts(observableScreen, "pdf"),
      navigatorDelegate,
      getDocumentFolder(rootStore.userStore.currentUser?.userId),
      passedProps.name,
    ),
  view: PdfReaderScreen,
  onMount: ({ screenDelegate }) => screenDelegate.setUp(),
  ...readerLifecycle,
  // Stands after the spread, as onUnmount does, so that it wins over a hook of the same name in
  // readerLifecycle. Moved above it, the return from the text reader could be lost.
  onAppear: ({ screenDelegate }) => {
    screenDelegate.startTime();
    screenDelegate.returnFromText();
  },
  onUnmount: ({ screenDelegate }) => screenDelegate.close(),
});
