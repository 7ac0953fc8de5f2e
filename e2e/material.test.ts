import { MaterialPage } from "./pages/MaterialPage";
import { SignInPage } from "./pages/SignInPage";
import { expect, test } from "./test";

test("a learner says what they like, watches a collection and finds a video", async ({ page }) => {
  const signIn = new SignInPage(page);
  const material = new MaterialPage(page);
  await signIn.open();
  await signIn.signIn("linh@example.com", "learn-more");
  await material.open();
  await expect(material.getTopic("11")).toContainText("Why whales sing");

  await material.openCollection("out-and-about");
  await material.watchNext();
  await expect(material.watched).toContainText("Breakfast at the corner café");

  await material.search("train");
  await expect(material.hits).toContainText("The last train to the coast");
});
