/*
 * Downloads and deletes lessons through the delegate, with real stores, sagas and storage but with
 * loaders that only pretend to move files. `openCourse` prepares a signed-in learner and an opened
 * course, and each test replaces the loaders it wants to watch, hold up or break. The outcome is
 * read in two places: the ids kept in the user's settings, and the addresses that the loaders were
 * given.
 */
import { accountSagas } from "@/account/sagas/accountSagas";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { link } from "@/core/media/link";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createLearner } from "@/database/testing/createLearner";
import { stateStores } from "@/state/stateStores";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { courseSagas } from "../courseSagas";
import { parseDownloadedIds } from "./fetchSavedCourse";
import { LessonDownloadDelegate, type LessonLoaders } from "./LessonDownloadDelegate";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/** A learner who has opened course 102. */
async function openCourse(loaders: Partial<LessonLoaders> = {}) {
  set("hostApiCourse", `${server.url}/course/`);
  const learner = await createLearner();
  const core = createTestCore(
    {
      stores: [...coreStores, ...stateStores],
      publicSagas: courseSagas.publicSagas,
      protectedSagas: [...courseSagas.protectedSagas, ...accountSagas.protectedSagas],
    },
    { services: learner, config },
  );
  await core.signIn();
  const { bus, rootStore } = core;
  const { user } = (await core.request(createAction(ActionType.USER__FETCH))).payload;
  // Puts the user into the store. The delegate needs it there, both for the downloaded ids and for
  // the key of the list of files.
  bus.publish(createAction(ActionType.USER__SIGN_IN_SUCCEEDED, { user }));
  // Fills the course store, from which `download` takes its lessons and the delegate the pictures
  // of course and unit.
  await core.request(createAction(ActionType.NEW_COURSE__BY_ID_FETCH, { id: 102 }));
  const load = async () => {};
  const delegate = new LessonDownloadDelegate(createFakeScreen({ eventBus: bus, rootStore }), {
    loadSound: load,
    loadPicture: load,
    loadVideo: load,
    // A video not yet on the device counts as brought by the lesson, and is deleted with it.
    hasVideo: () => false,
    deleteMedia: load,
    deleteVideo: load,
    ...loaders,
  });
  const download = (unitIndex: number, lessonIndex: number) => {
    const unit = rootStore.courseStore.units[unitIndex]!;
    const lesson = unit.lessonList[lessonIndex]!;
    // `startDownload` reports a failure itself and does not reject, so the id comes back either
    // way.
    return delegate.startDownload(lesson, 102, unit._id).then(() => lesson.id);
  };
  const getIds = () => {
    const { course, unit, lesson } = parseDownloadedIds(
      rootStore.userStore.existingCurrentUser.userCourseDownloaded,
    );
    // Keys that are whole numbers are listed in ascending order, so the result does not tell which
    // download ended first.
    return [course, unit, lesson].map((ids) => Object.keys(ids ?? {}).map(Number));
  };
  return { delegate, download, getIds, rootStore };
}

test("lessons downloaded at the same time are all kept, and leave with their unit and course", async () => {
  const { delegate, download, getIds, rootStore } = await openCourse();
  // All three add to the same stored ids. If each did not wait its turn to read and write them,
  // the last to write would drop the others.
  const [first, second, third] = await Promise.all([download(0, 0), download(0, 1), download(1, 0)]);
  const [unit, other] = rootStore.courseStore.units.map(({ _id }) => _id);
  expect(getIds()).toEqual([[102], [unit, other], [first, second, third]]);

  await delegate.confirmDeleteLesson(first);
  expect(getIds()).toEqual([[102], [unit, other], [second, third]]);
  await delegate.confirmDeleteLesson(second);
  // The first unit left with its last lesson. The course stays, because the other unit still has
  // one.
  expect(getIds()).toEqual([[102], [other], [third]]);
  await delegate.confirmDeleteLesson(third);
  expect(getIds()).toEqual([[], [], []]);
});

