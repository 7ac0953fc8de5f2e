/*
 * Runs the tab's delegate against a local test server, with real stores and sagas but a fake
 * navigator, fake dialogs and an idle start-up. Each test signs up its own learner through
 * openTab, which seeds progress on the server, signs in and starts the delegate. The tests then
 * act through the delegate and read the observable model, or what the fakes recorded. Loading goes
 * on in the background, so they wait for a state before they compare.
 */
import { runInAction, when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { setTokenSource } from "@/core/request/httpClient";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { createLearner } from "@/database/testing/createLearner";
import type { ObservableUnitCourse } from "@/state/content/ObservableUnitCourse";
import { stateStores } from "@/state/stateStores";
import { shownMessage, showSnackBar } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { courseSagas } from "../courseSagas";
import { pathMessage } from "../lesson-list/pathMessage";
import { lessonStrings } from "../lessonStrings";
import { CourseAllScreenDelegate, ObservableCourseAllScreen } from "./CourseAllScreenDelegate";

/**
 * Shared by all tests; the separate email in each keeps their progress apart.
 */
let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/** The tab of a learner who has begun the courses, the latest first. */
async function openTab(email: string, begun: readonly number[] = []) {
  const { token, user } = await server.signUp(email);
  // The facts are spread beside unit 1 within unitProgress, not into its lessons; that is where
  // finishedShortCut goes.
  const save = async (courseId: number, lessonProgress: object, facts = {}) => {
    const body = { courseId, unitProgress: { 1: { lessonProgress }, ...facts } };
    await server.call("POST /course/update-course-progress", { token, body });
    server.wait(1);
  };
  // Saved from the last to the first, so the first id has the latest progress: [103, 101] saves
  // 101, then 103. The lesson entry carries no isFinish, so the course is begun but not finished.
  for (const courseId of [...begun].reverse()) await save(courseId, { 2: {} });
  const learner = await createLearner();
  await learner.database
    .getDb("shared")
    .transaction((transaction) => learner.models.sessionModel.upsertAccessToken(transaction, token));
  set("hostApiCourse", `${server.url}/course/`);
  setTokenSource({ getToken: async () => token, renew: async () => undefined });
  const tables = { ...courseSagas, stores: [...coreStores, ...stateStores] };
  const core = createTestCore(tables, { services: learner, config });
  await core.signIn();
  core.bus.publish(createAction(ActionType.USER__SIGN_IN_SUCCEEDED, { user }));
  const { rootStore, bus } = core;
  // Set before start, so that the delegate's reaction to the network does not fire for this change
  // and load everything twice.
  rootStore.networkStore.isConnected = true;

  const pushed: object[] = [];
  const dialogs = createFakeDialogs();
  const uncover = jest.fn();
  // Handed out by cover; a call to it marks the end of a link's loading.
  const navigator = createFakeNavigator({
    cover: () => uncover,
    push: (name: string, { unitId, item }: { unitId: number; item?: { id: number } }) =>
      pushed.push({ name, unitId, lessonId: item?.id }),
  });
  const screen = new ObservableCourseAllScreen();
  const lessonList = screen.lessonAllScreenObservable;
  const parts = { eventBus: bus, rootStore, navigatorDelegate: navigator, dialogDelegate: dialogs };
  // The start-up part does nothing here, so only the tab's own loading and subscriptions are at
  // work.
  const delegate = new CourseAllScreenDelegate(
    createFakeScreen({ ...parts, observableScreen: screen, props: core as never }),
    { initOnceData() {}, checkUser: async () => {}, stop() {} },
  );
  delegate.start();
  const { newCourseList } = screen;
  return {
    delegate,
    pushed,
    dialogs,
    uncover,
    screen,
    lessonList,
    rootStore,
    newCourseList,
    save,
    /** As another device, or the saga of this one, sends it. */
    setLevel: async (level: number) => {
      const extraData = [{ dataName: UserExtraDataName.USER_LEVEL, dataValue: level }];
      await server.call("POST /api/upload-user", { token, body: { user: { extraData } } });
      // The order matters: the server must hold the level before the list is asked for again, and
      // the uploading event must carry the level, or the delegate ignores the success event that
      // follows.
      bus.publish(createAction(ActionType.USER__UPLOADING_USER, { user: { extraData } as never }));
      bus.publish(createAction(ActionType.USER__UPLOAD_USER_SUCCEEDED, { noMore: false }));
    },
    /** The ids of the listed courses, once they have come. */
    getList: async () => {
      // Null means not loaded, while an empty list counts as loaded, so a search without hits ends
      // the wait too. Whoever has just asked for another list relies on courseList being null
      // again by now.
      await when(() => newCourseList.courseList !== null);
      return newCourseList.courseListArray.map(({ _id }) => _id);
    },
  };
}

test("the catalogue is narrowed by topic and by words, whatever their accents", async () => {
  const { delegate, getList } = await openTab("searcher@example.com");
  expect((await getList()).length).toBeGreaterThan(3);
  // Only the tags change; the empty text is kept, as the changes are merged into the options.
  delegate.setSearchParam({ tags: ["Travel"] });
  expect(await getList()).toEqual([102]);
  // The answer to the first search comes too late, and must not be added to that of the second.
  delegate.setSearchParam({ tags: [] });
  // Spaces around the word, capitals, and an accent must not keep course 101 from being found.
  delegate.setSearchParam({ text: "  CÁFES " });
  expect(await getList()).toEqual([101]);
  delegate.setSearchParam({ text: "submarine" });
  expect(await getList()).toEqual([]);
});

test("the list is put in order again for another level, and when a course is finished", async () => {
  const { delegate, getList, save, setLevel } = await openTab("climber@example.com", [103]);
  // Asks again and again, because getList may still return the old order until the reload has
  // replaced it.
  const waitForFirst = async (id: number) => until(async () => (await getList())[0] === id);
  await waitForFirst(104);
  await setLevel(3);
  await waitForFirst(103);
  // Sets the count of finished courses to 0, awaited so that it is there before the save. The
  // first count never causes a reload; going from 0 to 1 below does.
  await delegate.fetchCourseProgressByUserId();
  // Makes the entries 0 to 8, each finished.
  await save(103, Object.fromEntries(Array.from({ length: 9 }, (_, id) => [id, { isFinish: true }])));
  await delegate.fetchCourseProgressByUserId();
  await until(async () => !(await getList()).includes(103));
});

test("begun courses are listed with the latest first", async () => {
  const { newCourseList } = await openTab("reader@example.com", [103, 101]);
  await when(() => newCourseList.learningCourseArr.length > 0);
  expect(newCourseList.learningCourseArr.map(({ _id }) => _id)).toEqual([103, 101]);
});

test("a finished course makes way for one that is left, the nearest to the learner's level first", async () => {
  const { newCourseList, rootStore, delegate, save } = await openTab("finisher@example.com", [102]);
  await when(() => newCourseList.learningCourseArr.length > 0);
  const finish = async (courseId: number, facts?: object) => {
    const lessons = Array.from({ length: 12 }, (_, id) => [id, { isFinish: true }]);
    await save(courseId, Object.fromEntries(lessons), facts);
    // Resolves after learningCourseArr has been set, so the list can be read at once.
    await delegate.fetchCourseProgressByUserId();
    return newCourseList.learningCourseArr.map(({ _id }) => _id);
  };
  // Changes the local user only; no request is sent for it.
  const level = { dataName: "userLevel", dataValue: 2 };
  rootStore.userStore.existingCurrentUser.update({ extraData: [level] } as never);
  // Its final exam is left.
  expect(await finish(102)).toEqual([102]);
  // With the exam done, 102 is finished and no begun course is left, so 106 is looked up and put
  // in front. Finishing 106 in turn makes it the latest finished one and brings 107.
  expect(await finish(102, { finishedShortCut: [{ indexGroup: 1, isFinalExam: true }] })).toEqual([106, 102]);
  expect(await finish(106)).toEqual([107, 106, 102]);
});

test("a link opens its course, and its lesson only in a unit that the learner has reached", async () => {
  const { delegate, pushed, uncover, rootStore } = await openTab("visitor@example.com");
  const open = async (unit?: ObservableUnitCourse) => {
    // Without this, the call left by the previous link would end the wait at once.
    uncover.mockClear();
    // Without a unit the ids become the text "undefined", which matches no unit, so just the
    // course opens.
    delegate.goToCourseFromDeepLink("102", String(unit?._id), String(unit?.lessonOrder[1]));
    await until(() => uncover.mock.calls.length > 0);
  };
  await open();
  const [first, second] = rootStore.courseStore.units;
  // The second unit has index 1 and no progress, so its lesson stays shut. The first has index 0,
  // which is enough to open it.
  await open(second);
  expect(pushed).toEqual([]);
  await open(first);
  expect(pushed).toEqual([
    { name: "LESSON_DETAIL_SCREEN", unitId: first?._id, lessonId: first?.lessonOrder[1] },
  ]);
});

test("a link to a course that cannot be had says so, and opens nothing of another", async () => {
  const { delegate, pushed, dialogs, uncover, lessonList } = await openTab("lost@example.com");
  delegate.goToNewCourse(102);
  await when(() => lessonList.units.length > 0);
  // The unit id belongs to course 102, whose units were loaded before. If the delegate looked for
  // the unit after a failure, it could open a lesson of the wrong course.
  delegate.goToCourseFromDeepLink("999", String(lessonList.units[0]?._id));
  await until(() => uncover.mock.calls.length > 0);
  expect(dialogs.showFailedDialog).toHaveBeenCalledTimes(1);
  // An empty answer to the lookup by id means the course is gone; a lookup that itself fails would
  // give courseUnavailable.
  expect(dialogs.showFailedDialog).toHaveBeenCalledWith({ error: { message: lessonStrings.courseGone } });
  expect(pushed).toEqual([]);
});

test("without the network the tab holds what was downloaded, in its place in the whole course", async () => {
  const { delegate, lessonList, rootStore, getList } = await openTab("traveller@example.com");
  const catalogue = await getList();
  delegate.goToNewCourse(102);
  await when(() => lessonList.units.length > 0);
  const unit = lessonList.units[1]!;
  // Another course is opened, so that 102 has to be brought back later without the network.
  delegate.goToNewCourse(101);
  await when(() => lessonList.courseDetail?._id === 101);
  // One lesson of the second unit is all that counts as downloaded.
  const downloaded = {
    course: { 102: true },
    unit: { [unit._id]: true },
    lesson: { [unit.lessonOrder[0]!]: true },
  };
  const setting = { dataName: "courseDownloaded", dataValue: JSON.stringify(downloaded) };
  const { userStore, networkStore } = rootStore;
  userStore.existingCurrentUser.update({ extraData: [setting] } as never);

  const setConnected = (isConnected: boolean) =>
    runInAction(() => {
      networkStore.isConnected = isConnected;
    });
  setConnected(false);
  // Going offline runs initData, which clears the list and closes the open course before it loads
  // the downloaded ones.
  expect(lessonList.courseDetail).toBeUndefined();
  expect(await getList()).toEqual([102]);
  delegate.navigateCourseDetailNew({ _id: 102 } as never);
  // Counted in the whole course: units[1] keeps number 2, though it is the only unit downloaded.
  expect(lessonList.units.find(({ _id }) => _id === unit._id)?.index).toBe(2);
  // The player and, once the network is back, the path count on the whole course.
  expect([rootStore.courseStore.courseDetail?._id, lessonList.units.length]).toEqual([102, 3]);
  // With its last lesson gone, the open course is left.
  delegate.downloaded.formatOfflineCourse({ course: {}, unit: {}, lesson: {} });
  expect([lessonList.courseDetail, await getList()]).toEqual([undefined, []]);
  // Runs initData again, now online, which must give back the list kept at the start.
  setConnected(true);
  expect(await getList()).toEqual(catalogue);
});

test("what the path has said goes when another screen opens, and other messages stay", async () => {
  const { delegate } = await openTab("listener@example.com");
  pathMessage.show({ text: lessonStrings.unitLocked });
  delegate.onDisappear();
  expect(shownMessage.get()).toBeNull();
  pathMessage.show({ text: lessonStrings.unitLocked });
  // Takes the place of the path's message, so the hiding in onDisappear must leave it alone.
  showSnackBar({ text: lessonStrings.downloadFailed });
  delegate.onDisappear();
  expect(shownMessage.get()).toMatchObject({ text: lessonStrings.downloadFailed });
});
