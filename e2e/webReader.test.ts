import { LookupPage } from "./pages/LookupPage";
import { MaterialPage } from "./pages/MaterialPage";
import { WebReaderPage } from "./pages/WebReaderPage";
import { expect, test } from "./test";

// The signs of the suggested sites lie outside, where tests don't go.
test.use({ expectedErrors: [/Failed to load resource/] });

test("a learner reads an article of the news, looks words up in it, and finds it again by its bookmark", async ({
  page,
  signIn,
}) => {
  const reader = new WebReaderPage(page);
  const lookup = new LookupPage(page);
  await signIn();

  await new MaterialPage(page).open();
  await reader.openNews("The first text message");
  await reader.tap("young");
  await expect(lookup.card).toContainText("young");
  await reader.press("NEXT_WORD");
  await expect(lookup.card).toContainText("british");
  await reader.press("CLOSE_LOOKUP_BTN");

  await reader.press("BOOKMARK_BTN");
  await reader.press("SAVE_BOOKMARK_BTN");
  await page.getByTestId("BOOKMARK_NAME_INPUT").fill("Old phones");
  await reader.press("SAVE_BTN");
  await reader.goBack();

  await reader.openEmpty();
  await reader.press("MY_BOOKMARKS_BTN");
  await reader.bookmarks.getByText("Old phones").click();
  await expect(reader.article).toContainText("Papworth");
});
