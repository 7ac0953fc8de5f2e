/*
 * Tests the reader for web articles: looking up words, bookmarks, links, failed loads, and the
 * learner's own websites. Several tests use `serveArticle` to answer for the news service with
 * content of their own, which may be hostile, Japanese or very long. The addresses it collects
 * tell which articles the app asked for and which it still had.
 */
import type { Page } from "@playwright/test";
import { expectAccessible } from "./expectAccessible";
import { LookupPage } from "./pages/LookupPage";
import { MaterialPage } from "./pages/MaterialPage";
import { WebReaderPage } from "./pages/WebReaderPage";
import { expect, test } from "./test";

// The signs of the suggested sites lie outside, where tests don't go. An article too long to sync is reported.
test.use({ expectedErrors: [/Failed to load resource|Writing wend_set_extra_data/] });

const CATS = "https://stranger.example/cats";

/** Lets the news service know an article at every address. Gives the addresses that it is asked for. */
async function serveArticle(page: Page, content: string): Promise<(string | null)[]> {
  // The caller gets this very array, and the route goes on adding to it afterwards, so a test can
  // poll it. An entry is null if a request names no address.
  const asked: (string | null)[] = [];
  await page.route("**/getcontent?*", (route) => {
    asked.push(new URL(route.request().url()).searchParams.get("url"));
    return route.fulfill({ json: { title: "Cats", content, image: "" } });
  });
  return asked;
}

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
  // Moves the card on to the next word of the article, where "British" follows "young".
  await reader.press("NEXT_WORD");
  await expect(lookup.card).toContainText("British");
  await reader.press("CLOSE_LOOKUP_BTN");

  await reader.press("BOOKMARK_BTN");
  await reader.press("SAVE_BOOKMARK_BTN");
  await page.getByTestId("BOOKMARK_NAME_INPUT").fill("Old phones");
  await reader.press("SAVE_BTN");
  await expect(page.getByTestId("BOOKMARK_NAME_INPUT")).toBeHidden();
  await reader.goBack();

  // Starts from an empty reader, so that the article can only come from the bookmark and not from
  // what was open before.
  await reader.openEmpty();
  await reader.press("MY_BOOKMARKS_BTN");
  await reader.bookmarks.getByText("Old phones").click();
  await expect(reader.article).toContainText("Papworth");
  await expectAccessible(page);
});

test("a hostile article can be read, but neither leads away by itself nor speaks to the app", async ({
  page,
  signIn,
}) => {
  const reader = new WebReaderPage(page);
  const lookup = new LookupPage(page);
  // The script would empty the page and the refresh would leave it, so the sentence about the cat
  // stays only if neither takes effect. Tapping "young" further down would set off the `onclick`.
  // The plain link at the end is harmless and must still work.
  const content = `<meta http-equiv="refresh" content="0;url=https://evil.example/">
    <p onclick="document.body.remove()">A young cat sleeps.</p><script>document.body.remove()</script>
    <iframe src="https://evil.example/"></iframe><form action="https://evil.example/"><input></form>
    <p><a href="https://friend.example/dogs">Dogs</a></p>`;
  const asked = await serveArticle(page, content);
  await signIn();
  await new MaterialPage(page).open();
  await reader.openAddress("https://stranger.example/cats");
  await expect(reader.article).toContainText("A young cat sleeps.");
  await expect(reader.article.locator("meta, script, iframe, form, input, [onclick]")).toHaveCount(0);

  // What a page would say that had got into the article's place all the same.
  await reader.article.evaluate(() => {
    // If this message made the app load an article, the address would turn up in `asked`, which at
    // the end must hold just the two pages that the learner opened.
    const message = { actionType: "GET_RESOURCES", data: { url: "https://evil.example/" } };
    parent.postMessage(JSON.stringify(message), "*");
  });
  await reader.tap("young");
  await expect(lookup.card).toContainText("young");
  await reader.press("CLOSE_LOOKUP_BTN");
  await reader.article.getByRole("link").click();
  await expect.poll(() => asked).toEqual(["https://stranger.example/cats", "https://friend.example/dogs"]);
});

test("a word is looked up without the reading that stands above it", async ({ page, signIn }) => {
  const reader = new WebReaderPage(page);
  // In the markup the reading おお stands between 大 and きい. Tapping きい must therefore join the text
  // across the ruby element and leave the reading out, which gives 大きい.
  await serveArticle(page, "<p><ruby>大<rt>おお</rt></ruby>きい<ruby>犬<rt>いぬ</rt></ruby>がいます。</p>");
  await signIn();
  await new MaterialPage(page).open();
  await reader.openAddress(CATS);
  await reader.tap("きい");
  await expect(new LookupPage(page).card).toContainText("大きい");
});

