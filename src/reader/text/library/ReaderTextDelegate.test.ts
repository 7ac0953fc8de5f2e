/*
 * Tests how the text delegate edits, saves, pastes, restores and leaves texts. `open` builds a
 * real delegate over a test reader and puts arrays and a map in the place of storage, so a test
 * can look straight at what was kept. Questions to the learner stay open until the test calls
 * `answer`, which lets it check that nothing has happened before the reply.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { whenIdle } from "@/core/testing/whenIdle";
import { clipboard } from "@/platform/clipboard";
import { getEarlierTextId } from "@/state/reading/getEarlierTextId";
import type { ParamsOf } from "@/ui-framework/containers/ScreenParams";
import type { Question } from "@/ui-framework/delegates/Question";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import type { EarlierText } from "../../library/ClipboardHistoryDelegate";
import type { SavedText } from "../../library/SaveClipboardDelegate";
import { createTextSource } from "../TextSource";
import { openTextReader } from "../testing/openTextReader";
import { createSavedText } from "./createSavedText";
import { ReaderTextDelegate } from "./ReaderTextDelegate";

function open(text: string) {
  const reader = openTextReader(text);
  const saved: SavedText[] = [];
  const earlier: EarlierText[] = [];
  const read: string[] = [];
  const places = new Map<string, number>();
  // Pushing the naming screen saves at once and reports back through `onSaved`, as if the learner
  // had agreed without a change.
  const navigator = createFakeNavigator({
    // The learner takes the name that is offered.
    push: (_: ScreenName.SAVE_CLIP_BOARD_SCREEN, params: ParamsOf<ScreenName.SAVE_CLIP_BOARD_SCREEN>) => {
      saved.push(params.saved);
      params.onSaved?.(params.saved);
    },
  });
  // Holds only the latest question: a second one takes the place of the first, and it is not
  // cleared by an answer.
  let question: Question | undefined;
  const dialogDelegate = createFakeDialogs({
    confirm: (asked: Question) => {
      question = asked;
    },
    // Presses the first button of a custom dialog at once, so these dialogs need no `answer`.
    showCustomDialog: ({ buttonList }) => buttonList?.[0]?.onPress?.(),
    dismiss: (then) => then?.(),
  });
  const screen = { ...reader.screen, dialogDelegate, navigatorDelegate: navigator };
  const delegate = new ReaderTextDelegate(screen, {
    pagesDelegate: reader.pagesDelegate,
    saveClipboardDelegate: {
      read: async (textId) => saved.find(({ id }) => id === textId),
      // Appends even when the id is known. A replaced record therefore shows as a second entry
      // with the same id, which the tests look for.
      saveAdd: async (record) => void saved.push(record),
    },
    clipboardHistoryDelegate: {
      getAllClipboardHistory: () => earlier,
      read: async ({ text }) => text ?? "",
      find: async (texts, sought) => texts.find(({ text: known }) => known === sought),
      saveAdd: (entry) => earlier.unshift(entry),
      // Empties the array in place, so the `earlier` that a test holds is emptied too.
      clear: () => earlier.splice(0),
    },
    historyReaderDelegate: { saveAdd: ({ id }) => read.push(id ?? ""), delete: jest.fn() },
    places: { get: async (id) => places.get(id) ?? 0, set: (id, place) => places.set(id, place) },
  });
  // Waits after the reply, because what follows a confirmation may be asynchronous.
  const answer = async (type: "save" | "cancel") => {
    if (type === "save") question?.onConfirm();
    else question?.onRefuse?.();
    await whenIdle();
  };
  // Goes the whole way of an edit, from opening the box to saving it, then draws, so that later
  // steps meet the pages of the new text.
  const edit = (change: (page: string) => string) => {
    delegate.goToEdit();
    delegate.onEditText(change(reader.model.editText ?? ""));
    delegate.saveEdit();
    reader.draw();
  };
  return { ...reader, delegate, saved, earlier, read, places, navigator, answer, edit };
}

/**
 * 41 characters with the space at the end. Doubled it has 82, which the test reader lays out as
 * three pages, and the repeated words make a search for the page's text ambiguous.
 */
const SAME = "one two three four five six seven eight. ";

test("an edit changes the page that was shown, though another has the same words", () => {
  const { edit, pagesDelegate, model, layout } = open(SAME + SAME);
  expect(layout.textPagination).toHaveLength(3);
  pagesDelegate.goToPage(1);
  const { start } = layout.textPagination[1]!;
  // `$&` stands for the match in the replacement string of `String.replace`. It must arrive in the
  // text as it was typed, right at the start of page 1.
  edit((page) => `$& ${page}`);
  expect(model.text).toBe(`${(SAME + SAME).slice(0, start)}$& ${(SAME + SAME).slice(start)}`);
});

