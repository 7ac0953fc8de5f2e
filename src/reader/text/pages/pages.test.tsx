/*
 * Renders the pages of a text with a real layout and drives them by layout and touch events. The
 * first render supplies the width of each character, the second swaps in a text made of the same
 * characters and needs no new layout events. Touches are then given as points relative to the
 * column and the first line.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { runInAction } from "mobx";
import { PageBook } from "../ClipboardReader";
import { openTextReader } from "../testing/openTextReader";
import { PageListView } from "./PageListView";

const touch = (x: number, y: number) => ({
  nativeEvent: { locationX: x, locationY: y, pageX: x, pageY: y },
});

test("a text is measured once, laid out, and looked up where it is touched", async () => {
  const { model, layout, pagesDelegate, selectionDelegate, lookedUp, getSelected } = openTextReader("");
  runInAction(() => {
    layout.fontSize = 20;
  });
  const draw = (text: string) => (
    <>
      <PageBook layout={layout} text={text} onPages={pagesDelegate.setPages} />
      <PageListView
        model={model}
        pagesDelegate={pagesDelegate}
        selectionDelegate={selectionDelegate}
        color="black"
      />
    </>
  );
  const view = await render(draw("abba ab"));
  // Every character is half as wide as it is high.
  for (const character of "ab\u00a0") {
    // The default normalizer would trim a row of no-break spaces to nothing, so the text is
    // matched as it is.
    const row = screen.getByText(character.repeat(50), {
      includeHiddenElements: true,
      normalizer: (text) => text,
    });
    // 500 for 50 characters makes each 10 wide, half the font size of 20.
    await fireEvent(row, "layout", { nativeEvent: { layout: { width: 500 } } });
  }
  // The layout gives the thread back when its time is up, which on a busy machine comes before the first page.
  await waitFor(() => expect(layout.textPagination).toHaveLength(1), { timeout: 20_000 });
  await view.rerender(draw("ba ab\nb"));
  await waitFor(() => expect(layout.textPagination[0]?.lines).toHaveLength(2), { timeout: 20_000 });

  const page = screen.getByTestId("TEXT_PAGE");
  const left = layout.columnLeft;
  // 35 falls in the fourth character, the "a" of "ab". That word covers 30 to 50, so the card
  // points at its middle, 40.
  await fireEvent(page, "responderGrant", touch(left + 35, layout.top + 5));
  await fireEvent(page, "responderRelease", touch(left + 35, layout.top + 5));
  expect([getSelected(), lookedUp[0]?.left]).toEqual(["ab", left + 40]);
  expect(screen.getByTestId("MARKED_TEXT")).toHaveTextContent("ab");

  // The fake clock must be in place before the touch starts its timer.
  jest.useFakeTimers();
  await fireEvent(page, "responderGrant", touch(left + 5, layout.top + 5));
  await act(() => jest.advanceTimersByTime(400));
  await fireEvent(page, "responderMove", touch(left + 5, layout.top + layout.lineHeight + 5));
  await fireEvent(page, "responderRelease", touch(0, 0));
  jest.useRealTimers();
  expect([getSelected(), model.showContextMenu]).toEqual(["ba ab\nb", true]);
});
