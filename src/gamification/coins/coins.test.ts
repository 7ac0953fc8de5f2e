/*
 * Runs the gift box, the freeze store and the check-in against a real local server, to see that
 * screens and balance agree with what was paid. The tests share one server, and `start` signs up a
 * new learner for each phone. Screen delegates get a fake screen around the phone's own bus and
 * store, so a request takes the real path through the app. Failures are brought about by replacing
 * single calls of `httpClient.request`.
 */
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { CoinActivity } from "@/core/enums/CoinActivity";
import { KeyStorage } from "@/core/names/KeyStorage";
import { HttpError } from "@/core/request/HttpError";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import * as messages from "@/ui-framework/messages/messages";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { CheckinScreenDelegate, ObservableCheckinScreen } from "../check-in/CheckinScreenDelegate";
import {
  GiftLightBoxScreenDelegate,
  type GiftProps,
  ObservableGiftLightBox,
} from "../gift/GiftLightBoxScreenDelegate";
import { KestStoreScreenDelegate, ObservableKestStoreScreen } from "../store/KestStoreScreenDelegate";
import { startLearner } from "../testing/startLearner";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

/**
 * Counts up so that each sign-up has its own address; with a shared account, rewards that are paid
 * once would already be gone in a later test.
 */
let learner = 0;
async function start() {
  const phone = await startLearner(server, await server.signUp(`saver${learner++}@example.com`));
  const getCoin = () => phone.rootStore.userStore.currentUser?.coin;
  return { ...phone, getCoin };
}
type Phone = Awaited<ReturnType<typeof start>>;

/**
 * `gift` overrides the defaults. `dismissLightBox` is a mock that runs nothing, so a test can
 * inspect the callback it received and call it at a chosen moment.
 */
function openGift(phone: Phone, gift: Partial<GiftProps>) {
  const passedProps = { coinActivity: CoinActivity.FILL_UP_PROFILE, title: "", description: "", ...gift };
  const model = new ObservableGiftLightBox(passedProps);
  const dismissLightBox = jest.fn();
  const delegate = new GiftLightBoxScreenDelegate(
    createFakeScreen({
      eventBus: phone.bus,
      rootStore: phone.rootStore,
      passedProps,
      observableScreen: model,
      navigatorDelegate: createFakeNavigator({ dismissLightBox }),
    }),
  );
  return { model, dismissLightBox, delegate };
}

test("a gift shows what was really paid: the profile's coins come once", async () => {
  const phone = await start();
  const first = openGift(phone, {});
  first.delegate.addCoin();
  await until(() => first.model.startAnimation);
  expect([first.model.coin, phone.getCoin()]).toEqual([50, 50]);

  // The second box asks for the same reward again: it still plays its animation but shows 0, and
  // the balance stays at 50.
  const second = openGift(phone, {});
  second.delegate.addCoin();
  await until(() => second.model.startAnimation);
  expect([second.model.coin, phone.getCoin()]).toEqual([0, 50]);
});

test("coins that did not arrive are not celebrated, and can be asked for again", async () => {
  const phone = await start();
  // The answer has status 200, so it is the `error` field that must make it a failure. One call is
  // replaced; later ones reach the server.
  const request = jest
    .spyOn(httpClient, "request")
    .mockResolvedValueOnce({ data: { error: true, coin: 0 }, status: 200, headers: {} });
  const { model, delegate } = openGift(phone, { coinActivity: CoinActivity.RATE_APP });
  delegate.addCoin();
  await until(() => model.hasFailed);
  request.mockRestore();
  expect([model.startAnimation, phone.state.isReviewUnpaid]).toEqual([false, true]);
  // The failure is logged under the activity's own value, as `receive` gets that as its request
  // name.
  expect(await KeyValueStorage.getObject(KeyStorage.LOG_COIN_ERROR)).toMatchObject({ request: "rate_app" });

  delegate.addCoin();
  await until(() => model.startAnimation);
  expect([model.hasFailed, model.coin, phone.state.isReviewUnpaid]).toEqual([false, 30, false]);
});

test("a gift for something new shows what it was given, and the screen goes on once it is gone", async () => {
  const phone = await start();
  let closed = 0;
  // An activity outside the enum, hence the cast. The 7 coins are expected right after `addCoin`,
  // without waiting for an answer.
  const { model, dismissLightBox, delegate } = openGift(phone, {
    coinActivity: "dancing" as CoinActivity,
    coin: 7,
    onClose: () => {
      closed += 1;
    },
  });
  delegate.addCoin();
  expect([model.startAnimation, model.coin]).toEqual([true, 7]);
  delegate.closePopup();
  expect(closed).toBe(0);
  // Plays the navigator's part: running the callback stands for the box being gone, and `onClose`
  // may not run before that.
  dismissLightBox.mock.lastCall[0]();
  expect(closed).toBe(1);
});

