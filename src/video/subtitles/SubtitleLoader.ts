import { reportFailure } from "@/core/utils/reportFailure";
import { getVideoFolder } from "@/dictionary/offline/downloads/placeDownload";
import { files } from "@/platform/files";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine } from "@/state/video/VideoRecord";
import { type SubtitleTrack, VideoApi } from "../catalogue/VideoApi";
import { videoAnswers } from "../catalogue/videoAnswers";
import { findDownload } from "../offline/findDownload";
import { chooseTracks, type WantedTracks } from "./chooseTracks";

/** Something that is fetched for a video, and has a file in the folder of its download. */
interface Piece<Value> {
  name: string;
  fetch(videoId: string): Promise<Value>;
  /** Checks what the file holds. */
  read(content: unknown): Value;
}

const trackList: Piece<SubtitleTrack[]> = {
  name: "tracks",
  fetch: (videoId) => VideoApi.getTracks(videoId),
  read: (content) => videoAnswers.tracks.parse(content),
};

const linesOf = ({ lang, auto }: SubtitleTrack): Piece<DialogLine[]> => ({
  name: `${auto ? "auto" : "lines"}-${lang.replace(/[^\w-]/g, "_")}`,
  fetch: async (videoId) => formatDialogLines(await VideoApi.getLines(videoId, lang, auto)),
  read: (content) => formatDialogLines(videoAnswers.lines.parse(content)),
});

const getPath = (videoId: string, name: string) => `${getVideoFolder(videoId)}/subtitles/${name}.json`;

const write = (videoId: string, name: string, value: unknown) =>
  files.write(getPath(videoId, name), JSON.stringify(value));

/** Brings subtitles from the server, or else from the video's download. Failures reach the caller. */
export class SubtitleLoader {
  private readonly known = new Map<string, unknown>();

  constructor(private readonly downloadStore: Pick<ObservableDownloadStore, "downloadList">) {}

  getTracks(videoId: string): Promise<readonly SubtitleTrack[]> {
    return this.get(videoId, trackList);
  }

  /** A scene may get the lines of its whole video. */
  getLines(videoId: string, track: SubtitleTrack): Promise<readonly DialogLine[]> {
    return this.get(videoId, linesOf(track));
  }

  /** For a download that is about to begin: the learner's two languages go to the device with it. */
  async keep(videoId: string, wanted: WantedTracks): Promise<void> {
    const keep = async <Value>({ name, fetch }: Piece<Value>) => {
      const value = await fetch(videoId);
      await write(videoId, name, value);
      return value;
    };
    const { main, translation } = chooseTracks(await keep(trackList), wanted);
    await Promise.all([main, translation].map((track) => track && keep(linesOf(track))));
  }

  private async get<Value>(videoId: string, { name, fetch, read }: Piece<Value>): Promise<Value> {
    const key = `${videoId}/${name}`;
    if (this.known.has(key)) return this.known.get(key) as Value;
    try {
      const value = await fetch(videoId);
      this.known.set(key, value);
      // A language that was chosen after the download is there next time, too.
      if (findDownload(videoId, this.downloadStore)?._id === videoId)
        await write(videoId, name, value).catch((failure) => reportFailure(failure, "subtitles"));
      return value;
    } catch (failure) {
      const download = findDownload(videoId, this.downloadStore);
      const path = download && getPath(download._id, name);
      if (!path || !(await files.exists(path))) throw failure;
      return read(JSON.parse(await files.readText(path)));
    }
  }
}
