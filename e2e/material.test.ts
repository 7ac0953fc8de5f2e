/*
 * Learners browse the videos and collections through MaterialPage: by topic, by search, by level,
 * and with a server that no longer answers. Each journey signs in and opens the tab itself, so
 * none depends on another.
 */
import { expectAccessible } from "./expectAccessible";
import { MaterialPage } from "./pages/MaterialPage";
import { expect, test } from "./test";

test("a learner says what they like, watches a collection and finds a video", async ({ page, signIn }) => {
  const material = new MaterialPage(page);
  await signIn();
  await material.open();
  await expect(material.getTopic("11")).toContainText("Why whales sing");
  await expectAccessible(page);

  await material.openCollection("out-and-about");
  await material.watchFirst();
  await expect(material.watched).toContainText("Breakfast at the corner café");

  await material.search("train");
  await expect(material.hits).toContainText("The last train to the coast");
  await expectAccessible(page);
});

test("a learner narrows the collections by level", async ({ page, signIn }) => {
  const material = new MaterialPage(page);
  await signIn();
  await material.open();
  await material.press("COLLECTION_LIST_ALL_BTN");
  // The list is sought within this screen, as the tab itself has one with the same test id.
  const collections = page.getByTestId("COURSE_OLD_SCREEN").getByTestId("COLLECTION_LIST");
  await expect(collections).toContainText("Curious minds");
  await expectAccessible(page);

  await material.press("FILTER_BTN");
  await material.press("LEVEL_5");
  await material.press("SHOW_COLLECTIONS_BTN");
  // Waiting for a collection that fits comes first; an empty list would also pass the check that
  // the other one is gone.
  await expect(collections).toContainText("Sure of yourself");
  await expect(collections).not.toContainText("Curious minds");
});

test("the feed is loaded ahead, so that the tab opens filled even when the server is slow", async ({
  page,
  signIn,
}) => {
  // Signing in counts too, and takes long on a busy machine: only the journey's own time limit holds.
  const loaded = page.waitForResponse(/get-video-courses/, { timeout: 0 });
  await signIn();
  await loaded;
  // A handler that does nothing leaves later requests without an answer, so what the tab shows
  // must come from the reply already received.
  await page.route(/get-video-courses/, () => {});
  await new MaterialPage(page).open();
  await expect(page.getByTestId("COLLECTION_LIST")).toContainText("Out and about");
});
