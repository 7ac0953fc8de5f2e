/*
 * Runs uploads and downloads against a real test server, through the same routes that a device
 * calls. One server serves all the tests, while each test signs up a new learner and so starts
 * without records. The helpers send the current token, so replacing it changes who is asking. The
 * tests cover merging, acknowledgement, paging, a clock set back, separation of learners, repeated
 * lesson results and the seeded sample account.
 */
import { SetStatus } from "@/core/enums/SetStatus";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import {
  DownloadSetsResponseResolver,
  DownloadVocabularyResponseResolver,
  GetStatisticsResponseResolver,
} from "@/validation/answers";
import { sampleAccount } from "../sampleAccount";
import { startTestServer, type TestServer } from "../testing/startTestServer";

let server: TestServer;
let token: string;
/**
 * Makes each address unique, since accounts stay on the shared server from one test to the next.
 */
let learners = 0;

beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

beforeEach(async () => {
  learners += 1;
  ({ token } = await server.signUp(`learner${learners}@example.com`));
});

const time = "2025-05-01T08:00:00.000Z";
const times = { createdAt: time, updatedAt: time, updatedStatusAt: time };
/**
 * Terms are kept only when their set is stored, so the tests upload this one first.
 */
const english = {
  setId: "english",
  setName: "English",
  learningLanguageCode: "en",
  translatedToLanguageCode: "vi",
  setStatus: SetStatus.ACTIVE,
  ...times,
};
/**
 * A complete new term. Its lists are left out, because storing fills in empty ones.
 */
const term = (vocabularyId: string) => ({
  vocabularyId,
  vocabularyText: vocabularyId,
  vocabularyStatus: VocabularyStatus.ACTIVE,
  level: 0,
  lastLearnedAt: null,
  ...times,
});

/**
 * Gives back the receipt, so that a test can see which ids were acknowledged.
 */
const uploadSets = async (...setList: object[]) =>
  (await server.call("POST /api/upload-sets", { token, body: { setList } })).body;

const uploadTerms = async (
  vocabularyList: { vocabularyId: string; [field: string]: unknown }[],
  setId = "english",
) => {
  // The set of a term travels beside it in a pair, not as a field of the term.
  const vocabularySetIdPairs = vocabularyList.map(({ vocabularyId }) => [vocabularyId, setId]);
  const body = { vocabularyList, vocabularySetIdPairs };
  return (await server.call("POST /api/upload-vocabulary", { token, body })).body;
};

/**
 * Resolving also turns the ISO texts into dates, which the tests below compare and send back.
 */
const downloadTerms = async (query: string) => {
  const { body } = await server.call(`GET /api/download-vocabulary?${query}`, { token });
  return new DownloadVocabularyResponseResolver().resolve(body, true);
};

test("two devices change different parts of one term, and both changes stay", async () => {
  await uploadSets(english);
  const meaning = { meaning: "quả táo", wordClasses: ["NOUN"], definitionStatus: "ACTIVE", source: "me" };
  const definition = { definitionId: "d1", ...meaning, extraData: [], ...times };
  await uploadTerms([{ ...term("apple"), definitions: [definition] }]);
  const skill = { level: 1, disabled: false, lastWrittenAt: time, createdAt: time, updatedAt: time };
  // Only the id and the changed part are sent from here on. No marks come with them, so each field
  // sent counts as new.
  await uploadTerms([{ vocabularyId: "apple", writing: skill }]);
  // The writing part is merged field by field: level becomes 2, while disabled and lastWrittenAt
  // stay from the upload before.
  await uploadTerms([{ vocabularyId: "apple", level: 3, writing: { level: 2 } }]);
  // The new definition is sent first on purpose: d1 still comes first in the answer, since a
  // merged row keeps its place and a new one goes to the end.
  await uploadTerms([
    {
      vocabularyId: "apple",
      definitions: [
        { ...definition, definitionId: "d2" },
        { definitionId: "d1", meaning: "táo" },
      ],
    },
  ]);

  const { vocabularyList, vocabularySetIdPairs } = await downloadTerms("softLimit=10");
  expect(vocabularySetIdPairs).toEqual([["apple", "english"]]);
  expect(vocabularyList).toHaveLength(1);
  // The text from the first upload, the level from the third and both definitions have to be there
  // together.
  expect(vocabularyList[0]).toMatchObject({
    vocabularyText: "apple",
    level: 3,
    writing: { level: 2, disabled: false, lastWrittenAt: new Date(time) },
    definitions: [
      { definitionId: "d1", meaning: "táo", wordClasses: ["NOUN"] },
      { definitionId: "d2", meaning: "quả táo" },
    ],
  });
});

