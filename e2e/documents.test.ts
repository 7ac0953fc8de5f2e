import { DocumentPage } from "./pages/DocumentPage";
import { LookupPage } from "./pages/LookupPage";
import { TextReaderPage } from "./pages/TextReaderPage";
import { expect, test } from "./test";

test("a learner adds a document, looks a word of it up, and deletes it", async ({ page, signIn }) => {
  const documents = new DocumentPage(page);
  const reader = new TextReaderPage(page);
  await signIn();
  await documents.open();
  await documents.add("River.pdf", ["It is a cold morning, and we drink", "water by the river."]);
  await documents.read();
  await reader.tap("water");
  await expect(new LookupPage(page).meaning).toHaveText("nước");
  await new LookupPage(page).press("CLOSE_LOOKUP_BTN");
  await reader.goBack();

  await documents.listAll();
  await expect(documents.entries).toHaveCount(1);
  await documents.deleteFirst();
  await expect(documents.entries).toHaveCount(0);
});
