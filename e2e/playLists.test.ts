import { MaterialPage } from "./pages/MaterialPage";
import { PlayListPage } from "./pages/PlayListPage";
import { expect, test } from "./test";

test("a learner finds a video outside the catalogue, and keeps it in a new playlist", async ({
  page,
  signIn,
}) => {
  const playLists = new PlayListPage(page);
  await signIn();
  await new MaterialPage(page).open();

  await playLists.search("whales");
  await playLists.open("Why whales sing");
  await playLists.saveToNewList("Animals");
  await expect(playLists.videos).toContainText("Why whales sing");
});
