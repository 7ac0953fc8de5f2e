/*
 * Turns the subtitle settings into a map from zones to what stands in them; a zone that is absent
 * from the map stays empty.
 */
import { SubtitlePos } from "@/core/enums/SubtitlePos";
import { TransFirst } from "@/core/enums/TransFirst";
import type { VideoDetailSettings } from "../settings/ObservableVideoDetailSettings";

/** "above" and "below" are beside the picture, the others on it. */
export type CaptionZone = "above" | "top" | "middle" | "bottom" | "below";

type Captions = Partial<Record<CaptionZone, "both" | "text" | "translation">>;

/** Where subtitle and translation stand in full screen. */
export function placeCaptions(
  { subFullView, subPos, transFirst }: VideoDetailSettings["other"],
  isHosted: boolean,
): Captions {
  if (!subFullView) return {};
  // Decided before the position is looked at, so for a hosted video neither subPos nor transFirst
  // has an effect.
  if (isHosted) return { below: "both" };
  const [first, second] =
    transFirst === TransFirst.On ? (["translation", "text"] as const) : (["text", "translation"] as const);
  // With the translation first, topBottom gives the translation at the top and the text at the
  // bottom.
  const places: Record<SubtitlePos, Captions> = {
    [SubtitlePos.bothTop]: { top: "both" },
    [SubtitlePos.bothCenter]: { middle: "both" },
    [SubtitlePos.bothBottom]: { bottom: "both" },
    [SubtitlePos.topBottom]: { top: first, bottom: second },
    [SubtitlePos.bothAround]: { above: first, below: second },
  };
  return places[subPos];
}
