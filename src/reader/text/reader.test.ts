/*
 * Exercises the delegates of the text reader without drawing anything. Each test opens its own
 * reader on a short text, calls the delegates as the screen would, and then reads the outcome from
 * the model, the layout and the list of look-ups. Speech is replaced where a test needs to decide
 * when a sentence ends.
 */
import { runInAction } from "mobx";
import { whenIdle } from "@/core/testing/whenIdle";
import { speech } from "@/platform/speech/index.node";
import { ClipboardReaderState } from "./ObservableClipboardReaderScreen";
import { openTextReader } from "./testing/openTextReader";

/**
 * The tests count its words and sentences and rely on where its pages break: "one" stands on page
 * 0 and "there" on page 1. A changed word or length moves the expected results.
 */
const TEXT = "Tom saw a cat, an old one. It sat by the door! Why there? Nobody knew.";

test("steps go from word to word, past marks and across pages", () => {
  const { selectionDelegate, model, layout, lookedUp, getSelected } = openTextReader(TEXT);
  // The methods can be taken off the delegate because they are arrow functions and keep their
  // `this`.
  const { setPosition, changeEachWord } = selectionDelegate;
  setPosition(TEXT.indexOf("cat") + 1);
  expect(lookedUp[0]).toMatchObject({ text: "cat", lookUp: true, context: "Tom saw a cat, an old one." });
  changeEachWord(true);
  expect(getSelected()).toBe("an");
  setPosition(TEXT.indexOf("sat"));
  // Five steps: by, the, door, Why, there. The seven steps back below pass Why, door, the, by, sat
  // and It before they reach "one".
  for (const _ of "12345") changeEachWord(true);
  expect([getSelected(), layout.page]).toEqual(["there", 1]);
  for (const _ of "1234567") changeEachWord(false);
  expect([getSelected(), layout.page]).toEqual(["one", 0]);
  // A comma belongs to no word, so this touch clears the selection.
  setPosition(TEXT.indexOf(","));
  expect([model.selection, model.readerState]).toEqual([null, ClipboardReaderState.NORMAL_STATE]);
});

test("a selection grows and shrinks by words, and widens to its sentence and back", () => {
  const { selectionDelegate, lookedUp, model, getSelected } = openTextReader(TEXT);
  const { setPosition, selectMultipleWord, clickTranslateParagraph } = selectionDelegate;
  setPosition(TEXT.indexOf("door"));
  selectMultipleWord(true);
  selectMultipleWord(true);
  expect([getSelected(), model.showContextMenu]).toEqual(["door! Why there", true]);
  selectMultipleWord(false);
  selectMultipleWord(false);
  expect(getSelected()).toBe("door");
  // Only one word is left, so there is nothing to leave out: the selection steps back to "the" and
  // looks it up.
  selectMultipleWord(false);
  expect([getSelected(), lookedUp.at(-1)?.text]).toEqual(["the", "the"]);
  setPosition(TEXT.indexOf("door"));
  clickTranslateParagraph();
  expect(getSelected()).toBe("It sat by the door!");
  expect(lookedUp.at(-1)).toMatchObject({ translateParagraph: true, text: "It sat by the door!" });
  clickTranslateParagraph();
  expect(getSelected()).toBe("door");
});

test("a finger that selects backwards marks whole words", () => {
  const { selectionDelegate, getSelected } = openTextReader(TEXT);
  expect(selectionDelegate.startSelecting(TEXT.indexOf(","))).toBe(false);
  selectionDelegate.startSelecting(TEXT.indexOf("sat") + 2);
  // The finger goes from the last letter of "sat" back into "old". The word at which it began
  // stays in the selection, which runs from the start of "old" at 18 to the end of "sat" at 33.
  selectionDelegate.extendSelecting(TEXT.indexOf("old") + 1);
  selectionDelegate.endSelecting();
  expect(getSelected()).toBe("old one. It sat");
});

test("reading aloud marks the words, turns the pages, and waits while a word is looked up", async () => {
  const { readAloudDelegate, selectionDelegate, model, layout, getSelected } = openTextReader(TEXT);
  const said: string[] = [];
  let finish = () => {};
  // Each call reports its first character as spoken and then stays open until `finish` is called.
  // `finish` belongs to the latest sentence only.
  const speak = jest.spyOn(speech, "speak").mockImplementation((sentence, _, options) => {
    said.push(sentence);
    options?.onWord?.(0, 1);
    return new Promise((resolve) => {
      finish = resolve;
    });
  });
  const goOn = async () => {
    finish();
    await whenIdle();
  };
  selectionDelegate.setPosition(TEXT.indexOf("an old"));
  readAloudDelegate.readPage();
  await whenIdle();
  // Reading begins at the marked word, so the first sentence is cut to "an old one.", and the
  // single reported character marks the whole word "an".
  expect([said, getSelected()]).toEqual([["an old one."], "an"]);

  await goOn();
  selectionDelegate.setPosition(TEXT.indexOf("door"));
  // The second sentence ends while the card for "door" is open. Nothing new is said until the card
  // is closed, and then the interrupted sentence is said again from its start.
  await goOn();
  expect([said.length, getSelected()]).toEqual([2, "door"]);
  selectionDelegate.closePopup();
  await whenIdle();
  expect(said.slice(1)).toEqual(["It sat by the door!", "It sat by the door!"]);

  await goOn();
  await goOn();
  expect([said.at(-1), layout.page]).toEqual(["Nobody knew.", 1]);
  // After the last sentence the reading switches itself off and takes its mark away.
  await goOn();
  expect([model.isReadAudio, model.selection]).toEqual([false, null]);
  speak.mockRestore();
});

