/*
 * Checks the certificate and the review reminder of an open course. The first test runs real sagas
 * against a local server and opens the same course twice, the second time as a device that holds
 * no certificate of its own. The second test needs no server: a small saga supplies the number of
 * due lessons, and fake timers carry the clock past the pause before a reminder. Both build their
 * delegates on a fake screen, whose dialogs and messages can be inspected.
 */
import { when } from "mobx";
import { accountSagas } from "@/account/sagas/accountSagas";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { coreStores } from "@/core/store/coreStores";
import type { RootStores } from "@/core/store/RootStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { createLearner } from "@/database/testing/createLearner";
import type { ObservableNewCourse } from "@/state/content/ObservableNewCourse";
import { mediaSagas } from "@/state/media/mediaSagas";
import { stateStores } from "@/state/stateStores";
import { hideMessage, shownMessage } from "@/ui-framework/messages/messages";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { courseSagas } from "../courseSagas";
import { CourseCountersDelegate } from "./CourseCountersDelegate";
import { LessonAllScreenDelegate } from "./LessonAllScreenDelegate";
import { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

/**
 * One server is shared by the tests of this file and closed after the last one.
 */
let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

test("a certificate is made for the chosen name, and another device neither misses nor replaces it", async () => {
  // The settings are pointed at the local server before the core is built, and the token is stored
  // in the learner's own database, from which the session is to be taken.
  const { token } = await server.signUp("graduate@example.com");
  set("hostApiCourse", `${server.url}/course/`);
  jest.replaceProperty(config.general, "urlHi", `${server.url}/media/`);
  const learner = await createLearner();
  await learner.database
    .getDb("shared")
    .transaction((transaction) => learner.models.sessionModel.upsertAccessToken(transaction, token));
  const core = createTestCore(
    {
      stores: [...coreStores, ...stateStores],
      publicSagas: courseSagas.publicSagas,
      protectedSagas: [courseSagas, accountSagas, mediaSagas].flatMap(({ protectedSagas }) => protectedSagas),
    },
    {
      services: learner,
      config: { ...config, general: { ...config.general, API_URL_V2: `${server.url}/content` } },
    },
  );
  await core.signIn();
  const { bus } = core;
  // The fetched user is announced as signed in, because the certificate is looked up under a user
  // id.
  const { user } = (await core.request(createAction(ActionType.USER__FETCH))).payload;
  bus.publish(createAction(ActionType.USER__SIGN_IN_SUCCEEDED, { user }));

  // Every call builds a new model and delegate on the same core, so nothing on the screen survives
  // from one opening to the next. The automatic check is set up before the course loads, as its
  // reactions answer to changes.
  const open = async () => {
    const model = new ObservableLessonAllScreen();
    const screen = createFakeScreen({ eventBus: bus, rootStore: core.rootStore, props: core as never });
    const delegate = new LessonAllScreenDelegate(screen, model);
    delegate.counters.autoCheckCert();
    delegate.loadCourseDetail(102);
    await when(() => model.units.length > 0);
    return { delegate, state: model.observableCertCourse, dialogDelegate: screen.dialogDelegate };
  };
  // On the first opening nothing has been made yet, so the card must start without a certificate.
  const { delegate, state, dialogDelegate } = await open();
  expect(state.hasCert).toBe(false);
  // The name contains angle brackets and an ampersand. They must come through unchanged inside the
  // CDATA section of the picture.
  await delegate.counters.createCert("An <Nguyễn> & co");
  expect(dialogDelegate.showSaveFailedDialog).not.toHaveBeenCalled();
  expect(state.hasCert).toBe(true);
  const picture = await (await fetch(state.address)).text();
  expect(picture).toContain("<![CDATA[An <Nguyễn> & co]]>");
  expect(picture).toContain("On the road");

  // Another device knows nothing but the progress.
  jest.spyOn(KeyValueStorage, "getObject").mockResolvedValue(undefined);
  // The passed final exam is what permits the search for a certificate made elsewhere; with no
  // stored address and no such progress the check would stop earlier.
  const unitProgress = { finishedShortCut: [{ indexGroup: 1, isFinalExam: true }] };
  await server.call("POST /course/update-course-progress", { token, body: { courseId: 102, unitProgress } });
  // The search runs in the background, so the test waits for the flag and then expects the very
  // same address.
  const later = await open();
  await when(() => later.state.hasCert);
  expect(later.state.address).toBe(state.address);
  // Making it again under another name must leave the picture at that address as it was.
  await later.delegate.counters.createCert("Somebody else");
  expect(await (await fetch(state.address)).text()).toBe(picture);
});

/**
 * Stands in for the review service and reports 2 due lessons to each request.
 */
class DueLessons extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.SPACED_REPETITION__FETCH_DUE_LESSON_TOTAL }, () => ({ dueCount: 2 })),
    ];
  }
}

test("what is to be reviewed is told once, and never over another page", async () => {
  jest.useFakeTimers();
  const { bus } = createTestCore({ publicSagas: [() => new DueLessons()] });
  // The reminder is not switched off in the settings, so the view and the memory of earlier
  // reminders are all that can hold it back.
  const user = { userId: "u1", notReminderCourseReview: false };
  const rootStore = { setStore: {}, userStore: { existingCurrentUser: user, settings: user } };
  const model = new ObservableLessonAllScreen();
  model.courseDetail = { _id: 7 } as ObservableNewCourse;
  const screen = createFakeScreen({ eventBus: bus, rootStore: rootStore as unknown as RootStores });
  const counters = new CourseCountersDelegate(screen, model);
  // Five seconds exceed the reminder's pause of three. Reading the message also clears it, so each
  // call tells only about what came since the last one.
  const isTold = async () => {
    await jest.advanceTimersByTimeAsync(5000);
    const message = shownMessage.get();
    hideMessage();
    return message !== null;
  };
  // The page appears and is left again before the total arrives. The 2 due lessons must then be
  // counted without a message.
  counters.onAppear();
  counters.onDisappear();
  // A lesson ends, and other pages follow it.
  await counters.loadDueLessonTotal("7", []);
  expect(await isTold()).toBe(false);
  // Coming back reminds from the stored total, with no new request. A further appearance stays
  // silent, since course 7 has had its reminder.
  counters.onAppear();
  expect(await isTold()).toBe(true);
  counters.onAppear();
  expect(await isTold()).toBe(false);
  jest.useRealTimers();
});
