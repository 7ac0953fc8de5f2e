/*
 * Builds the catalogue of videos, and finds the lines spoken in a video, a compilation or a clip.
 * The dialogue table is asked first; what has no lines there is looked up among the own videos,
 * where a compilation joins the lines of its parts and a clip takes a slice of its video's. The
 * catalogue gets its lines, and the times of its clips, the same way.
 */
import { levels } from "@/core/tables/levels";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import { getOwn } from "../http/getOwn";
import { dialogues } from "./dialogues";
import { ownVideos } from "./ownVideos";

export interface CatalogueVideo extends VideoRecord {
  title: string;
  description: string;
  difficulty: number;
  topics: number[];
  duration: number;
  dateFirstPublished: string;
  isFeatured: boolean;
  image: string;
  video: { file: string; host: boolean; yt: string };
}

/**
 * A difficulty without a level gives an empty text.
 */
export const describeDifficulty = (difficulty: number): string =>
  levels.find(({ id }) => id === difficulty)?.name ?? "";

/** What is said in a video, or in one of its clips. */
export function getDialogLines(videoId: string, language: string): DialogLine[] {
  // The number is given before lines without a translation drop out: if the third has none, the
  // rest are 1, 2, 4.
  const lines = (getOwn(dialogues, videoId) ?? []).flatMap(({ en, vi, zh, time }, index) => {
    const transcript = getOwn({ en, vi, zh }, language);
    const [cueStart, cueEnd] = time;
    return transcript ? [{ seq: index + 1, transcript, cueStart, cueEnd }] : [];
  });
  if (lines.length > 0) return lines;
  for (const { id, clips, parts } of ownVideos) {
    if (id === videoId && parts) return joinLines(parts, language);
    const clip = clips.find((_, index) => getClipId(id, index) === videoId);
    // The second number is exclusive: [2, 5] takes the lines at 2, 3 and 4. They keep the numbers
    // and times of the whole video.
    if (clip) return getDialogLines(id, language).slice(...clip.lines);
  }
  return [];
}

function joinLines(videoIds: string[], language: string): DialogLine[] {
  // Milliseconds of the parts before, while durations are in seconds. After parts of 60 and 45
  // seconds, a cue at 1500 in the third becomes 106500. The parts must be visited in order for
  // this sum.
  let passed = 0;
  return videoIds
    .flatMap((videoId) => {
      const start = passed;
      passed += (ownVideos.find(({ id }) => id === videoId)?.duration ?? 0) * 1000;
      return getDialogLines(videoId, language).map((line) => ({
        ...line,
        cueStart: line.cueStart + start,
        cueEnd: line.cueEnd + start,
      }));
    })
    .map((line, index) => ({ ...line, seq: index + 1 }));
}

/** What is said in it is found in the videos that it is made of. */
export const isCompilation = (videoId: string): boolean =>
  ownVideos.some(({ id, parts }) => id === videoId && parts);

/**
 * Clips count from 1. The catalogue and the search for lines must both use this, or a clip's lines
 * are not found.
 */
const getClipId = (videoId: string, index: number): string => `${videoId}-${index + 1}`;

/** All videos as the app reads them, each with its clips. */
export function getCatalogue(origin: string): CatalogueVideo[] {
  return ownVideos.map(
    ({
      id,
      title,
      description,
      difficulty,
      scene,
      topics,
      duration,
      popularity,
      publishedAt,
      isFeatured,
      clips,
    }) => {
      const image = `${origin}/media/scenes/${scene}.jpg`;
      const video = {
        _id: id,
        title: title.en,
        description: description.en,
        difficulty,
        duration,
        image,
        backdrop: image,
        difficultyDescription: describeDifficulty(difficulty),
        primaryCategory: String(topics[0]),
        topics,
        popularityWeight: popularity,
        dateFirstPublished: publishedAt,
        created_at: publishedAt,
        updated_at: publishedAt,
        video: { file: `${origin}/media/videos/${id}.mp4`, host: true, yt: "" },
        dialogLines: getDialogLines(id, "en"),
        isFeatured,
      };
      const moreClips = clips.map(({ title }, index) => {
        const _id = getClipId(id, index);
        const dialogLines = getDialogLines(_id, "en");
        // Cues from 12000 to 18250 give 12 and 18.25 seconds, and a rounded duration of 6. A clip
        // without lines gets 0 for all three.
        const startSec = (dialogLines[0]?.cueStart ?? 0) / 1000;
        const stopSec = (dialogLines.at(-1)?.cueEnd ?? 0) / 1000;
        const duration = Math.round(stopSec - startSec);
        // What follows the spread replaces the video's values. The file stays that of the whole
        // video, so the clip is told apart by its start and stop.
        return { ...video, _id, title, duration, startSec, stopSec, dialogLines };
      });
      return { ...video, moreClips };
    },
  );
}
