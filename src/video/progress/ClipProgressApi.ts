import { get } from "@/core/config/remoteSettings";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";

/** How far a learner is with the games of one clip, as the course service keeps it. */
export interface ClipProgress {
  videoId: string;
  /** Empty for the whole video. */
  cutclipId: string;
  /** By game. */
  videoGameProgress?: Record<string, unknown> | null;
  audioBookItem?: AudioBookItem | null;
  hasAudioBook?: boolean;
  updated_at?: string;
}

/** A recording of a clip by the learner. */
export interface AudioBookItem {
  title?: string;
  image?: string;
  /** Line by line; chats also have lines that nobody has said. */
  pathAudioArr?: readonly { path?: string }[];
  [field: string]: unknown;
}

type Change = Pick<ClipProgress, "videoId"> & Partial<ClipProgress>;

const asList = <Row>(body: unknown) => (Array.isArray(body) ? (body as Row[]) : []);

async function ask(path: string, query: object, accessToken: string): Promise<unknown> {
  const request = createRequest("get", get("hostApiCourse"), path, query, null, { accessToken });
  return (await httpClient.request(request)).data;
}

/** What the course service keeps of clips. Failures reach the caller. */
export const ClipProgressApi = {
  /** Only the fields sent change. */
  async update(change: Change, accessToken: string): Promise<ClipProgress> {
    const path = "update-video-game-progress";
    const request = createRequest("post", get("hostApiCourse"), path, null, change, { accessToken });
    return (await httpClient.request<ClipProgress>(request)).data;
  },

  /** All clips of the video, or the one that is named. */
  getOfVideo: async (videoId: string, cutclipId: string | undefined, accessToken: string) =>
    asList<ClipProgress>(
      await ask("get-video-game-progress", { videoId, ...(cutclipId && { cutclipId }) }, accessToken),
    ),

  /** The learner's audio books, by video. */
  getAudioBooks: async (accessToken: string) =>
    asList<{ videoId: string; list: ClipProgress[] }>(
      await ask("get-audio-book-by-userId", { group: "videoId", hasAudio: "true" }, accessToken),
    ),
};
