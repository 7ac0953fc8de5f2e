/*
 * Turns a saved term into a play-list entry by reading the facts in its text and renaming them for
 * the list model.
 */
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { readVideoFacts } from "@/state/video/readVideoFacts";

/** A saved video as play lists show it. */
export function convertVocabularyToVideoSearch(vocabulary: SavedTerm): ObservableVideoSet {
  // Names taken out here stay out of the spread below; duration and author return as seconds,
  // timestamp and author.name.
  const { duration, author, startSubIndex, endSubIndex, firstLine, isCutClip, ...facts } = readVideoFacts(
    vocabulary.vocabularyText,
  );
  return new ObservableVideoSet({
    ...facts,
    type: "video",
    url: facts.image,
    seconds: duration,
    timestamp: formatTimeFromDuration(duration),
    author: { name: author, url: "" },
    updatedAt: vocabulary.updatedAt ?? new Date(),
  });
}
