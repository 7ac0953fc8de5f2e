import { when } from "mobx";
import { accountSagas } from "@/account/sagas/accountSagas";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { config } from "@/core/config/config";
import { set } from "@/core/config/remoteSettings";
import { Observer } from "@/core/observer/Observer";
import { coreStores } from "@/core/stores/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { createLearner } from "@/database/testing/createLearner";
import { mediaSagas } from "@/state/media/mediaSagas";
import { stateStores } from "@/state/stateStores";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { courseSagas } from "../courseSagas";
import type { LessonDownloadDelegate } from "../downloads/LessonDownloadDelegate";
import { createLessonAllScreenDelegate } from "./createLessonAllScreenDelegate";
import { ObservableLessonAllScreen } from "./ObservableLessonAllScreen";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

test("a certificate is made for the chosen name, and is known the next time", async () => {
  const { token } = await server.signUp("graduate@example.com");
  set("hostApiCourse", `${server.url}/course/`);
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
  const { bus, rootStore } = core;
  const { user } = (await core.request(createAction(ActionType.USER__FETCH))).payload;
  bus.publish(createAction(ActionType.USER__SIGN_IN_SUCCEEDED, { user }));

  const open = async () => {
    const model = new ObservableLessonAllScreen("list", "LESSON_ALL_SCREEN" as never);
    const dialogDelegate = createFakeDialogs();
    const delegate = createLessonAllScreenDelegate(model, rootStore, {
      eventBus: bus,
      observer: new Observer(),
      navigatorDelegate: createFakeNavigator(),
      dialogDelegate,
      downloads: {} as LessonDownloadDelegate,
    });
    delegate.counters.autoCheckCert();
    delegate.loadCourseDetail(102);
    await when(() => model.units.length > 0);
    return { delegate, state: model.observableCertCourse, dialogDelegate };
  };
  const { delegate, state, dialogDelegate } = await open();
  expect(state.hasCert).toBe(false);
  await delegate.counters.createCert("An <Nguyễn> & co");
  expect(dialogDelegate.showSaveFailedDialog).not.toHaveBeenCalled();
  expect(state.hasCert).toBe(true);
  const picture = await (await fetch(state.address)).text();
  expect(picture).toContain("An &lt;Nguyễn&gt; &amp; co");
  expect(picture).toContain("On the road");

  const later = await open();
  await when(() => later.state.hasCert);
  expect(later.state.address).toBe(state.address);
});