test("while listening without look-ups, a touch changes nothing", async () => {
  const { readAloudDelegate, selectionDelegate, model, lookedUp } = openTextReader(TEXT);
  runInAction(() => {
    model.popupAudio = false;
  });
  readAloudDelegate.readPage();
  selectionDelegate.setPosition(5);
  expect([model.isReadAudio, lookedUp]).toEqual([true, []]);
  readAloudDelegate.stopAudio();
  expect(model.isReadAudio).toBe(false);
});

// The numbers are the offsets at which the found places start. In the first case "the" counts at 0
// and 17, but not inside "other" or "there".
test.each([
  ["whole words in any case", "The other there. THE end", "the", [0, 17]],
  ["words that end with a mark", "Why (not)? Why not", "(not)?", [4]],
  ["words across a line break", "an old\nman", "old man", [3]],
  ["letters with accents", "né né née", "né", [0, 3]],
  ["scripts without spaces", "我喜欢猫", "喜欢", [1]],
  ["a word with a hyphen", "a well-known e-mail, -1", "e-mail", [13]],
  ["a word between Chinese ones", "我用iPhone看书", "iphone", [2]],
  ["nothing for a blank", "a b", " ", []],
])("a search finds %s", (_, text, sought, places) => {
  const { searchDelegate, model } = openTextReader(text);
  searchDelegate.searchWord(sought);
  expect(model.searchResult.map(({ range }) => range.start)).toEqual(places);
  // The marked part of each snippet must be the sought words. This holds across a line break too,
  // because the snippet has a plain space in its place.
  for (const { text: snippet, startIndexHighlight, endIndexHighlight } of model.searchResult)
    expect(snippet.slice(startIndexHighlight, endIndexHighlight).toLowerCase()).toBe(sought.toLowerCase());
});

test("accents are found however they are written, and the place is that of the text", () => {
  // The three spellings differ in length. Decomposed, "Ở" takes three characters, so the first
  // "Huế" covers 4 to 9 of the text, though it covers 2 to 5 once the letters are composed.
  const text = `${"Ở Huế".normalize("NFD")}, Huê\u0301 và Huế`;
  const { searchDelegate, model } = openTextReader(text);
  for (const sought of ["Huế", "Huế".normalize("NFD")]) {
    searchDelegate.searchWord(sought);
    const found = model.searchResult.map(({ range }) => text.slice(range.start, range.end).normalize());
    expect(found).toEqual(["Huế", "Huế", "Huế"]);
  }
});

test("a result in Chinese begins just before the found word", () => {
  const { searchDelegate, model } = openTextReader(`${"今天天气很好，".repeat(30)}我们吃晚饭。`);
  searchDelegate.searchWord("晚饭");
  // Scripts without spaces get eight characters before the found word, here "天气很好，我们吃", so the
  // highlight starts at 8.
  expect(model.searchResult).toMatchObject([{ text: "天气很好，我们吃晚饭。", startIndexHighlight: 8 }]);
});

test("with paragraph translation a tap takes the sentence, and the card stands below its last line", () => {
  const { selectionDelegate, model, layout, lookedUp } = openTextReader(TEXT);
  runInAction(() => {
    model.translateParagraph = true;
  });
  selectionDelegate.setPosition(0);
  expect(lookedUp).toMatchObject([{ text: "Tom saw a cat, an old one.", translateParagraph: true }]);
  // The bound of two line heights rules out a card placed directly under the tapped first line.
  expect(lookedUp[0]?.top).toBeGreaterThanOrEqual(layout.top + 2 * layout.lineHeight);
});

test("found places are shown one after the other, on their pages", () => {
  const { searchDelegate, layout, getSelected, model } = openTextReader(`${TEXT} ${TEXT}`);
  searchDelegate.searchWord("cat");
  searchDelegate.openResult(0);
  expect([getSelected(), layout.page]).toEqual(["cat", 0]);
  searchDelegate.goToNextSearchIndex();
  // There are only two places, so the second call finds no result and the index stays at 1.
  searchDelegate.goToNextSearchIndex();
  expect([model.indexSearch, layout.page]).toEqual([1, 2]);
  searchDelegate.cancelSearchFromHeader();
  expect(model).toMatchObject({ isSearch: false, selection: null, searchResult: [] });
});
