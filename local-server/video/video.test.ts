/*
 * Checks the video features from outside, by calling a running test server through GraphQL and the
 * plain routes. The tests share that server and one signed-up viewer, while the last one signs up
 * a learner of its own because it changes settings and the watched list. Expected values name real
 * entries of `ownVideos`, so changing titles, lines, levels or lengths there can break a test
 * here.
 */
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { VideoSearchResponseResolver } from "@/validation/answers";
import { sampleWords } from "../sync/sampleWords";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { ownVideos } from "./ownVideos";

let server: TestServer;
/**
 * Belongs to the shared viewer. Calls that need an account pass it on explicitly.
 */
let token: string;

// The server has to run before anybody can sign up.
beforeAll(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("viewer@example.com"));
});
afterAll(() => server.close());

/**
 * Sends no token, so lists come in the order of the catalogue and not arranged for a learner.
 * Comparing status and `detail` together makes a failed query show its message, before missing
 * data can confuse the test.
 */
const query = async (text: string) => {
  const { status, body } = await server.call("POST /graphql", { body: { query: `{ ${text} }` } });
  expect([status, body.detail]).toEqual([200, undefined]);
  return body.data;
};
/**
 * Keeps the order of the answer, so the comparisons below check sorting too.
 */
const findIds = async (filter: string): Promise<string[]> =>
  (await query(`videos(${filter}) { list { _id } }`)).videos.list.map(({ _id }: { _id: string }) => _id);

test("the catalogue is searched, filtered, sorted and read in pages", async () => {
  // Each key is a set of arguments for `videos`, each value the ids expected, in order. Several
  // categories or difficulties widen the search, while different filters narrow it together. Both
  // limits of the duration are inclusive, as the case with 42 twice shows. Unknown ids are passed
  // over.
  const cases = {
    'text: "train coast"': ["last-train-to-the-coast"],
    'text: "Cafe, corner"': ["breakfast-at-the-cafe"],
    'categories: ["5", "13"], difficulties: [2, 5]': [
      "last-train-to-the-coast",
      "a-short-day-on-saturn",
      "greetings-from-saturn",
    ],
    "difficulties: [7]": ["reading-between-the-lines"],
    'minDuration: 42, text: "the", categories: ["11", "5"], difficulties: [2, 3], maxDuration: 42': [
      "why-whales-sing",
    ],
    "feature: true, difficulties: [3], maxDuration: 41": ["the-song-on-the-other-side"],
    'sort: "dateFirstPublished", order: -1, number: 1': [ownVideos.at(-1)?.id],
    'ids: ["why-whales-sing-2", "unknown", "breakfast-at-the-cafe"]': [
      "why-whales-sing-2",
      "breakfast-at-the-cafe",
    ],
  };
  // The address of the file is taken from an answer, so the test does not depend on how it is
  // built.
  const { videos } = await query('videos(ids: ["why-whales-sing"]) { list { video { file } } }');
  expect(await findIds(`file: "${videos.list[0].video.file}"`)).toEqual(["why-whales-sing"]);
  for (const [filter, ids] of Object.entries(cases)) expect(await findIds(filter)).toEqual(ids);

  const page = "total lastCursor hasNextPage list { _id }";
  const first = (await query(`videos(after: "", number: 10) { ${page} }`)).videos;
  expect(first).toMatchObject({ total: ownVideos.length, hasNextPage: true });
  // 99 is more than what remains, so this page takes all the rest. The cursor names the ten videos
  // already given.
  const second = (await query(`videos(after: "${first.lastCursor}", number: 99) { ${page} }`)).videos;
  expect(second.hasNextPage).toBe(false);
  // Joined, the two pages must equal the whole list: nothing is missing, doubled or moved.
  expect([...first.list, ...second.list].map(({ _id }) => _id)).toEqual(ownVideos.map(({ id }) => id));
});

