/*
 * Runs the list of recordings against a saga that serves fixed books and a fake sound player, to
 * check grouping, playing and stopping.
 */
import { ActionType } from "@/core/actions/ActionType";
import { ProtectedSaga } from "@/core/saga/ProtectedSaga";
import { serve } from "@/core/saga/serve";
import { createTestCore } from "@/core/testing/createTestCore";
import { whenIdle } from "@/core/testing/whenIdle";
import { sound } from "@/platform/sound";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { AudioBookList } from "./AudioBookList";

const line = (path: string) => ({ path: `https://media/${path}` });
/**
 * Given in the order chat, film, lesson, so the expected order below can only come from sorting.
 * The chat's second line has no path, as with a message that nobody recorded.
 */
const books = [
  {
    id: "chat_1",
    categoryName: "Chat",
    videoId: "chat_1",
    pathAudioArr: [line("a"), {}, line("b"), line("c")],
  },
  { id: "clip", categoryName: "Film", videoId: "film", pathAudioArr: [] },
  { id: "ql_7", categoryName: "Lesson", videoId: "lession_2", pathAudioArr: [] },
];

class RecordingSaga extends ProtectedSaga {
  run() {
    const fetch = {
      request: ActionType.AUDIO__BOOK_ALL_FETCH,
      progress: ActionType.AUDIO__BOOK_ALL_FETCHING,
    };
    return [
      serve({ ...fetch, failed: ActionType.AUDIO__BOOK_ALL_FAILED }, async () => ({ categoryList: books })),
    ];
  }
}

test("recordings stand by where they were made, and play line by line until they are stopped", async () => {
  const { bus, signIn } = createTestCore({ protectedSagas: [() => new RecordingSaga()] });
  await signIn();
  // The list asks for a dialog delegate as it is created, so the fake must offer one, though no
  // dialog is shown here.
  const screenFactory = { createDialogDelegate: () => ({}) };
  const list = new AudioBookList({ eventBus: bus, screenFactory } as unknown as ShelfScreen);
  list.load();
  await whenIdle();
  expect(list.items?.map(({ title, heading }) => `${heading}: ${title}`)).toEqual([
    "Courses: Lesson",
    "Role plays: Film",
    "Chats: Chat",
  ]);

  const played: string[] = [];
  const note = () => list.items?.[2]?.note;
  // Notes what is played along with the row's note at that moment, then stops the list during the
  // second line.
  jest.spyOn(sound, "play").mockImplementation(async (source) => {
    played.push(`${source} ${note()}`);
    if (played.length === 2) list.close();
  });
  // After sorting, the chat is the third entry.
  list.items?.[2]?.open();
  await whenIdle();
  // The line without a path was skipped, and c wasn't played because the list was closed during b.
  // The note goes back to the count, which takes in all 4 lines, recorded or not.
  expect(played).toEqual(["https://media/a Playing… tap to stop", "https://media/b Playing… tap to stop"]);
  expect(note()).toBe("Lines: 4");
});
