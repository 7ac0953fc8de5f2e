import { SetBuilder } from "@/database/builders/SetBuilder";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import { createSyncDevice } from "@/database/testing/createSyncDevice";
import { createDatabasePlatform } from "@/platform/database/index.node";
import { createServer } from "../local-server/createServer";
import { measure } from "./tools/measure";

export const name =
  "Synchronising with the local server, against writing the same rows with plain statements";

const SET_ID = "me_en_any";
const builder = new VocabularyBuilder();
const createTerms = (count: number, from: string) =>
  Array.from({ length: count }, (_, index) =>
    builder.build({
      vocabularyText: `${from} ${index}`,
      definitions: [{ meaning: "a round fruit with red, green or yellow skin", source: "user" }],
      category: { categoryName: "Food" },
    }),
  );

/** The bare cost of as many terms, each with a meaning and a category. */
async function writeBare(count: number): Promise<number> {
  const database = createDatabasePlatform().createDatabase();
  await database.open("bare");
  for (const table of ["term", "meaning", "category"]) {
    await database.executeSql(`CREATE TABLE ${table} (id TEXT PRIMARY KEY, text TEXT, createdAt INTEGER)`);
  }
  return measure(
    () =>
      database.transaction((transaction) => {
        for (let index = 0; index < count; index++) {
          for (const table of ["term", "meaning", "category"]) {
            transaction.executeSql(`INSERT INTO ${table} VALUES (?, ?, ?)`, [`${index}`, `word ${index}`, 1]);
          }
        }
      }),
    1,
  );
}

export async function run() {
  const server = await createServer();
  const reply = await fetch(`${server.url}/api/sign-up`, {
    method: "POST",
    body: JSON.stringify({ email: "bench@example.com", password: "password" }),
  });
  const { accessToken: token, currentUser } = await reply.json();
  const open = () => createSyncDevice({ token, userId: currentUser.userId, serverUrl: server.url });

  const phone = await open();
  await phone.start();
  const set = { setName: "English", learningLanguageCode: "en", translatedToLanguageCode: "vi" };
  const addTerms = (count: number, from: string) =>
    phone.userDb.transaction((transaction) => {
      const pairs = createTerms(count, from).map((term) => [term, SET_ID] as const);
      phone.models.vocabularyModel.insertMultipleVocabulary(transaction, pairs, "local", {
        doNotPublishEvent: true,
      });
    });
  await phone.userDb.transaction((transaction) =>
    phone.models.setModel.insertSet(transaction, new SetBuilder().build("me", set), "local"),
  );
  await phone.synchronise();

  await addTerms(2000, "first");
  const upload = await measure(phone.synchronise, 1);
  await addTerms(8000, "second");
  await phone.synchronise();
  await phone.stop();

  const tablet = await open();
  const download = await measure(tablet.start, 1);
  const { rows } = await tablet.userDb.executeSql<{ count: number }>(
    "SELECT count(*) AS count FROM wend_vocabulary",
  );
  if (rows[0]?.count !== 10_000) throw new Error(`Only ${rows[0]?.count} terms have arrived.`);
  await tablet.stop();
  await server.close();
  return [
    { name: "a first download of 10,000 terms", ms: download, ratio: download / (await writeBare(10_000)) },
    { name: "an upload of 2,000 terms", ms: upload, ratio: upload / (await writeBare(2000)) },
  ];
}