test("an edited text is kept before the reader closes, and replaces its record only when asked", async () => {
  const { delegate, edit, answer, saved, model, navigator } = open("A text without a name, and some more");
  delegate.saveClipBoard();
  expect(navigator.push).toHaveBeenCalledWith(ScreenName.SAVE_CLIP_BOARD_SCREEN, expect.anything());
  expect(await clipboard.getText()).toBe(model.text);
  // The offered title is the first 20 characters of the text, cut in the middle of "name".
  expect(saved[0]).toMatchObject({ title: "A text without a nam", fromWeb: false });
  expect(model.isSaved).toBe(true);
  // An edit that changes nothing leaves the text equal to its record, so it still counts as saved.
  edit((page) => page);
  expect(model.isSaved).toBe(true);

  edit((page) => `New: ${page}`);
  expect(model.isSaved).toBe(false);
  delegate.saveClipBoard();
  // Refusing leaves the old record alone: there is still one entry, and the edit is not lost from
  // the reader.
  await answer("cancel");
  expect(saved).toHaveLength(1);
  delegate.leave();
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
  await answer("save");
  // The same id and creation time with the new text mean that the record is replaced, not that
  // another text is added.
  expect(saved[1]).toMatchObject({ id: saved[0]?.id, createdAt: saved[0]?.createdAt, text: model.text });
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
});

test("the copied text joins the earlier ones once, and is found again after reading one of them", async () => {
  const { delegate, earlier, model, draw } = open("");
  await clipboard.setText("First");
  await delegate.paste();
  await delegate.paste();
  expect([model.text, earlier.length]).toEqual(["First", 1]);
  delegate.saveClipBoard();
  delegate.onBackFromHistory({ text: "Old" });
  draw();
  expect([model.text, model.isSaved]).toEqual(["Old", false]);
  // A second earlier text must not overwrite what was put aside: the way back leads to "First",
  // not to "Old".
  delegate.onBackFromHistory({ text: "Older" });
  delegate.backToCurrentClipBoard();
  expect([model.text, model.isSaved, model.originalSource]).toEqual(["First", true, null]);
  delegate.onBackFromHistory({ resetHistory: true });
  expect([model.text, model.clipBoardTextHistory]).toEqual(["First", []]);
});

test("every opening reaches the reading history once, as a text that can be opened again", async () => {
  const { delegate, earlier, read } = open("From a web page");
  await delegate.saveHistoryReader();
  await clipboard.setText("From a web page");
  await delegate.paste();
  delegate.onBackFromHistory({ text: "From a web page" });
  delegate.backToCurrentClipBoard();
  await whenIdle();
  expect(earlier).toHaveLength(1);
  // Four steps leave three records, and each has the id made from the single earlier entry.
  expect(read).toEqual(Array(3).fill(getEarlierTextId(earlier[0]!)));
});

test("an edit is still asked about after a look at an earlier text", async () => {
  const { delegate, edit, answer, saved, navigator } = open("Mine");
  edit((page) => `${page}, edited`);
  // Puts the edited text aside. Its unsaved change has to survive until the return, or `leave`
  // would close without a question.
  delegate.onBackFromHistory({ text: "Old" });
  delegate.backToCurrentClipBoard();
  delegate.leave();
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
  await answer("save");
  expect(saved).toMatchObject([{ text: "Mine, edited" }]);
});

test("no edited text is dropped unasked, be it an earlier one or the one that was put aside", async () => {
  const { delegate, edit, answer, saved, model, navigator, draw } = open("Mine");
  const editShown = () => {
    draw();
    edit((page) => `${page}, edited`);
  };
  editShown();
  delegate.onBackFromHistory({ text: "Old" });
  editShown();
  delegate.backToCurrentClipBoard();
  // Asks again while the question of the line before is still open. The answer below goes to this
  // later one, so "Older" is shown afterwards.
  delegate.onBackFromHistory({ text: "Older" });
  expect(model.text).toBe("Old, edited");
  await answer("save");
  expect(model.text).toBe("Older");

  editShown();
  delegate.leave();
  // Refusing gives up the edit of "Older" only. The text put aside has an unsaved edit as well, so
  // it is shown and asked about before the reader closes.
  await answer("cancel");
  expect(model.text).toBe("Mine, edited");
  expect(navigator.dismissScreen).not.toHaveBeenCalled();
  await answer("save");
  // "Older, edited" is absent because it was refused.
  expect(saved.map(({ text }) => text)).toEqual(["Old, edited", "Mine, edited"]);
  expect(navigator.dismissScreen).toHaveBeenCalledTimes(1);
});

test("a text opens where it was left, unless the reader that it comes from says where", async () => {
  const { delegate, pagesDelegate, layout, draw } = open("");
  const [book, other] = [SAME + SAME, "Another"].map((text) => {
    const source = createTextSource({ text });
    return { ...source, savedClipBoardObj: createSavedText(source) };
  });
  // Takes the arguments of `show` and waits at the end, so that a place that is looked up
  // asynchronously has been applied before the checks.
  const read = async (...opening: Parameters<typeof delegate.show>) => {
    delegate.show(...opening);
    await delegate.saveHistoryReader();
    draw();
    await whenIdle();
  };
  await read(book!);
  pagesDelegate.goToPage(1);
  const { start } = layout.textPagination[1]!;
  await read(other!);
  expect(pagesDelegate.place).toBe(0);
  await read(book!);
  // The other text opened at 0 in between, so this place belongs to the book and was not just left
  // over in the pages delegate.
  expect([pagesDelegate.place, layout.page]).toEqual([start, 1]);

  const onPlace = jest.fn();
  // The given place 0 wins over the remembered `start`. It is a real place, not a missing one, so
  // a test for truth would confuse the two.
  await read(book!, { place: 0, onPlace });
  expect(pagesDelegate.place).toBe(0);
  pagesDelegate.goToPage(1);
  expect(onPlace).toHaveBeenLastCalledWith(start);
});
