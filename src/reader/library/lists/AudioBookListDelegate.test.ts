/*
 * Runs the list of recordings against a test core whose recording saga answers the fetch with
 * fixed books, or throws when a flag shared by the module says so. One test follows the loading
 * state through failure, success and failure again. The other checks the order and headings of the
 * entries, then opens a chat and compares what was played and spoken with the expected sequence.
 * Download, speech and sound are mocked, so playback leaves a plain log of strings.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { until } from "@/core/testing/until";
import { whenIdle } from "@/core/testing/whenIdle";
import { setFailureReporter } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { sound } from "@/platform/sound";
import { speech } from "@/platform/speech";
import { SpeakDelegate } from "@/state/speech/SpeakDelegate";
import { createFakeScreen } from "@/ui-framework/testing/createFakeScreen";
import { AudioBookListDelegate } from "./AudioBookListDelegate";

const line = (path: string) => ({ path: `https://media/${path}`, text: "Recorded" });
/**
 * Stored in the reverse of the order expected on screen, so the second test fails if sorting is
 * lost. The chat mixes recorded lines, a line with text only and an empty one, which adds nothing
 * to the log.
 */
const books = [
  {
    id: "chat_1",
    categoryName: "Chat",
    videoId: "chat_1",
    pathAudioArr: [line("a"), { text: "Hello!" }, {}, line("b"), line("c")],
  },
  { id: "clip", categoryName: "Film", videoId: "film", pathAudioArr: [] },
  { id: "ql_7", categoryName: "Lesson", videoId: "lession_2", pathAudioArr: [] },
];

/**
 * The saga reads this when a request arrives, so load() sets it before it asks the list to load.
 */
let isDown = false;

class RecordingSaga extends ProtectedSaga {
  run() {
    const fetch = {
      request: ActionType.AUDIO__BOOK_ALL_FETCH,
      progress: ActionType.AUDIO__BOOK_ALL_FETCHING,
    };
    return [
      serve({ ...fetch, failed: ActionType.AUDIO__BOOK_ALL_FAILED }, async () => {
        if (isDown) throw new Error("The service is down.");
        return { categoryList: books };
      }),
    ];
  }
}

async function openList() {
  const { bus, signIn } = createTestCore({ protectedSagas: [() => new RecordingSaga()] });
  await signIn();
  const screen = createFakeScreen({
    eventBus: bus,
    rootStore: { networkStore: {}, setStore: {}, userStore: { settings: {} } },
  });
  const list = new AudioBookListDelegate({ ...screen, onChanged: () => {} });
  const load = async (fails = false) => {
    isDown = fails;
    list.load();
    await whenIdle();
    return [list.loading.state, list.items?.length];
  };
  return { list, load };
}

test("a list that can't be loaded says so, and keeps what it has shown", async () => {
  setFailureReporter(() => {});
  const { load } = await openList();
  expect(await load(true)).toEqual([ActivityState.ERROR, undefined]);
  expect(await load()).toEqual([ActivityState.INACTIVE, 3]);
  expect(await load(true)).toEqual([ActivityState.ERROR, 3]);
});

test("recordings stand by where they were made, and play line by line until another sound is asked for", async () => {
  const { list, load } = await openList();
  await load();
  expect(list.items?.map(({ title, heading }) => `${heading}: ${title}`)).toEqual([
    "Courses: Lesson",
    "Role plays: Film",
    "Chats: Chat",
  ]);

  const played: string[] = [];
  const note = () => list.items?.[2]?.note;
  // The fake download writes the address as the content of the file, and getUri reads that content
  // back. The source handed to sound.play is therefore the address itself.
  jest.spyOn(files, "download").mockImplementation((address, path) => files.write(path, address));
  jest.spyOn(files, "getUri").mockImplementation(files.readText);
  jest.spyOn(speech, "speak").mockImplementation(async (text) => void played.push(text));
  jest.spyOn(sound, "play").mockImplementation(async (source) => {
    // Reading the note at this moment proves that the entry is already marked as playing when its
    // sound starts.
    played.push(`${source} ${note()}`);
    // A second speaker cuts in during line b, so line c must be missing from the log.
    if (source === "https://media/b")
      new SpeakDelegate({ networkStore: { isConnected: true }, setStore: { currentSet: undefined } }).speak(
        "voice:en:Other",
        {},
      );
  });
  list.items?.[2]?.open();
  // The count takes in all five lines, even the empty one and the one never reached.
  await until(() => note() === "Lines: 5");
  await whenIdle();
  expect(played).toEqual([
    "https://media/a Playing. Tap to stop.",
    "Hello!",
    "https://media/b Playing. Tap to stop.",
    "Other",
  ]);
});
