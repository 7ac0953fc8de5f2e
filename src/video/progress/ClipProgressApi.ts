import { z } from "zod";
import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import { dispensable, entriesOf, rowsOf } from "@/core/validator/answerRules";
import { anyText, text } from "@/core/validator/rules";
import { type ClipProgress, readClipProgress } from "./ClipProgress";

/** What the course service keeps of one clip. */
export interface ClipRecord
  extends Pick<ClipProgress, "videoId" | "cutclipId">,
    Partial<Pick<ClipProgress, "videoGameProgress">> {
  audioBookItem?: AudioBookItem | null;
  hasAudioBook?: boolean;
}

/** A recording of a clip by the learner. */
export interface AudioBookItem {
  title?: string;
  image?: string;
  /** Line by line; chats also have lines that nobody has said. */
  pathAudioArr?: readonly { path?: string; text?: string }[];
  [field: string]: unknown;
}

const PLACE = "Audio books";
const someText = dispensable(anyText);

const audioBookItem = z.looseObject({
  title: someText,
  image: someText,
  pathAudioArr: dispensable(entriesOf(z.looseObject({ path: someText, text: someText }), PLACE)),
});
const audioBook = z.looseObject({
  videoId: text,
  cutclipId: anyText.catch(""),
  audioBookItem: audioBookItem.nullish(),
});
const audioBooks = rowsOf(z.looseObject({ videoId: text, list: entriesOf(audioBook, PLACE) }), PLACE);

async function ask(path: string, query: object, accessToken: string): Promise<unknown> {
  const request = createRequest("get", get("hostApiCourse"), path, {
    query,
    credentials: { accessToken },
    hasTimeLimit: true,
  });
  return (await httpClient.request(request)).data;
}

/** What the course service keeps of clips. Failures reach the caller. */
export const ClipProgressApi = {
  /** Only the fields sent change. */
  async update(change: ClipRecord, accessToken: string): Promise<ClipRecord> {
    const path = "update-video-game-progress";
    const body = { token: accessToken, ...change };
    const request = createRequest("post", get("hostApiCourse"), path, { body, credentials: { accessToken } });
    return (await httpClient.request<ClipRecord>(request)).data;
  },

  /** All clips of the video. */
  getOfVideo: async (videoId: string, accessToken: string): Promise<ClipProgress[]> =>
    readClipProgress(await ask("get-video-game-progress", { videoId }, accessToken)),

  /** The learner's audio books, by video. */
  async getAudioBooks(token: string): Promise<{ videoId: string; list: ClipRecord[] }[]> {
    const groups = await ask(
      "get-audio-book-by-userId",
      { token, group: "videoId", hasAudio: "true" },
      token,
    );
    // A page of a hotel's network does not mean that the learner has none.
    return audioBooks.parse(groups);
  },
};