test("every video can be played, and its subtitles fit it in all three languages", async () => {
  const { videos } = await query(
    "videos { list { _id duration image video { file } moreClips { startSec } } }",
  );
  const clip = 'dialogLines(videoId: "why-whales-sing-2", lang: "vi") { seq }';
  // A clip keeps the line numbers of its whole video, so its first line need not be the first
  // number.
  expect((await query(clip)).dialogLines[0]).toEqual({ seq: 6 });
  for (const { _id, duration, image, video } of videos.list) {
    // An MP4 file begins with four bytes of size, then the box type "ftyp" and the brand "isom".
    // Asking for bytes 4 to 11 checks the format and also that the server answers ranges, which
    // players use for seeking.
    const file = await server.call(`GET ${video.file}`, { headers: { range: "bytes=4-11" } });
    expect([file.status, file.headers.get("content-type"), file.body]).toEqual([
      206,
      "video/mp4",
      "ftypisom",
    ]);
    expect((await server.call(`HEAD ${image}`)).status).toBe(200);
    const { subtitles } = await query(`subtitles(videoId: "${_id}") { lang auto }`);
    // One video has an automatic track besides. It is set aside here because the comparison also
    // checks the length of the list, but its lines are checked below.
    const written = subtitles.filter(({ auto }: { auto: boolean }) => !auto);
    expect(written).toMatchObject([{ lang: "en" }, { lang: "vi" }, { lang: "zh" }]);
    for (const { lang } of subtitles) {
      const lines = `dialogLines(videoId: "${_id}", lang: "${lang}") { transcript cueStart cueEnd }`;
      // Carries the end of the line before: lines may touch, but not overlap or go back in time.
      let end = 0;
      for (const { transcript, cueStart, cueEnd } of (await query(lines)).dialogLines) {
        expect(transcript).not.toBe("");
        expect(cueStart).toBeGreaterThanOrEqual(end);
        expect(cueEnd).toBeGreaterThan(cueStart);
        end = cueEnd;
      }
      // Cues are in milliseconds and the duration is in seconds. The last line has to end before
      // the video does.
      expect(end).toBeLessThan(duration * 1000);
    }
  }
});

test("the word hunt finds other forms of a word, and phrases only as they stand", async () => {
  const hunt = async (text: string) =>
    (await query(`wordHunt(text: "${text}") { list { _id totalHits hits { transcript } } }`)).wordHunt.list;
  const came = { transcript: expect.stringContaining("came out") };
  // The whole entry has to be equal, so a second hit in this video would fail; `stringContaining`
  // leaves only the rest of the line open.
  expect(await hunt("come")).toContainEqual({ _id: "breakfast-at-the-cafe", totalHits: 1, hits: [came] });
  // Somebody leaves with three bags; on the train, "the left" is only a side.
  const leaving = (await hunt("leave")).map(({ _id }: { _id: string }) => _id);
  expect(leaving).toContain("nothing-is-free");
  // After "the", "left" is not traced back to "leave". The word itself stays among its forms, so
  // the hunt for "left" below still finds this line.
  expect(leaving).not.toContain("last-train-to-the-coast");
  expect(await hunt("left")).toContainEqual(expect.objectContaining({ _id: "last-train-to-the-coast" }));
  // The words must stand side by side in this order, and no other video may have them so.
  expect(await hunt("just in time")).toMatchObject([{ _id: "last-train-to-the-coast" }]);
  const hits = 'wordHits(text: "song", videoId: "why-whales-sing", from: 1, number: 1) { seq }';
  expect((await query(hits)).wordHits).toEqual([{ seq: 6 }]);
  const { statistic } = (await query('videoWords(videoId: "why-whales-sing")')).videoWords.statisticData;
  const { total, noun, verb, adjective, adverb, other } = statistic;
  // Each class has to occur in this video: a missing one would be undefined and turn the sum into
  // NaN.
  expect(noun + verb + adjective + adverb + other).toBe(total);
});

test.each(Object.entries(sampleWords))("games have clips to show for the word book %s", async (_, words) => {
  const hunts = await Promise.all(words.map(([word]) => query(`wordHunt(text: "${word}") { total }`)));
  // Three words of each book with at least one video are enough; the others may have none.
  expect(hunts.filter(({ wordHunt }) => wordHunt.total > 0).length).toBeGreaterThanOrEqual(3);
});

test("collections hold whole videos", async () => {
  const { body } = await server.call("GET /course/get-video-courses?categories=17&number=5");
  expect(body).toMatchObject({ total: 1, hasNextPage: false, list: [{ courseID: "out-and-about" }] });
  // This is the first video of the second unit. Its file shows that the ids were replaced by whole
  // videos.
  expect(body.list[0].units[1].dialogs[0].video.file).toContain("last-train-to-the-coast.mp4");
});

test("games and audio books of one clip are saved apart", async () => {
  // Each call sends only the fields that change, so the saves below build on one another and their
  // order matters.
  const save = (body: object) =>
    server.call("POST /course/update-video-game-progress", {
      body: { token, videoId: "v", cutclipId: "c", ...body },
    });
  await save({ videoGameProgress: { quiz: { point: 10 } } });
  await save({ audioBookItem: { title: "My voice" }, hasAudioBook: true });
  const clip = { videoId: "v", cutclipId: "c", videoGameProgress: { quiz: { point: 10 } } };
  const books = `GET /course/get-audio-book-by-userId?token=${token}&group=videoId&hasAudio=true`;
  expect((await server.call(books)).body).toMatchObject([
    { videoId: "v", list: [{ ...clip, audioBookItem: { title: "My voice" } }] },
  ]);
  await save({ hasAudioBook: false });
  // The entry has left the list of audio books, but the next lines show that its game points are
  // still there.
  expect((await server.call(books)).body).toEqual([]);
  const [left] = (await server.call("GET /course/get-video-game-progress?videoId=v", { token })).body;
  expect(left).toMatchObject({ ...clip, hasAudioBook: false });
  expect(left.audioBookItem).toBeUndefined();
});

