/*
 * Keeps one JSON document for each account, video and clip. Saving merges a request into the
 * stored document, while the two reading routes list the entries of a video or group all entries
 * by video. All of them read through `readProgress`, where an id that is left out widens the
 * search.
 */
import { anyRecord, boolean, oneOf, record, text } from "@/core/validator/rules";
import { type Routes, route } from "../http/Route";
import type { Database } from "../storage/Database";

/**
 * The key spans all three ids, so `INSERT OR REPLACE` overwrites exactly the entry of that clip
 * and leaves the other clips of the video alone.
 */
export const clipProgressTables = `
  CREATE TABLE IF NOT EXISTS clipProgress (
    accountId TEXT NOT NULL REFERENCES account (id) ON DELETE CASCADE,
    videoId TEXT NOT NULL,
    cutclipId TEXT NOT NULL,
    document TEXT NOT NULL,
    PRIMARY KEY (accountId, videoId, cutclipId)
  ) WITHOUT ROWID;
`;

interface ClipProgress {
  videoId: string;
  cutclipId: string;
  /** By game: listen, quiz, write, shadow and rolePlay. */
  videoGameProgress: object;
  audioBookItem?: object;
  hasAudioBook: boolean;
  /**
   * ISO time in UTC, so that sorting it as text sorts it by time.
   */
  updated_at: string;
}

// A learner plays a whole video as well: then there is no clip.
const clipId = text.or(oneOf([""])).nullish();

export const clipProgressRoutes: Routes = {
  "POST /course/update-video-game-progress": route({
    access: "account",
    body: record({
      videoId: text,
      cutclipId: clipId,
      videoGameProgress: anyRecord.nullish(),
      audioBookItem: anyRecord.nullish(),
      hasAudioBook: boolean.optional(),
    }),
    handle: ({ context, account, body }) => {
      const { videoId, videoGameProgress, audioBookItem, hasAudioBook } = body;
      // `readProgress` takes a missing id for "any clip", and the column allows no null. A string
      // here makes the lookup exact.
      const cutclipId = body.cutclipId ?? "";
      // With all three ids given, at most one row fits; for a first save, `stored` is undefined.
      const [stored] = readProgress(context.database, account.id, videoId, cutclipId);
      // What a request leaves out is taken from the stored entry, so a quiz result survives a
      // later save of an audio book. Game progress that is given replaces the stored object as a
      // whole. `hasAudioBook: false` drops the item, as `JSON.stringify` omits undefined fields.
      const progress: ClipProgress = {
        videoId,
        cutclipId,
        videoGameProgress: videoGameProgress ?? stored?.videoGameProgress ?? {},
        audioBookItem: hasAudioBook === false ? undefined : (audioBookItem ?? stored?.audioBookItem),
        hasAudioBook: hasAudioBook ?? stored?.hasAudioBook ?? false,
        updated_at: new Date(context.now()).toISOString(),
      };
      context.database.run(
        "INSERT OR REPLACE INTO clipProgress (accountId, videoId, cutclipId, document) VALUES (?, ?, ?, ?)",
        account.id,
        videoId,
        cutclipId,
        JSON.stringify(progress),
      );
      return progress;
    },
  }),

  "GET /course/get-video-game-progress": route({
    access: "account",
    query: record({ videoId: text, cutclipId: clipId }),
    // Here an empty clip id becomes undefined, which lists the entries of every clip of the video.
    handle: ({ context, account, query: { videoId, cutclipId } }) =>
      readProgress(context.database, account.id, videoId, cutclipId || undefined),
  }),

  "GET /course/get-audio-book-by-userId": route({
    access: "account",
    query: record({ group: oneOf(["videoId"]), hasAudio: boolean }),
    handle: ({ context, account, query: { hasAudio } }) => {
      const found = readProgress(context.database, account.id).filter(
        ({ hasAudioBook }) => hasAudioBook === hasAudio,
      );
      // `Map.groupBy` keeps the order of first appearance, so the video with the newest entry
      // comes first.
      return [...Map.groupBy(found, ({ videoId }) => videoId)].map(([videoId, list]) => ({ videoId, list }));
    },
  }),
};

/** Newest first. */
function readProgress(
  database: Database,
  accountId: string,
  videoId?: string,
  cutclipId?: string,
): ClipProgress[] {
  // For a null argument, `ifnull` compares the column with itself. That holds for each row,
  // because the columns are never null, so one statement serves all callers.
  return database
    .all<{ document: string }>(
      `SELECT document FROM clipProgress
      WHERE accountId = ? AND videoId = ifnull(?, videoId) AND cutclipId = ifnull(?, cutclipId)
      ORDER BY document ->> 'updated_at' DESC`,
      accountId,
      videoId ?? null,
      cutclipId ?? null,
    )
    .map(({ document }) => JSON.parse(document));
}