test("the pictures of its course and unit come with a lesson, and keep none from being downloaded", async () => {
  setFailureReporter(() => {});
  const asked: string[] = [];
  const { delegate, download, rootStore } = await openCourse({
    // `covers` is declared further down. That works because this loader is not called before
    // `download`, when it has its value.
    async loadPicture(address) {
      asked.push(address);
      if (covers.includes(address)) throw new Error("No picture");
    },
  });
  const { courseDetail, units } = rootStore.courseStore;
  const covers = [courseDetail?.image, units[0]?.image].map((image) => link(image ?? ""));
  const id = await download(0, 0);
  expect(asked).toEqual(expect.arrayContaining(covers));
  expect(delegate.isDownloaded(id)).toBe(true);
});

test("what another learner of the device has downloaded stays when this one deletes it", async () => {
  const loaded: string[] = [];
  const deleted: unknown[] = [];
  const { delegate, download } = await openCourse({
    loadPicture: async (address) => loaded.push(address),
    deleteMedia: async (address) => deleted.push(address),
  });
  const id = await download(0, 0);
  const [shared = ""] = loaded;
  // The delegate finds the lists of other learners by the beginning of their keys, so this one
  // counts as a second learner's.
  const key = `${KeyStorage.SAVED_LIST_DOWNLOAD_LESSON}_somebody-else`;
  await KeyValueStorage.saveObj(key, { lesson: { 7: { listDownload: [shared] } } });
  await delegate.confirmDeleteLesson(id);
  expect(deleted).not.toContain(shared);
  // Rules out that the shared picture stayed merely because nothing was deleted at all.
  expect(deleted.length).toBeGreaterThan(0);
  // Storage may outlast the test, and this list would go on protecting its file.
  await KeyValueStorage.delete(key);
});

test("a lesson without all its sounds does not count as downloaded, and can be tried again", async () => {
  setFailureReporter(() => {});
  let isBroken = true;
  const loadSound = async () => {
    if (isBroken) throw new Error("No connection");
  };
  const { delegate, download, getIds } = await openCourse({ loadSound });
  const lessonId = await download(0, 0);
  expect(delegate.isDownloaded(lessonId)).toBe(false);
  // The progress must be cleared after a failure too: while a lesson has one, `startDownload`
  // returns at once and could not be tried again.
  expect(delegate.getProcessDownload(lessonId)).toBeUndefined();
  expect(shownMessage.get()).toMatchObject({ kind: "snackBar" });
  isBroken = false;
  await download(0, 0);
  expect(getIds()[2]).toEqual([lessonId]);
});

test.each([
  ["goes with it", false, ["last-train-to-the-coast"]],
  ["stays when the learner had saved it", true, []],
])("a lesson waits for its video, which %s", async (_case, isSaved, expected) => {
  // The video arrives when the test says so, which leaves time to look at the unfinished download.
  const { promise: video, resolve: arrive } = Promise.withResolvers<void>();
  const media = new Set<string>();
  const deleted: string[] = [];
  const { delegate, download, rootStore } = await openCourse({
    loadSound: async (address) => media.add(address),
    loadPicture: async (address) => media.add(address),
    deleteMedia: async (address) => media.delete(address),
    loadVideo: () => video,
    hasVideo: () => isSaved,
    deleteVideo: async (id) => deleted.push(id),
  });
  await download(0, 0);
  // What the first lesson brought must still be there at the end, including files that both
  // lessons use.
  const ofOtherLesson = [...media];
  const { id } = rootStore.courseStore.units[1]!.lessonList[0]!;
  const downloading = download(1, 0);
  // With only the video outstanding, 4 files would stand at 75 percent. It takes at least 3 files
  // to get past 50.
  await until(() => (delegate.getProcessDownload(id) ?? 0) > 50);
  expect(delegate.isDownloaded(id)).toBe(false);
  arrive();
  await downloading;
  expect(delegate.isDownloaded(id)).toBe(true);

  await delegate.confirmDeleteLesson(id);
  // With `isSaved`, `hasVideo` was true before the download, so the video is not listed as brought
  // and `deleteVideo` is not called.
  expect([[...media], deleted]).toEqual([ofOtherLesson, expected]);
});
