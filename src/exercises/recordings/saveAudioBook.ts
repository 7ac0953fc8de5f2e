import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { random } from "@/platform/random";
import type { AudioBookItem } from "@/video/progress/ClipProgressApi";

interface SpokenLine {
  /** The recording on this device; chats also have lines that nobody has said. */
  path?: string;
  /** The file that it was recorded to, if known. A line whose `path` is another one has been uploaded before. */
  audioPath?: string;
  text?: string;
  [field: string]: unknown;
}

interface AudioBook extends AudioBookItem {
  videoId: string;
  cutClipId: string;
  pathAudioArr: readonly SpokenLine[];
}

interface Place {
  userId: string;
  /** Among the learner's recordings; by default that of the clip. */
  folder?: string;
}

/** Ids come from outside, and must not lead to another place of the store. */
const toSection = (id: string): string => id.replace(/[^\w-]/g, "_");

/** Uploads what the learner has recorded, and keeps it in the library, also when they leave the screen meanwhile. */
export async function saveAudioBook(
  eventBus: EventBus,
  book: AudioBook,
  { userId, folder = book.cutClipId || book.videoId }: Place,
): Promise<void> {
  const { videoId, cutClipId, pathAudioArr } = book;
  const paths = pathAudioArr.flatMap(({ path, audioPath = path }) =>
    path && path === audioPath ? path : [],
  );
  const audioArr = paths.map((path) => ({
    path,
    sourceURL: path,
    mime: "audio/wav",
    // Everybody may read what is uploaded, so nobody should be able to guess where a voice is. A name of its own also
    // keeps a book that is saved anew whole until all of it has arrived.
    filename: `audio/${toSection(userId)}/${toSection(folder)}/${random.uuid()}.mp3`,
  }));
  const { urlArr } = await eventBus.request(ActionType.AUDIO__UPLOAD, { audioArr }, { outlivesScreen: true });
  const uploaded = pathAudioArr.map((line) =>
    line.path && paths.includes(line.path) ? { ...line, path: urlArr[paths.indexOf(line.path)] } : line,
  );
  const item = { startSec: 0, stopSec: 0, duration: 0, ...book, pathAudioArr: uploaded, date: Date.now() };
  await eventBus.request(
    ActionType.VIDEO_GAME__AUDIO_BOOK_SAVE,
    {
      videoId,
      cutClipId,
      hasAudioBook: true,
      audioBookItem: item,
    },
    { outlivesScreen: true },
  );
}
