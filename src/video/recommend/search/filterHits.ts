/*
 * Narrows a page of video hits to those whose length and subtitle tracks match a filter, checking
 * the length first so that tracks are requested only for the videos left over.
 */
import { SubType } from "@/core/enums/SubType";
import { constants } from "@/core/tables/constants";
import type { SubtitleTrack } from "../../catalogue/VideoApi";
import { findTrack } from "../../subtitles/findTrack";
import { ANY_LANGUAGE, type SubtitleFilter } from "../filter/SubtitleFilter";

const MINUTE = 60;
const ALL_TYPES = Object.values(SubType).length;

/** Those that fit. The host knows no filter, so each video is looked at. */
export async function filterHits<Hit extends { videoId: string; seconds: number }>(
  hits: readonly Hit[],
  { langSub, typeSub, typeDuration }: SubtitleFilter,
  getTracks: (videoId: string) => Promise<readonly SubtitleTrack[]>,
): Promise<readonly Hit[]> {
  const row = constants.durList.find(({ id }) => id === typeDuration);
  // Bounds are in minutes and inclusive: an `arr` of [0, 4] keeps 240 seconds and drops 241.
  // Without a range, every length from 0 up fits.
  const [from = 0, to = Number.POSITIVE_INFINITY]: readonly number[] = row && "arr" in row ? row.arr : [];
  const fitting = hits.filter(({ seconds }) => seconds >= from * MINUTE && seconds <= to * MINUTE);
  if (langSub === ANY_LANGUAGE && typeSub.length === ALL_TYPES) return fitting;
  const isWanted = (track: SubtitleTrack) =>
    (langSub === ANY_LANGUAGE || findTrack([track], langSub) !== undefined) &&
    typeSub.includes(track.auto ? SubType.youtube : SubType.tovi);
  // Requests run side by side and come back in the order of `fitting`, so the index pairs them. A
  // rejected one rejects the whole call.
  const tracks = await Promise.all(fitting.map(({ videoId }) => getTracks(videoId)));
  return fitting.filter((_, index) => tracks[index]?.some(isWanted));
}