test("links lead to their place or page, or are looked up, as the learner has chosen", async ({
  page,
  signIn,
}) => {
  const reader = new WebReaderPage(page);
  const lookup = new LookupPage(page);
  // Sixty paragraphs push the end out of view, so it can be in the viewport only if the link has
  // scrolled there.
  const filler = "<p>And so on.</p>".repeat(60);
  const asked = await serveArticle(
    page,
    `<p>A young cat fears <a href="/dogs">dogs</a>. <a href="#end">Summary</a></p>${filler}<p id="end">The end</p>`,
  );
  const chooseMode = async (mode: string) => {
    await reader.press("LOOKUP_MODE_BTN");
    await reader.press(mode);
    await expect(page.getByTestId("LOOKUP_MENU")).toBeHidden();
  };
  await signIn();
  await new MaterialPage(page).open();
  await reader.openAddress(CATS);

  await reader.article.getByText("Summary").click();
  await expect(reader.article.getByText("The end")).toBeInViewport();

  await chooseMode("LOOKUP_LINKS");
  await reader.article.getByText("dogs").click();
  await expect(lookup.card).toContainText("dogs");
  await reader.press("CLOSE_LOOKUP_BTN");
  // The touch on "dogs" looked the link up without following it, so the first article is still the
  // only one asked for.
  expect(asked).toEqual([CATS]);

  await chooseMode("LOOKUP_OFF");
  await reader.tap("young");
  await reader.article.getByText("dogs").click();
  // `/dogs` must be resolved against the address of the article, not that of the app. Waiting for
  // this request also gives a card wrongly opened by the tap on "young" time to appear before the
  // next check.
  await expect.poll(() => asked).toEqual([CATS, "https://stranger.example/dogs"]);
  await expect(lookup.card).toBeHidden();

  await chooseMode("LOOKUP_TEXT");
  await reader.press("PREVIOUS_PAGE");
  // Waits until the article is back, as "young" stands in both and a tap could otherwise hit the
  // page being left.
  await expect(page.getByTestId("RELOAD_BTN")).toBeVisible();
  await reader.tap("young");
  await expect(lookup.card).toContainText("young");
  // The first article was still at hand.
  expect(asked).toHaveLength(2);
});

test("a page that didn't load says why and can be tried again, and one too long to sync says so", async ({
  page,
  context,
  signIn,
}) => {
  const reader = new WebReaderPage(page);
  await signIn();
  await new MaterialPage(page).open();
  // `serveArticle` is called only further down, so this first attempt finds no article and ends
  // with an error.
  await reader.openAddress(CATS);
  await expect(page.getByTestId("OPEN_OUTSIDE_BTN")).toBeVisible();

  // The same button now fails for another reason, and the message must change with it.
  await context.setOffline(true);
  await page.getByTestId("ERROR").getByRole("button").click();
  await expect(page.getByTestId("NO_INTERNET")).toContainText("No internet connection");

  await context.setOffline(false);
  // 5000 times 14 characters make 70,000, which is too long to sync. The route must be in place
  // before the page is refreshed.
  await serveArticle(page, `<p>${"A cat sleeps. ".repeat(5000)}</p>`);
  await page.getByText("Refresh").click();
  await reader.press("BOOKMARK_BTN");
  await expect(page.getByTestId("BOOKMARK_MENU").getByRole("heading")).toHaveText("Cats");
  await expectAccessible(page);
  await reader.press("SAVE_BOOKMARK_BTN");
  await reader.press("SAVE_BTN");
  await expect(page.getByText("Saved on this device only")).toBeVisible();
});

test("a learner adds a website with a picture, renames it, and deletes it after a question", async ({
  page,
  signIn,
}) => {
  const reader = new WebReaderPage(page);
  // The ID ends in the chosen picture, not in the name, so the locator still finds the site after
  // it is renamed. It is evaluated afresh at each use and may be created before the site exists.
  const site = page.getByTestId("SITE_whale");
  await signIn();
  await new MaterialPage(page).open();
  await reader.openEmpty();
  await reader.press("MANAGE_SITES_BTN");
  await reader.press("ADD_BTN");
  const box = page.getByTestId("SITE_INPUT");
  await box.fill("sea.example.com");
  await box.press("Enter");
  await reader.press("ADD_SITE_BTN");
  await reader.press("SITE_PICTURE_BTN");
  await reader.press("TEMPLATE_BTN");
  await reader.press("SITE_TEMPLATE_whale");
  await reader.press("SAVE_BTN");
  await expect(box).toBeHidden();
  await expectAccessible(page);

  await page.getByLabel("Edit sea.example.com").click();
  await page.getByTestId("SITE_TITLE_INPUT").fill("The sea");
  await reader.press("SAVE_BTN");
  await expect(site).toContainText("The sea");

  await page.getByLabel("Edit The sea").click();
  // The first question is cancelled. That the button can be pressed again shows that the site is
  // still there and its screen still open.
  await reader.press("DELETE_SITE_BTN");
  await reader.press("CANCEL_BTN");
  await reader.press("DELETE_SITE_BTN");
  await reader.press("OKAY_BTN");
  await expect(page.getByTestId("EDIT_SITE_SCREEN")).toBeHidden();
  await expect(site).toBeHidden();
});
