/*
 * Builds a text reader for tests out of real page, selection, search and read-aloud delegates
 * around one model. The popup delegate and the screen are fakes: look-ups are collected in
 * `lookedUp` instead of being shown. The text is put into the model first and then laid out by
 * `draw`, which a test has to call again after it changes the text.
 */
import { runInAction } from "mobx";
import { createTestCore } from "@/core/testing/createTestCore";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import type { PopupRequest } from "@/dictionary/popup/PopupRequest";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { ObservableClipboardReaderScreen } from "../ObservableClipboardReaderScreen";
import { layoutPages } from "../pages/layoutPages";
import { ReaderPagesDelegate } from "../pages/ReaderPagesDelegate";
import { ReaderSearchDelegate } from "../search/ReaderSearchDelegate";
import { ClipboardPageBookDelegate } from "../selection/ClipboardPageBookDelegate";
import { ReadAloudDelegate } from "../speaking/ReadAloudDelegate";
import { createTextSource } from "../TextSource";

/** A reader with letters of one width, 20 to a line, and two lines on a page. */
export function openTextReader(text: string, model = new ObservableClipboardReaderScreen()) {
  const { layout } = model;
  const pagesDelegate = new ReaderPagesDelegate(layout);
  const lookedUp: PopupRequest[] = [];
  // `showPopup` records the request and leaves `popup.args` alone, so a test that needs an open
  // card must set the arguments itself.
  const popupDelegate = {
    showPopup: (request: PopupRequest) => lookedUp.push(request),
    clearData: () =>
      runInAction(() => {
        model.popup.args = null;
      }),
  } as unknown as PopupLookupDelegate;
  const screen = createFakeScreen({
    observableScreen: model,
    eventBus: createTestCore({}).bus,
    rootStore: { setStore: {}, networkStore: { isConnected: true }, userStore: {} },
  });
  const readAloudDelegate = new ReadAloudDelegate(screen, pagesDelegate, popupDelegate);
  // The selection delegate gets the same three objects that are returned, so a test sees what it
  // does to them.
  const parts = { pagesDelegate, popupDelegate, readAloudDelegate };
  /** What the view does whenever the text changes. */
  const draw = () => {
    // Each letter counts as 1 wide, so 40 letters fill a page when no line breaks early.
    const size = { width: 20, linesPerPage: 2, keepsGaps: false, getWidth: () => 1 };
    pagesDelegate.setPages(model.text, [...layoutPages(model.text, size)]);
  };
  // Has to come before `draw()`, which lays out the text that the model holds at that moment.
  runInAction(() => {
    model.source = createTextSource({ text });
    layout.scrollingMode = false;
    layout.area = { top: 0, width: 400, height: 600 };
  });
  draw();
  return {
    screen,
    model,
    layout,
    lookedUp,
    draw,
    popupDelegate,
    pagesDelegate,
    readAloudDelegate,
    selectionDelegate: new ClipboardPageBookDelegate(screen, parts),
    searchDelegate: new ReaderSearchDelegate(model, pagesDelegate, readAloudDelegate),
    // Without a selection the empty value itself is returned, not an empty string.
    getSelected: () => model.selection && layout.text.slice(model.selection.start, model.selection.end),
  };
}
