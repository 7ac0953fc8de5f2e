/*
 * Reads a pasted text by touch, by keyboard and by search, then checks that the place and the
 * settings outlast leaving the reader. Both journeys paste the same long text and save it under a
 * name, by which they find it on the shelf again.
 */
import { expectAccessible } from "./expectAccessible";
import { Keyboard } from "./pages/Keyboard";
import { LookupPage } from "./pages/LookupPage";
import { TextReaderPage } from "./pages/TextReaderPage";
import { expect, test } from "./test";

/**
 * The 400 short sentences add 6000 characters, which keep the boat many pages away from the water.
 */
const TEXT = `A cold morning. We drink water by the river. ${"Nobody speaks. ".repeat(400)}Then a boat comes.`;

test("a learner reads a text of their own, looks a word up, finds another, and opens the text again", async ({
  page,
  signIn,
}) => {
  const reader = new TextReaderPage(page);
  const lookup = new LookupPage(page);
  await signIn();

  await reader.paste(TEXT);
  await reader.tap("water");
  await expect(lookup.meaning).toHaveText("nước");
  await expectAccessible(page);
  await reader.press("NEXT_WORD");
  await expect(reader.marked).toHaveText("by");
  await lookup.press("CLOSE_LOOKUP_BTN");

  const keys = new Keyboard(page);
  await keys.goTo(page.getByTestId("PAGE_LIST"));
  // From "by", two steps to the right pass "the" and reach "river", which Enter looks up.
  await keys.press("ArrowRight", "ArrowRight", "Enter");
  await expect(page.getByRole("dialog", { name: "river" })).toBeFocused();
  await keys.press("Escape");

  await reader.search("boat");
  await expect(reader.marked).toHaveText("boat");
  await reader.press("BACK_BTN");
  await expect(reader.position).toHaveText("Loc 7 of 7");
  await reader.save("By the river");
  await reader.goBack();

  await reader.openSaved("By the river");
  await expect(reader.position).toHaveText("Loc 7 of 7");
});

test("the reader's settings are there again after a restart", async ({ page, signIn }) => {
  const reader = new TextReaderPage(page);
  const display = ["FONT_SIZE_25", "CARD_COLOR_color_2", "DARK_THEME"];
  const more = ["SCROLLING_MODE", "SHOW_ENGLISH_MEANING", "AUTO_PRONUNCIATION"];
  // Walks through both tabs of the settings in a fixed order and leaves the work on each switch to
  // the caller, so that choosing and checking cover the same ones.
  const visit = async (each: (testID: string) => Promise<unknown>) => {
    await reader.press("READER_SETTINGS_BTN");
    for (const testID of display) await each(testID);
    await reader.press("MORE_TAB");
    for (const testID of more) await each(testID);
  };
  await signIn();
  await reader.paste(TEXT);
  await reader.save("By the river");

  // A setting is sent after it was stored.
  const sent = page.waitForRequest((request) => request.postData()?.includes("autoPronunciation") === true);
  const chosen = new Map<string, boolean>();
  await visit(async (testID) => {
    // Each setting is turned to the opposite of what it was, so the test needs no knowledge of the
    // defaults.
    const checked = !(await page.getByTestId(testID).isChecked());
    chosen.set(testID, checked);
    await reader.press(testID);
    await expect(page.getByTestId(testID)).toBeChecked({ checked });
  });
  // AUTO_PRONUNCIATION is turned last, so its request comes after the other choices, and the
  // reload waits for it.
  await sent;

  await page.reload();
  await reader.openShelf();
  await reader.openSaved("By the river");
  await visit((testID) => expect(page.getByTestId(testID)).toBeChecked({ checked: chosen.get(testID) }));
});
