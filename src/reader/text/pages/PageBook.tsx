/*
 * Widths that `metrics` lacks are measured first by a mounted `GlyphRuler`; then an effect lays
 * the text out and passes the pages on together with the text they were cut from.
 */
import { observer } from "mobx-react-lite";
import { useEffect, useMemo, useState } from "react";
import { GlyphRuler } from "./GlyphRuler";
import { layoutInTurns } from "./layoutInTurns";
import type { ObservableTextPages } from "./ObservableTextPages";
import { shapeArabic } from "./shapeArabic";
import type { TextPage } from "./TextPage";

interface Props {
  layout: ObservableTextPages;
  text: string;
  onPages(text: string, pages: readonly TextPage[]): void;
}

/** Cuts the text into pages whenever the text, its size or its area changes. It shows nothing itself. */
export const PageBook = observer(function PageBook({ layout, text, onPages }: Props) {
  const { metrics, fontSize, columnWidth, linesPerPage, scrollingMode, area } = layout;
  const [measured, setMeasured] = useState<string>();
  // Filling `metrics` renders nothing anew, so `measured` has to change for this list to become
  // empty.
  const missing = useMemo(
    () => (measured === text ? [] : metrics.findMissing(shapeArabic(text))),
    [metrics, text, measured],
  );
  const isReady = missing.length === 0 && area.height > 0 && columnWidth > 0;
  useEffect(() => {
    if (!isReady) return;
    // The width is counted in font sizes, like the glyph widths: 648 points at size 18 are 36.
    const size = {
      width: columnWidth / fontSize,
      linesPerPage,
      keepsGaps: scrollingMode,
      getWidth: (code: number) => metrics.getWidth(code),
    };
    // The returned value is the effect's cleanup. An `onPages` that changes with each render would
    // start the layout over.
    return layoutInTurns(text, size, (pages) => onPages(text, pages));
  }, [isReady, metrics, text, columnWidth, fontSize, linesPerPage, scrollingMode, onPages]);
  if (missing.length === 0) return null;
  return (
    <GlyphRuler key={text} metrics={metrics} characters={missing} onMeasured={() => setMeasured(text)} />
  );
});