test("a freeze is bought with enough coins only, and everybody sees the new balance", async () => {
  const phone = await start();
  const model = new ObservableKestStoreScreen();
  const store = new KestStoreScreenDelegate(
    createFakeScreen({ eventBus: phone.bus, rootStore: phone.rootStore, observableScreen: model }),
  );
  await phone.start();
  // Without coins the purchase is refused: no freeze is added, `loading` is reset and no purchase
  // id stays behind.
  await store.buyFreezeStreak();
  expect([model.loading, phone.state.frozenGem, phone.state.purchaseId]).toEqual([false, 0, ""]);

  const earn = (activity: CoinActivity, level?: number) =>
    phone.ask(ActionType.COIN__ADD, { activity, level });
  // The profile brings 50 and the rating 30; with the level's reward they make exactly the price,
  // as the balance ends at 0. The level is claimed after the played points have been sent.
  await earn(CoinActivity.FILL_UP_PROFILE);
  await earn(CoinActivity.RATE_APP);
  await phone.play(5000);
  await phone.whenSent();
  await earn(CoinActivity.LEVEL_UP, 2);
  await store.buyFreezeStreak();
  expect([phone.state.frozenGem, phone.getCoin()]).toEqual([1, 0]);
});

test.each([
  ["is shown", 0, "One more day is safe"],
  ["is not paid for twice while nothing can be asked", 2, "No answer came"],
])("a freeze whose answer was lost %s", async (_, lostQuestions, message) => {
  const phone = await start();
  await phone.start();
  for (const activity of [CoinActivity.FILL_UP_PROFILE, CoinActivity.RATE_APP, CoinActivity.FIRST_SIGN_IN])
    await phone.ask(ActionType.COIN__ADD, { activity });
  const store = new KestStoreScreenDelegate(
    createFakeScreen({
      eventBus: phone.bus,
      rootStore: phone.rootStore,
      observableScreen: new ObservableKestStoreScreen(),
    }),
  );
  await store.start();
  const toast = jest.spyOn(messages, "showToast");
  // Taken before the spy is set, so that the replacement below can still send the real request.
  const { request } = httpClient;
  // The request reaches the server and then fails on the phone: the freeze is charged, but the
  // buyer has no answer.
  const lose = jest.spyOn(httpClient, "request").mockImplementationOnce(async (description) => {
    await request(description);
    throw new HttpError("network", "Network Error", "");
  });
  // Queued behind the lost answer, so these calls fail without reaching the server. With 0 the
  // next question gets through and the purchase is shown at once; with 2 the outcome stays
  // unknown.
  for (let count = 0; count < lostQuestions; count++)
    lose.mockRejectedValueOnce(new HttpError("network", "", ""));
  await store.buyFreezeStreak();
  expect(toast).toHaveBeenLastCalledWith(expect.stringContaining(message));
  lose.mockRestore();
  if (lostQuestions > 0) {
    // With the connection back, the same purchase is taken up again and must end as one freeze.
    phone.bus.publish(createAction(ActionType.NETWORK__CONNECTION_CHANGED, { isConnected: true }));
    await whenIdle();
    await store.buyFreezeStreak();
    expect(toast).toHaveBeenLastCalledWith("One more day is safe");
  }
  // One charge leaves 30 coins in both cases. The empty id shows that the purchase is settled.
  expect([phone.state.frozenGem, phone.getCoin(), phone.state.purchaseId]).toEqual([1, 30, ""]);
});

test("the check-in shows no days before they are known, and keeps them when a refresh fails", async () => {
  const phone = await start();
  const model = new ObservableCheckinScreen(false);
  const checkIn = new CheckinScreenDelegate(
    createFakeScreen({ eventBus: phone.bus, rootStore: phone.rootStore, observableScreen: model }),
  );
  const fetchInVain = async () => {
    const request = jest.spyOn(httpClient, "request").mockRejectedValueOnce(new Error("Out of reach"));
    await checkIn.fetchCoinHistory();
    request.mockRestore();
  };
  await fetchInVain();
  expect(model).toMatchObject({ loading: false, hasFailed: true });
  // Not awaited at first, so that the state during loading can be checked: the old failure is
  // cleared as soon as the retry begins.
  const retry = checkIn.fetchCoinHistory();
  expect(model).toMatchObject({ loading: true, hasFailed: false });
  await retry;
  expect(model.coins).toHaveLength(model.maxDay);
  // Once the days are known, a failed refresh no longer sets `hasFailed`.
  await fetchInVain();
  expect(model).toMatchObject({ loading: false, hasFailed: false });
});
