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

test("a hostile article can be read, but neither leads away by itself nor speaks to the app", async ({
  page,
  signIn,
}) => {
  const reader = new WebReaderPage(page);
  const lookup = new LookupPage(page);
  const asked: (string | null)[] = [];
  const content = `<meta http-equiv="refresh" content="0;url=https://evil.example/">
    <p onclick="document.body.remove()">A young cat sleeps.</p><script>document.body.remove()</script>
    <iframe src="https://evil.example/"></iframe><form action="https://evil.example/"><input></form>
    <p><a href="https://friend.example/dogs">Dogs</a></p>`;
  await page.route("**/getcontent?*", (route) => {
    asked.push(new URL(route.request().url()).searchParams.get("url"));
    return route.fulfill({ json: { title: "Cats", content, image: "" } });
  });
  await signIn();
  await new MaterialPage(page).open();
  await reader.openAddress("https://stranger.example/cats");
  await expect(reader.article).toContainText("A young cat sleeps.");
  await expect(reader.article.locator("meta, script, iframe, form, input, [onclick]")).toHaveCount(0);

  // What a page would say that had got into the article's place all the same.
  await reader.article.evaluate(() => {
    const message = { actionType: "GET_RESOURCES", data: { url: "https://evil.example/" } };
    parent.postMessage(JSON.stringify(message), "*");
  });
  await reader.tap("young");
  await expect(lookup.card).toContainText("young");
  await reader.press("CLOSE_LOOKUP_BTN");
  await reader.article.getByRole("link").click();
  await expect.poll(() => asked).toEqual(["https://stranger.example/cats", "https://friend.example/dogs"]);
});