test("searches on the web find our videos, in the shape that the app checks", async () => {
  const { body } = await server.call("GET /outside/search-videos?q=apple%20cake&page=1");
  // The app's own validator judges the answer, so a change of shape on the server fails here.
  expect(new VideoSearchResponseResolver().isValid(body, false)).toBe(true);
  expect(body.videosSearch).toMatchObject([{ videoId: "breakfast-at-the-cafe", timestamp: "0:38" }]);
  // A page behind the last hit has to be empty, not a repetition of the first.
  expect((await server.call("GET /outside/search-videos?q=apple%20cake&page=2")).body.videosSearch).toEqual(
    [],
  );
  expect((await server.call("GET /outside/prod/search-yt?query=whales")).body).toHaveLength(1);
  // The address has a question mark and an equals sign of its own, so it must be encoded to travel
  // as one parameter.
  const watch = encodeURIComponent("https://example.com/watch?v=why-whales-sing");
  expect((await server.call(`GET /outside/oembed?url=${watch}&format=json`)).body.title).toBe(
    "Why whales sing",
  );
});

test("lists begin with what is nearest to the learner's level, and end with what they have finished", async () => {
  const learner = await server.signUp("advanced@example.com");
  // Comparing the path along with the status makes a failure tell which upload went wrong.
  const send = async (path: string, body: object) => {
    const answer = await server.call(`POST /api/${path}`, { token: learner.token, body });
    expect([path, answer.status]).toEqual([path, 200]);
  };
  // Unlike `query`, this sends the learner's token, which is what gets the list arranged.
  const featured = async () => {
    const { body } = await server.call("POST /graphql", {
      token: learner.token,
      body: { query: "{ videos(feature: true) { list { _id } } }" },
    });
    return body.data.videos.list.map(({ _id }: { _id: string }) => _id);
  };
  const settings = { [UserExtraDataName.USER_LEVEL]: 3, [UserExtraDataName.USER_FAVORITE_TOPIC]: ["8"] };
  const extraData = Object.entries(settings).map(([dataName, dataValue]) => ({ dataName, dataValue }));
  await send("upload-user", { user: { extraData } });
  // Both are of level 3, and one is about music.
  const [song, whales] = ["the-song-on-the-other-side", "why-whales-sing"];
  const order = await featured();
  // The level is the same for both, so the favourite topic has to decide.
  expect(order.slice(0, 2)).toEqual([song, whales]);

  const time = "2025-05-01T08:00:00.000Z";
  const times = { createdAt: time, updatedAt: time, updatedStatusAt: time };
  const list = {
    setId: "watched",
    setName: "Watched",
    setType: SetType.WATCHED_LIST,
    setStatus: SetStatus.ACTIVE,
  };
  const languages = { learningLanguageCode: "en", translatedToLanguageCode: "vi" };
  await send("upload-sets", { setList: [{ ...list, ...languages, ...times }] });
  // The text carries the facts in labelled rows, which the server reads back to tell how far the
  // video was watched.
  const watch = (videoId: string, startTime: number) => ({
    vocabularyId: videoId,
    vocabularyText: `${videoId}\n[videoId: ${videoId}]\n[duration: 40]\n[startTime: ${startTime}]`,
    vocabularyStatus: VocabularyStatus.ACTIVE,
    level: 0,
    lastLearnedAt: null,
    ...times,
  });
  // One is watched to the end, 40 of 40, and the other left at 12, so only the first may count as
  // finished.
  const vocabularyList = [watch(song, 40), watch(whales, 12)];
  // The pairs tie each term to the list that was uploaded before. Only terms of a watched list
  // count as watched videos.
  const vocabularySetIdPairs = vocabularyList.map(({ vocabularyId }) => [vocabularyId, list.setId]);
  await send("upload-vocabulary", { vocabularyList, vocabularySetIdPairs });
  // The finished video moves from the first place to the last, and all others keep their order.
  expect(await featured()).toEqual([...order.slice(1), song]);

  const recommended = await server.call("GET /cms/video-recommends?_sort=updated_at:DESC", {
    token: learner.token,
  });
  const ids = recommended.body.map(({ videoId }: { videoId: string }) => videoId);
  // Only the level of the first video is checked, not which one it is. The learner's order has to
  // hold although the request asks for sorting by date.
  expect(ownVideos.find(({ id }) => id === ids[0])?.difficulty).toBe(3);
  expect(ids.at(-1)).toBe(song);
});
