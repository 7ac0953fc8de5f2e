import { runInAction } from "mobx";
import { openTextReader } from "../testing/openTextReader";
import { layoutPages } from "./layoutPages";

const LINES = 400;

/** A reader in which the text runs on below; its list tells where it was scrolled to, as far as it reaches. */
function openScrolled() {
  const text = Array.from({ length: LINES }, (_, index) => `line ${index}`).join("\n");
  const { layout, pagesDelegate, model } = openTextReader("");
  const draw = (width: number, height: number) => {
    pagesDelegate.setMainLayout({ top: 0, width, height });
    // A narrow line holds a word, a wide one two.
    const size = { width: width > 500 ? 20 : 5, linesPerPage: layout.linesPerPage, keepsGaps: true };
    pagesDelegate.setPages(text, [...layoutPages(text, { ...size, getWidth: () => 1 })]);
    pagesDelegate.showPlace();
  };
  runInAction(() => {
    layout.scrollingMode = true;
    model.source = { ...model.source, text };
  });
  const scroll = (offset: number) => {
    const { length } = layout.textPagination;
    // The same limit that the delegate's `move` uses in scrolling mode, so `scroll` can be given
    // infinity to reach the end.
    const last = length * layout.pageExtent + 2 * layout.top - layout.area.height;
    pagesDelegate.onScroll(Math.min(offset, last));
  };
  // Must be set before the first `draw`, whose `showPlace` already scrolls.
  pagesDelegate.list = { scrollToOffset: ({ offset }) => scroll(offset) };
  draw(390, 723);
  return {
    layout,
    pagesDelegate,
    draw,
    scroll,
    getTop: () => text.slice(pagesDelegate.place).split("\n", 1)[0],
  };
}

test("only the learner moves the place: not a turned phone, nor what its list says meanwhile", () => {
  const { layout, pagesDelegate, draw, scroll, getTop } = openScrolled();
  scroll(301 * layout.lineHeight + 4);
  expect(getTop()).toBe("150");
  for (let turn = 0; turn < 4; turn++) {
    draw(844, 269);
    pagesDelegate.setMainLayout({ top: 0, width: 390, height: 723 });
    // The new width has marked the list as out of place, so this report of the top must not change
    // the place until `draw` calls `showPlace`.
    scroll(0);
    draw(390, 723);
  }
  expect(getTop()).toBe("150");
  scroll(Number.POSITIVE_INFINITY);
  const end = getTop();
  draw(844, 269);
  draw(390, 723);
  expect(getTop()).toBe(end);
});

test("a text opens where it was left", () => {
  const { layout, pagesDelegate } = openScrolled();
  pagesDelegate.goTo(2000);
  const index = layout.findPage(2000);
  const line = index * layout.linesPerPage + layout.findLine(layout.textPagination[index]!, 2000);
  expect([pagesDelegate.place, layout.scrolled]).toEqual([2000, line * layout.lineHeight]);
});
