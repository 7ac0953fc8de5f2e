/*
 * Builds the list entry of a cut clip from a saved term: the video's facts are parsed out of its
 * text, while the id, dates and learning state come from the term.
 */
import { getFluency } from "../terms/getFluency";
import type { SavedTerm } from "../terms/SavedTerm";
import { readVideoFacts } from "./readVideoFacts";

/** A clip that the learner cut, as the clip books list it. */
export function convertVocabularyToCutClip(vocabulary: SavedTerm) {
  const {
    videoId,
    title,
    image,
    duration,
    startTime,
    endTime,
    startSubIndex,
    endSubIndex,
    firstLine,
    isCutClip,
  } = readVideoFacts(vocabulary.vocabularyText);
  // `isCutClip` stays text, so compare it with "true"; "false" is truthy as well.
  return {
    _id: vocabulary.vocabularyId,
    videoId,
    title,
    image,
    duration,
    startTime,
    endTime,
    startSubIndex,
    endSubIndex,
    firstLine,
    isCutClip,
    createdAt: vocabulary.createdAt,
    updatedAt: vocabulary.updatedAt,
    challengePoint: vocabulary.challengePoint ?? 0,
    fluency: getFluency(vocabulary),
  };
}