test("settings of a set merge by name, and sets come back in the form that the app accepts", async () => {
  const setting = (dataName: string, dataValue: unknown) => ({ dataName, dataValue });
  await uploadSets({
    ...english,
    extraData: [setting("playAudioMulti", true), setting("writingMaxLimit", 5)],
  });
  // Sends one of the two settings; playAudioMulti has to survive with its old value and its place
  // in the list.
  await uploadSets({ setId: "english", setName: "My English", extraData: [setting("writingMaxLimit", 9)] });
  const { body } = await server.call("GET /api/download-sets?softLimit=10", { token });
  // Strictly: the app files a set with a key that it does not know as incompatible.
  const { setList } = new DownloadSetsResponseResolver().resolve(body, false);
  expect(setList[0]).toMatchObject({
    setName: "My English",
    extraData: [setting("playAudioMulti", true), setting("writingMaxLimit", 9)],
  });
  // An unknown id causes no error and is left out of the answer, which otherwise equals the paged
  // one.
  const ids = { body: { setIds: ["english", "unknown"] }, token };
  expect((await server.call("POST /api/download-specific-sets", ids)).body.setList).toEqual(body.setList);
});

test("what cannot be kept is not acknowledged, so that the device sends it again", async () => {
  // The second set lacks its languages, status and times, so it is left out without failing the
  // whole upload.
  expect(await uploadSets(english, { setId: "half", setName: "Half" })).toEqual({
    acknowledged: ["english"],
  });
  // The term itself is complete, but the set it names was never stored.
  expect(await uploadTerms([term("lost")], "half")).toEqual({ acknowledged: [] });
  // Takes the name away, to show that one missing field is enough.
  const { setName, ...incomplete } = english;
  expect(await uploadSets({ ...incomplete, setId: "unnamed" })).toEqual({ acknowledged: [] });
  // A first upload has to be complete: with nothing stored to merge into, an id alone does not
  // make a term.
  expect(await uploadTerms([term("apple"), { vocabularyId: "half" }])).toEqual({ acknowledged: ["apple"] });
});

test("paging by whole seconds loses nothing, though more comes in while a device reads", async () => {
  await uploadSets(english);
  const ids = Array.from({ length: 12 }, (_, index) => `term${index}`);
  // Four uploads of three terms each, every group in a second of its own.
  for (let index = 0; index < 12; index += 3) {
    server.wait(1);
    await uploadTerms(ids.slice(index, index + 3).map(term));
  }

  // A set, because pages overlap: a term that is sent again must not count as another one.
  const seen = new Set<string>();
  const sizes: number[] = [];
  let query = "softLimit=4";
  // Ends only when the server has no more and the late term has been seen.
  for (let noMore = false; !noMore; ) {
    const page = await downloadTerms(query);
    ({ noMore } = page);
    sizes.push(page.vocabularyList.length);
    for (const { vocabularyId } of page.vocabularyList) seen.add(vocabularyId);
    // The last record carries the latest stamp of the page, because pages are ordered by time.
    const last = page.vocabularyList.at(-1)?.lastSyncedAt as Date;
    expect(last.getMilliseconds()).toBe(0);
    // Goes on from the last stamp, as a device does; the server then repeats that whole second.
    query = `softLimit=4&startAt=${last.toISOString()}`;
    // Another device writes in the very second that the last page ended with.
    if (noMore && !seen.has("late")) {
      // The second page has just reported the end, so one more round is needed to find this term.
      await uploadTerms([term("late")]);
      noMore = false;
    }
  }
  // The order matters as well: the terms arrive as they were uploaded, the late one last.
  expect([...seen]).toEqual([...ids, "late"]);
  // A limit of four gives whole seconds of three; the later pages repeat the second that they start at.
  expect(sizes).toEqual([6, 9, 4]);
});

