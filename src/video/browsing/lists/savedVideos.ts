/*
 * Rebuilds list models from the text of a saved term: one for the catalogue, one for play lists.
 * Both go through readVideoFacts, then fill in what the text does not hold, and a missing date
 * becomes the present moment.
 */
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { ObservableGoVideo } from "@/state/video/ObservableGoVideo";
import { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import { readVideoFacts } from "@/state/video/readVideoFacts";
import { isHostId } from "../../links/youtubeParserId";

/** A saved video as the lists of the catalogue show it. */
export function convertVocabularyToVideoGo(vocabulary: SavedTerm): ObservableGoVideo {
  const facts = readVideoFacts(vocabulary.vocabularyText);
  // Topics are read as text and become numbers, "12" to 12. The id doubles as the host's video id
  // only if isHostId accepts it; otherwise yt stays empty, as does file.
  return new ObservableGoVideo({
    _id: facts.videoId,
    title: facts.title,
    description: facts.description,
    image: facts.image,
    backdrop: facts.image,
    difficulty: facts.difficulty,
    difficultyDescription: facts.difficultyDescription,
    primaryCategory: facts.primaryCategory,
    topics: facts.topics.map((topic) => Number.parseInt(topic, 10)),
    duration: facts.duration,
    popularityWeight: 0,
    createdAt: vocabulary.createdAt ?? new Date(),
    updatedAt: vocabulary.updatedAt ?? new Date(),
    video: { file: "", host: false, yt: isHostId(facts.videoId) ? facts.videoId : "" },
  });
}

/** A saved video as play lists show it. */
export function convertVocabularyToVideoSearch(vocabulary: SavedTerm): ObservableVideoSet {
  // Only the facts left in the rest object are spread below, so a newly read fact reaches the
  // model unless it is named here.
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
