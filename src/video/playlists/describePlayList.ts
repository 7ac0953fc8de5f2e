import { link } from "@/core/media/link";
import type { PictureSource } from "@/core/theme/PictureSource";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import { countVideos } from "../browsing/items/countVideos";

/** How many videos a list holds, and the picture of its first one. */
export function describePlayList(videos: ReadonlyMap<string, SavedTerm> | undefined): {
  desc?: string;
  image?: PictureSource;
} {
  if (!videos) return {};
  const [first] = videos.values();
  return {
    desc: countVideos(videos.size),
    image: first && { uri: link(readVideoFacts(first.vocabularyText).image) },
  };
}
