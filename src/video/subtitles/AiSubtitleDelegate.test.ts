/*
 * Runs the subtitle delegate against a fake AI that holds its answers back until the test lets
 * them go. Six requests are started together, covering success, no speech, a queue, a failure and
 * a repeated video. The test then checks the results, the queue, the dialog and what was stored
 * for which user.
 */
import { when } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { AiSubtitleDelegate } from "./AiSubtitleDelegate";
import { madeSubtitles } from "./madeSubtitles";

const line = { seq: 1, transcript: "Hello", cueStart: 0, cueEnd: 900 };

/**
 * Replaced as soon as the promise below is built, since its executor runs at once.
 */
let finish = () => {};
const isWritten = new Promise<void>((resolve) => {
  finish = resolve;
});

class FakeAiSaga extends PublicSaga {
  run() {
    return [
      serve({ request: ActionType.AI__GEN_SUB }, async ({ videoId, onProgress }) => {
        onProgress?.({ percent: 50 });
        // Without this wait the progress of 50 could be gone before the test looks at it.
        await isWritten;
        if (videoId === "silent")
          return { data: { percent: 100, dataGenSub: {}, errorMessage: "not_available" } };
        if (videoId === "late") return { data: { percent: 0, dataGenSub: {}, errorMessage: "in_queue" } };
        if (videoId === "broken") throw new Error("No answer");
        // The second entry has a number for its transcript; the stored lines are expected to come
        // back without it.
        return { data: { percent: 100, dataGenSub: { [videoId]: [line, { transcript: 5 }] } } };
      }),
    ];
  }
}

test("lines that the AI has written are there next time, and a video without speech can be tried again", async () => {
  const { bus } = createTestCore({ publicSagas: [() => new FakeAiSaga()] });
  setFailureReporter(() => {});
  const showFailedDialog = jest.fn();
  const delegate = new AiSubtitleDelegate(
    createFakeScreen({
      eventBus: bus,
      rootStore: { userStore: { currentUser: { userId: "1" } } },
      dialogDelegate: createFakeDialogs({ showFailedDialog }),
    }),
  );
  // The last "first" is refused at once, because the earlier call has already set its percentage
  // before its first wait.
  const made = ["first", "second", "silent", "late", "broken", "first"].map((id) => delegate.make(id));
  await when(() => delegate.percents.get("first") === 50);
  finish();
  await when(() => delegate.percents.size === 0);
  // In the order of the calls: two videos written, then no speech, queued, failed and already
  // running.
  expect(await Promise.all(made)).toEqual([true, true, false, false, false, false]);
  expect([...delegate.queued]).toEqual(["late"]);
  // Only "broken" throws; a video without speech or in the queue opens no dialog.
  expect(showFailedDialog).toHaveBeenCalledTimes(1);
  expect(await madeSubtitles.find("1", "first")).toEqual([line]);
  expect(await madeSubtitles.find("1", "second")).toEqual([line]);
  // Another user does not get the lines made for the first.
  expect(await madeSubtitles.find("2", "first")).toEqual([]);
});