test("a clock that is set back does not hide a change from devices that are up to date", async () => {
  await uploadSets(english);
  await uploadTerms([term("before")]);
  // This is how far an up-to-date device has read.
  const startAt = (await downloadTerms("softLimit=10")).vocabularyList[0]?.lastSyncedAt?.toISOString();
  // The server's clock now runs an hour behind the stamp of the first term. A stamp taken straight
  // from it would lie before startAt, and the device would never get the second term.
  server.wait(-3600);
  await uploadTerms([term("after")]);
  const { vocabularyList } = await downloadTerms(`softLimit=10&startAt=${startAt}`);
  expect(vocabularyList.map(({ vocabularyId }) => vocabularyId)).toContain("after");
  // The other tests share this server and its clock.
  server.wait(3600);
});

test("records of other learners are not found", async () => {
  await uploadSets(english);
  await uploadTerms([term("mine")]);
  // From here on the requests come from another learner, who has stored nothing.
  ({ token } = await server.signUp(`stranger${learners}@example.com`));
  const body = { vocabularyIds: ["mine"], setIds: ["english"] };
  const answer = await server.call("POST /api/download-specific-vocabulary", { token, body });
  expect(answer.body).toEqual({ vocabularyList: [], vocabularySetIdPairs: [] });
  // The set named "english" belongs to the first learner, so it does not count as a set of this
  // one.
  expect(await uploadTerms([term("theirs")])).toEqual({ acknowledged: [] });
});

test("a lesson result that is sent twice counts once", async () => {
  const counts = { poorCount: 0, fairCount: 0, goodCount: 1, greatCount: 0, superbCount: 4, totalCount: 5 };
  // The id is what makes the second upload a repetition.
  const result = { lessonResultId: "r1", setId: "english", lessonType: "WRITING", ...counts };
  const body = { lessonResults: [{ ...result, createdAt: "2025-05-02T20:00:00.000Z" }] };
  // Both answers acknowledge the result, so a device whose first answer was lost can stop sending
  // it.
  for (const _ of ["first", "again"]) {
    const answer = await server.call("POST /api/upload-lesson-results", { token, body });
    expect(answer.body).toEqual({ acknowledged: ["r1"] });
  }
  const days = "startDate=2025-05-01T00:00:00.000Z&endDate=2025-05-04T00:00:00.000Z";
  // The result lies on the second of three days. Counted twice, it would show 10 instead of 5.
  expect((await server.call(`GET /api/get-heat-map-data?${days}`, { token })).body).toEqual({
    data: [0, 5, 0],
  });
});

// Nothing is uploaded here: the records come from the seeds of the server.
test("the sample account has words in four word books, which fit the app's rules", async () => {
  const variables = { provider: "jwt", ...sampleAccount };
  const query =
    "mutation ($provider: String!, $email: String, $password: String) { signIn(provider: $provider, email: $email, password: $password) { jwt } }";
  // Signs in to the existing account, in place of the learner that was signed up before this test.
  token = (await server.call("POST /sso/graphql", { body: { query, variables } })).body.data.signIn.jwt;
  // The limit is far above the number of records, so one page brings them all.
  const { vocabularyList } = await downloadTerms("softLimit=1000");
  const words = vocabularyList.filter(({ vocabularyId }) => !vocabularyId.startsWith("category_"));
  expect(words).toHaveLength(60);
  expect(new Set(words.map(({ category }) => category?.categoryName)).size).toBe(4);
  // The 60 words and one marker for each of the four word books.
  expect(vocabularyList).toHaveLength(64);
  const answer = await server.call(`GET /api/get-statistics?currentLocalTime=${time}`, { token });
  const { statistics } = new GetStatisticsResponseResolver().resolve(answer.body, true);
  // The markers are not counted as words. The seeded levels go up to 3, below the 10 of a mastered
  // word, and each of the six seeded lessons has one superb answer among at least ten.
  expect(statistics).toEqual({ totalWord: 60, wordMaster: 0, totalLesson: 6, lessonMaster: 0 });
});
