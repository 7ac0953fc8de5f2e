import { reportFailure } from "@/core/utils/reportFailure";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import { type SubtitleTrack, VideoApi } from "../catalogue/VideoApi";
import type { DualLine } from "./DualLine";
import { findTrack } from "./findTrack";
import { pairLines } from "./pairLines";

export interface Subtitles {
  tracks: readonly SubtitleTrack[];
  lines: readonly DualLine[];
  /** The language of the lines. */
  language: string;
  hasTranslation: boolean;
}

interface Wanted {
  /** Empty: the language that is spoken. */
  main: string;
  /** Empty: no translation. */
  translation: string;
}

const SPOKEN = "en";

/** Brings the lines of a video in two languages. What cannot be had is left out: the video plays all the same. */
export class SubtitleLoader {
  private readonly known = new Map<string, Promise<readonly DialogLine[]>>();

  async load(
    { _id, dialogLines }: Pick<VideoRecord, "_id" | "dialogLines">,
    wanted: Wanted,
  ): Promise<Subtitles> {
    const tracks = await VideoApi.getTracks(_id).catch(report([]));
    const main = findTrack(tracks, wanted.main || SPOKEN)?.lang ?? SPOKEN;
    const other = wanted.translation && findTrack(tracks, wanted.translation)?.lang;
    const given = main === SPOKEN ? formatDialogLines(dialogLines) : [];
    const [lines, translated] = await Promise.all([
      given.length > 0 ? given : this.getLines(_id, main),
      other && other !== main ? this.getLines(_id, other) : [],
    ]);
    return {
      tracks,
      lines: pairLines(lines, translated),
      language: main,
      hasTranslation: translated.length > 0,
    };
  }

  private async getLines(videoId: string, lang: string): Promise<readonly DialogLine[]> {
    const key = `${videoId}/${lang}`;
    const request = this.known.get(key) ?? VideoApi.getLines(videoId, lang).then(formatDialogLines);
    this.known.set(key, request);
    return request.catch((failure) => {
      this.known.delete(key);
      return report<DialogLine[]>([])(failure);
    });
  }
}

const report =
  <Value>(value: Value) =>
  (failure: unknown): Value => {
    reportFailure(failure, "subtitles");
    return value;
  };
