import { CoinActivity } from "@/core/enums/CoinActivity";
import { KeyStorage } from "@/core/names/KeyStorage";
import { httpClient } from "@/core/request/httpClient";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { until } from "@/core/testing/until";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeNavigator } from "@/ui-framework/testing/createFakeNavigator";
import { startTestServer, type TestServer } from "../../../local-server/testing/startTestServer";
import { GiftLightBoxScreenDelegate } from "../gift/GiftLightBoxScreenDelegate";
import { type GiftProps, ObservableGiftLightBox } from "../gift/ObservableGiftLightBox";
import { KestStoreScreenDelegate, ObservableKestStoreScreen } from "../store/KestStoreScreenDelegate";
import { startLearner } from "../testing/startLearner";
import { CoinDelegate } from "./CoinDelegate";

let server: TestServer;
beforeAll(async () => {
  server = await startTestServer();
});
afterAll(() => server.close());

let learner = 0;
async function start() {
  const phone = await startLearner(server, await server.signUp(`saver${learner++}@example.com`));
  const coinDelegate = new CoinDelegate(phone.bus);
  const getCoin = () => phone.rootStore.userStore.currentUser?.coin;
  return { ...phone, coinDelegate, getCoin };
}
type Phone = Awaited<ReturnType<typeof start>>;

function openGift(phone: Phone, gift: Partial<GiftProps>) {
  const model = new ObservableGiftLightBox({
    coinActivity: CoinActivity.FILL_UP_PROFILE,
    title: "",
    description: "",
    ...gift,
  });
  const dismissLightBox = jest.fn();
  const navigator = createFakeNavigator({ dismissLightBox });
  const { rootStore, coinDelegate, learningInfoDelegate } = phone;
  const delegate = new GiftLightBoxScreenDelegate(
    model,
    rootStore,
    navigator,
    coinDelegate,
    learningInfoDelegate,
    gift.onClose,
  );
  return { model, dismissLightBox, delegate };
}

test("a gift shows what was really paid: the profile's coins come once", async () => {
  const phone = await start();
  const first = openGift(phone, {});
  first.delegate.addCoin();
  await until(() => first.model.startAnimation);
  expect([first.model.coin, phone.getCoin()]).toEqual([50, 50]);

  const second = openGift(phone, {});
  second.delegate.addCoin();
  await until(() => second.model.startAnimation);
  expect([second.model.coin, phone.getCoin()]).toEqual([0, 50]);
});

test("coins that did not arrive are not celebrated, and can be asked for again", async () => {
  const phone = await start();
  const request = jest
    .spyOn(httpClient, "request")
    .mockResolvedValueOnce({ data: { error: true, coin: 0 }, status: 200, headers: {} });
  const { model, delegate } = openGift(phone, { coinActivity: CoinActivity.RATE_APP });
  delegate.addCoin();
  await until(() => model.hasFailed);
  request.mockRestore();
  expect([model.startAnimation, phone.state.isReviewUnpaid]).toEqual([false, true]);
  expect(await KeyValueStorage.getObject(KeyStorage.LOG_COIN_ERROR)).toMatchObject({ request: "rate_app" });

  delegate.addCoin();
  await until(() => model.startAnimation);
  expect([model.hasFailed, model.coin, phone.state.isReviewUnpaid]).toEqual([false, 30, false]);
});

test("a gift for something new shows what it was given, and the screen goes on once it is gone", async () => {
  const phone = await start();
  let closed = 0;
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
  dismissLightBox.mock.lastCall[0]();
  expect(closed).toBe(1);
});

test("a freeze is bought with enough coins only, and everybody sees the new balance", async () => {
  const phone = await start();
  const model = new ObservableKestStoreScreen(0);
  const store = new KestStoreScreenDelegate(
    model,
    phone.rootStore,
    createFakeDialogs(),
    phone.coinDelegate,
    () => {},
  );
  const buy = async () => {
    const answer = new Promise((resolve) => {
      const end = phone.bus.subscribe(({ action }) => {
        if (!/^COIN__BUY_FREEZE_STREAK_(SUCCEEDED|FAILED)$/.test(action.type)) return;
        end();
        resolve(action.type);
      });
    });
    store.buyFreezeStreak();
    await answer;
  };
  await buy();
  expect(model).toMatchObject({ loading: false, numFreezeStreak: 0 });

  for (const earn of [phone.coinDelegate.fillUpProfile, phone.coinDelegate.rateApp])
    await new Promise((resolve) => earn({ addCoinSucceeded: resolve }));
  await phone.start();
  await phone.play(5000);
  await phone.whenSent();
  await new Promise((resolve) => phone.coinDelegate.levelUp({ level: 2, addCoinSucceeded: resolve }));
  await buy();
  expect([model.numFreezeStreak, phone.state.frozenGem, phone.getCoin()]).toEqual([1, 1, 0]);
});
