import { MaterialPage } from "./pages/MaterialPage";
import { PlayListPage } from "./pages/PlayListPage";
import { SignInPage } from "./pages/SignInPage";
import { expect, test } from "./test";

test("a learner finds a video outside the catalogue, and keeps it in a new playlist", async ({ page }) => {
  const signIn = new SignInPage(page);
  const playLists = new PlayListPage(page);
  await signIn.open();
  await signIn.signIn("linh@example.com", "learn-more");
  await new MaterialPage(page).open();

  await playLists.search("whales");
  await playLists.open("Why whales sing");
  await playLists.saveToNewList("Animals");
  await expect(playLists.videos).toContainText("Why whales sing");
});
