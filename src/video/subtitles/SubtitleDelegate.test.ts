/*
 * Runs the subtitle delegate against a stubbed video API and a fake translation service, and
 * checks which lines are sent to the machine and in what order. The first half loads a video whose
 * translation track covers only the first lines. The second half lets one request fail and checks
 * that the line is asked for again once the player moves on. Both halves share the list of
 * requests, so the later expectations build on the earlier ones.
 */
import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { config } from "@/core/config/config";
import { Observer } from "@/core/observer/Observer";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { coreStores } from "@/core/store/coreStores";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { stateStores } from "@/state/stateStores";
import { VideoApi } from "../catalogue/VideoApi";
import { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import { LinePlayer } from "../player/LinePlayer";
import { ObservableVideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import { SubtitleDelegate } from "./SubtitleDelegate";

const LINES = 12;
const createLines = (language: string, count: number) =>
  Array.from({ length: count }, (_, seq) => ({
    seq,
    transcript: seq === 3 ? "♪ ♪" : `${language} ${seq}`,
    cueStart: seq * 1000,
    cueEnd: seq * 1000 + 1000,
  }));

const asked: string[] = [];
let isBroken = false;

class FakeTranslationSaga extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.FULL__TRANSLATE, policy: "parallel" }, async ({ sourceText }) => {
        // Noted before the failure is thrown, so that failed requests are counted too.
        asked.push(sourceText);
        if (isBroken) throw new Error("No answer");
        return { data: { text: `machine: ${sourceText}` } };
      }),
    ];
  }
}

test("a machine translates the lines that nobody has translated, a few before they are said", async () => {
  const tracks = ["en", "vi"].map((lang) => ({ lang, name: lang, auto: false }));
  jest.spyOn(VideoApi, "getTracks").mockResolvedValue(tracks);
  jest
    .spyOn(VideoApi, "getLines")
    .mockImplementation(async (_, lang) => createLines(lang, lang === "en" ? LINES : 2));
  const { bus, rootStore } = createTestCore({
    stores: [...coreStores, ...stateStores],
    publicSagas: [() => new FakeTranslationSaga()],
  });
  runInAction(() => Object.assign(rootStore.networkStore, { isConnected: true }));
  const settings = new ObservableVideoDetailSettings({
    ...config.user.videoDetailSettings,
    transSub: { ...config.user.videoDetailSettings.transSub, language: "vi" },
  });
  const model = new ObservableVideoDetailScreen(new LinePlayer(), settings);
  const observer = new Observer();
  const delegate = new SubtitleDelegate({ eventBus: bus, observer, rootStore }, model);
  delegate.setUp();
  await delegate.load({ _id: "v" });
  await until(() => model.getTranslation(5) !== "");
  expect(asked).toEqual(["en 2", "en 4", "en 5"]);
  expect([0, 2].map((index) => model.getTranslation(index))).toEqual(["vi 0", "machine: en 2"]);

  setFailureReporter(() => {});
  isBroken = true;
  model.player.goToLine(1);
  await until(() => asked.length === 4);
  await whenIdle();
  isBroken = false;
  model.player.goToLine(2);
  await until(() => model.getTranslation(6) !== "");
  expect(asked.slice(3)).toEqual(["en 6", "en 6", "en 7"]);
  observer.unsubscribeAll();
});
