/*
 * Times a device's first download of a large account, then the upload of terms added on that
 * device, both against a running local server. Afterwards the same rows are read back from the
 * device's database and written into a bare one, and that time is the divisor of each ratio. The
 * steps build on each other: the upload starts from the downloaded state, and the plain copy needs
 * both batches in the device's tables.
 */
import { SetBuilder } from "@/database/builders/SetBuilder";
import { createSyncDevice } from "@/database/testing/createSyncDevice";
import { createServer } from "../local-server/createServer";
import { createReferenceAccount } from "./tools/createReferenceAccount";
import { measure } from "./tools/measure";
import type { Row } from "./tools/Row";
import { createReferenceTerms } from "./tools/referenceTerms";
import { createPlainDatabase, writePlainly } from "./tools/writePlainly";

export const name =
  "Synchronising (the server's work included), against writing the same rows plainly into the app's tables";

export async function run(): Promise<Row[]> {
  const added = createReferenceTerms(2000);
  const server = await createServer();
  const { token, userId } = await createReferenceAccount(server.url, 10_000);
  const device = await createSyncDevice({ token, userId, serverUrl: server.url });
  const { userDb, models } = device;
  try {
    // One lap, as a second start would find the terms already stored.
    const download = await measure(device.start, 1);
    const { rows: downloaded } = await userDb.executeSql<{ vocabularyId: string }>(
      "SELECT vocabularyId FROM wend_vocabulary",
    );
    // A download that stopped early would pass for a fast one.
    if (downloaded.length < 10_000) throw new Error(`Only ${downloaded.length} terms have arrived.`);

    const { setId } = new SetBuilder().build(userId, { learningLanguageCode: "en" });
    await userDb.transaction((transaction) => {
      const pairs = added.map((term) => [term, setId] as const);
      models.vocabularyModel.insertMultipleVocabulary(transaction, pairs, "local", {
        doNotPublishEvent: true,
      });
    });
    const upload = await measure(async () => {
      if (!(await device.synchronise())) throw new Error("The upload has failed.");
    }, 1);

    const plain = await createPlainDatabase(userDb);
    // One after the other, in the device's order: the 2,000 terms go into tables that already hold
    // the download.
    const [plainDownload, plainUpload] = [
      await writePlainly(plain, userDb, downloaded),
      await writePlainly(plain, userDb, added),
    ];
    plain.close();
    return [
      { name: "a first download of 10,000 terms", ms: download, ratio: download / plainDownload },
      { name: "an upload of 2,000 terms, which then come back", ms: upload, ratio: upload / plainUpload },
    ];
  } finally {
    await device.stop();
    await server.close();
  }
}
