/*
 * Cuts a text into pages and shows them together with the bar and everything that opens over the
 * text. Glyphs of unknown width are measured first; then the pages are laid out in short turns and
 * handed to the pages delegate in one go. The delegate's pages come back through the observable
 * layout, and until there are any a loading view is shown. A change of text, font size or area
 * gives up the running layout and starts another.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useMemo, useState } from "react";
import { prepareWords } from "@/core/text/cutWords";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { SpeedLayer } from "../shared/speed/SpeedLayer";
import { BottomBar } from "./BottomBar";
import { GlyphRuler } from "./pages/GlyphRuler";
import { layoutPages, type PageSize } from "./pages/layoutPages";
import type { ObservableTextPages } from "./pages/ObservableTextPages";
import { PageListView } from "./pages/PageListView";
import { ReadingArea } from "./pages/ReadingArea";
import { shapeArabic } from "./pages/shapeArabic";
import type { TextPage } from "./pages/TextPage";
import type { ReaderProps } from "./ReaderProps";
import { SearchClipboard } from "./search/SearchClipboard";
import { ContextMenu } from "./selection/ContextMenu";
import { ReaderLookup } from "./selection/ReaderLookup";
import { ClipBoardSetting } from "./settings/ClipBoardSetting";

/** Half a frame: gestures and animations go on while a book is laid out. */
const TURN = 8;

/** Lays a text out without holding up the screen. Returns what gives it up. */
function layoutInTurns(
  text: string,
  size: PageSize,
  onFinish: (pages: readonly TextPage[]) => void,
): () => void {
  // Filled over many turns and handed out just once, when complete, so no one sees half a book.
  const pages: TextPage[] = [];
  const rest = layoutPages(text, size);
  let timer: ReturnType<typeof setTimeout> | undefined;
  // Clearing the timer is not enough: the promise of prepareWords cannot be cancelled, and its
  // work would still begin after the text was given up.
  let isGivenUp = false;
  const work = () => {
    if (isGivenUp) return;
    const end = performance.now() + TURN;
    // The time is checked after a page, so each turn lays out at least one, however slow. With
    // pages of 3 ms a turn ends after the third, at 9 ms.
    do {
      const { value, done } = rest.next();
      if (done || !value) {
        onFinish(pages);
        return;
      }
      pages.push(value);
    } while (performance.now() < end);
    // Goes through the timer queue instead of looping on, so that waiting touches and drawing get
    // their chance.
    timer = setTimeout(work, 0);
  };
  // When there is nothing to wait for, the first turn runs at once, and a short text can call
  // onFinish before this function has returned.
  const preparing = prepareWords(text);
  if (preparing) void preparing.then(work);
  else work();
  return () => {
    isGivenUp = true;
    clearTimeout(timer);
  };
}

interface Props {
  layout: ObservableTextPages;
  text: string;
  /**
   * Gets the text along with its pages, to tell whose they are. The function must stay the same
   * between renders, for a new one restarts the layout.
   */
  onPages(text: string, pages: readonly TextPage[]): void;
}

/** Cuts the text into pages whenever the text, its size or its area changes. It shows nothing itself. */
export const PageBook = observer(function PageBook({ layout, text, onPages }: Props) {
  const { metrics, fontSize, columnWidth, linesPerPage, scrollingMode, area } = layout;
  // The text whose missing glyphs the ruler has measured.
  const [measured, setMeasured] = useState<string>();
  // A measured text counts as complete without asking again, so a character that cannot be
  // measured does not hold up the book for ever.
  const missing = useMemo(
    () => (measured === text ? [] : metrics.findMissing(shapeArabic(text))),
    [metrics, text, measured],
  );
  // Before the area has been laid out its height is 0, and no page could be filled.
  const isReady = missing.length === 0 && area.height > 0 && columnWidth > 0;
  useEffect(() => {
    if (!isReady) return;
    // The width is counted in font sizes: a column of 360 at size 20 is 18 wide. getWidth is not
    // told the font size, so both must be in this unit.
    const size = {
      width: columnWidth / fontSize,
      linesPerPage,
      keepsGaps: scrollingMode,
      getWidth: (code: number) => metrics.getWidth(code),
    };
    // The returned function is the effect's cleanup: it stops the old layout before the next one
    // starts, and on unmounting.
    return layoutInTurns(text, size, (pages) => onPages(text, pages));
  }, [isReady, metrics, text, columnWidth, fontSize, linesPerPage, scrollingMode, onPages]);
  if (missing.length === 0) return null;
  return (
    <GlyphRuler key={text} metrics={metrics} characters={missing} onMeasured={() => setMeasured(text)} />
  );
});

/** The text with all that belongs to reading it. It stands directly in the `Screen`, below a bar of its own. */
export const ClipboardReader = observer(function ClipboardReader(props: ReaderProps) {
  const { observableScreen, screenDelegate } = props;
  const palette = usePalette();
  // PageBook has to be mounted even while textPagination is empty, since it is what produces the
  // pages. Inside that condition, the loading view would never go away.
  const { text, layout, showSearchScreen } = observableScreen;
  const { pagesDelegate, selectionDelegate, searchDelegate } = screenDelegate.parts;
  return (
    <>
      <ReadingArea pagesDelegate={pagesDelegate}>
        <PageBook layout={layout} text={text} onPages={pagesDelegate.setPages} />
        {layout.textPagination.length > 0 ? (
          <PageListView
            model={observableScreen}
            pagesDelegate={pagesDelegate}
            selectionDelegate={selectionDelegate}
            color={palette.text}
          />
        ) : (
          <LoadingView />
        )}
        {showSearchScreen ? (
          <SearchClipboard observableScreen={observableScreen} searchDelegate={searchDelegate} />
        ) : null}
      </ReadingArea>
      <BottomBar {...props} />
      <ReaderLayers {...props} />
    </>
  );
});

/** What opens over the text. */
const ReaderLayers = observer(function ReaderLayers(props: ReaderProps) {
  const { observableScreen, screenDelegate } = props;
  const { screenLayout, layout, selection, showContextMenu, openSetting } = observableScreen;
  const { pagesDelegate, selectionDelegate, settingsDelegate } = screenDelegate.parts;
  // The menu needs a place on the screen, so without a selection none is shown, even if
  // showContextMenu is set.
  const place = showContextMenu && selection ? pagesDelegate.getPlace(selection) : undefined;
  return (
    <>
      {place ? (
        <ContextMenu
          place={place}
          areaTop={layout.area.top}
          screenWidth={screenLayout.width}
          copy={selectionDelegate.pressCopyContextMenu}
          lookup={selectionDelegate.pressLookupContextMenu}
        />
      ) : null}
      <ReaderLookup {...props} />
      <SpeedLayer {...props} />
      {openSetting ? (
        <ClipBoardSetting observableScreen={observableScreen} settingsDelegate={settingsDelegate} />
      ) : null}
    </>
  );
});
