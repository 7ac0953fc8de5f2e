/*
 * Runs the import delegate against a fake screen and the platform's files, then looks at the
 * model, the name handed to the reader and what lies in the folders. The tests work on the same
 * paths, so what one of them stores can still be there for the next: the second test lists the
 * folder first and compares with that list instead of an empty one. The last test leaves the
 * delegate out and moves shared documents directly.
 */
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { getDocumentFolder, takeSharedDocuments } from "../documentFolder";
import {
  ObservableUploadPdfLightBox,
  UploadPdfLightBoxScreenDelegate,
} from "./UploadPdfLightBoxScreenDelegate";

/**
 * Belongs to the same user id that bring() puts into the store, otherwise the listings would look
 * into another folder.
 */
const DOCUMENTS = getDocumentFolder("ann");

/**
 * Gives the name that goToPdf got, or undefined when the import never reached 100.
 */
async function bring(name: string, text: string, isCancelled = false) {
  await files.write("cache/picked", text);
  const model = new ObservableUploadPdfLightBox();
  const goToPdf = jest.fn();
  const delegate = new UploadPdfLightBoxScreenDelegate(
    createFakeScreen({
      eventBus: createTestCore({}).bus,
      observableScreen: model,
      passedProps: { pdf: { name, uri: await files.getUri("cache/picked") }, goToPdf },
      rootStore: { userStore: { currentUser: { userId: "ann" } } },
    }),
  );
  const importing = delegate.import();
  // By now import() has run up to its first await, the copying, so the abort comes while the work
  // is under way.
  if (isCancelled) delegate.cancel();
  await importing;
  // Progress is scaled to 99 at most, and 100 is set after the move, so the name is known here.
  if (model.percent === 100) delegate.open();
  return { model, opened: goToPdf.mock.calls[0]?.[0] };
}

test("a document is kept under its name, beside another one of that name", async () => {
  setFailureReporter(() => {});
  expect((await bring("A 100% true story.pdf", "first")).opened).toBe("A 100% true story.pdf");
  expect((await bring("A 100% true story.pdf", "second")).opened).toBe("A 100% true story (2).pdf");
  // The slashes turn into spaces, which keeps the document inside the folder.
  expect((await bring("../../out", "third")).opened).toBe(".. .. out.pdf");
  expect(await files.readText(`${DOCUMENTS}/A 100% true story.pdf`)).toBe("first");
});

test("scanned pages, broken files and a cancelled import leave nothing behind", async () => {
  setFailureReporter(() => {});
  const before = await files.list(DOCUMENTS);
  expect((await bring("scan.pdf", " \n")).model.problem).toBe("scan");
  expect((await bring("broken.pdf", "broken")).model.problem).toBe("unreadable");
  expect((await bring("locked.pdf", "locked")).model.problem).toBe("locked");
  expect((await bring("slow.pdf", "text", true)).model.percent).toBe(0);
  expect(await files.list(DOCUMENTS)).toEqual(before);
  // The picked file belongs to whoever gave it and stays; the copy with the random name is deleted
  // on each way out.
  expect(await files.list("cache")).toEqual(["picked"]);
});

test("documents of earlier versions stay with the learner who is signed in first", async () => {
  await files.write("documents/pdf/River.pdf", "old");
  await files.write(`${getDocumentFolder("ben")}/River.pdf`, "new");
  // The calls are awaited one after the other: ben takes the shared document, and nothing is left
  // for cat.
  expect([await takeSharedDocuments("ben"), await takeSharedDocuments("cat")]).toEqual([true, false]);
  expect(await files.list(getDocumentFolder("ben"))).toEqual(["River (2).pdf", "River.pdf"]);
  expect(await files.list(getDocumentFolder("cat"))).toEqual([]);
});
