/*
 * Runs SaveChatDelegate against fake upload and save services, with real recordings kept through
 * chatRecordings. One chat of four messages is saved twice, first with the upload failing and then
 * with it working. The arrays and flags at the top are shared with the fakes, so the order of the
 * steps matters.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { shownMessage } from "@/ui-framework/messages/messages";
import { createFakeDialogs } from "@/ui-framework/testing/createFakeDialogs";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { chatRecordings } from "./chatRecordings";
import { ObservableChatAIState } from "./ObservableChatAIState";
import { SaveChatDelegate } from "./SaveChatDelegate";

test("a chat is kept whole, and what was said in it is uploaded, as far as it is still there", async () => {
  // Reports of failures are dropped, as the test makes an upload fail on purpose.
  setFailureReporter(() => {});
  const saved: PayloadOf<ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE>[] = [];
  let names: string[] = [];
  let isDown = false;
  class FakeServices extends PublicSaga {
    run() {
      return [
        serve({ request: ActionType.AUDIO__UPLOAD }, ({ audioArr }) => {
          // Thrown before names is set, so names tells only of the upload that worked.
          if (isDown) throw new Error("No network");
          names = audioArr.map(({ filename }) => filename);
          // Each address ends in the path of its recording, which lets the checks below tell which
          // recording went to which message.
          return { urlArr: audioArr.map(({ path }) => `https://tovi.example/${path}`) };
        }),
        serve({ request: ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE }, (book) => {
          saved.push(book);
          return { ...book, progress: { videoId: book.videoId, cutclipId: book.cutClipId ?? "" } };
        }),
      ];
    }
  }
  const { bus } = createTestCore({ publicSagas: [() => new FakeServices()] });
  const dialogs = createFakeDialogs();
  const model = new ObservableChatAIState(ChatWhere.READER, "");
  const screen = createFakeScreen({
    eventBus: bus,
    rootStore: { userStore: { existingCurrentUser: { userId: "ann" } } },
    observableScreen: model,
    dialogDelegate: dialogs,
  });
  const delegate = new SaveChatDelegate(screen, { stop() {} });
  // The same cache file is written each time. keep moves it to a path of its own before the next
  // one is written, so the recordings must be made one after another.
  const record = async (text: string) => {
    await files.write("cache/speech/chat", text);
    return chatRecordings.keep("cache/speech/chat");
  };
  const [first, second, lost] = [await record("one"), await record("two"), await record("three")];
  // Its message keeps the path, but there is no file behind it any more.
  await files.delete(lost!);
  const say = (_id: string, audioPath?: string) => ({
    _id,
    text: _id,
    isAnswer: false,
    createdAt: "",
    audioPath,
  });
  model.conversationId = "7";
  model.messages = [say("a", first), say("b"), say("c", second), say("d", lost)];

  isDown = true;
  await delegate.pressSaveAudio("Breakfast");
  // The failed upload stops everything after it: no book is saved and the failure dialog is shown
  // once.
  expect([saved.length, dialogs.showSaveFailedDialog.mock.calls.length]).toEqual([0, 1]);
  isDown = false;
  await delegate.pressSaveAudio("Breakfast");
  expect(saved).toMatchObject([
    { videoId: "chat_7", cutClipId: "chat_7", hasAudioBook: true, audioBookItem: { title: "Breakfast" } },
  ]);
  // Two names for four messages: "b" was never spoken and the recording of "d" is gone. The folder
  // in the name is the conversation's id, 7.
  expect(names).toEqual(Array(2).fill(expect.stringMatching(/^audio\/ann\/7\/[\w-]{36}\.mp3$/)));
  const url = (path?: string) => `https://tovi.example/${path}`;
  // All four messages stay in the book in their order; those without a recording merely have no
  // path.
  expect(saved[0]!.audioBookItem?.pathAudioArr?.map(({ path }) => path)).toEqual([
    url(first),
    undefined,
    url(second),
    undefined,
  ]);
  // Once for each attempt, the failed one included.
  expect(dialogs.endWaiting).toHaveBeenCalledTimes(2);
  expect(shownMessage.get()).toMatchObject({ kind: "snackBar" });

  // delete returns before the files are gone, hence the wait before looking.
  chatRecordings.delete(model.messages);
  await whenIdle();
  expect(await files.exists(first!)).toBe(false);
});
