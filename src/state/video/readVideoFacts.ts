/*
 * Reads the description of a video out of the text of a saved term. The parser splits the text
 * into extra fields, and two small readers take each one as text or as a number, so a missing
 * field never yields undefined.
 */
import { decodeURICustom } from "@/core/text/decodeURICustom";
import type { VocabularyExtraFieldKey } from "@/database/extra-fields/VocabularyExtraFieldDetails";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";

const parser = new VocabularyExtraFieldParser();

/** A saved video is a term of a play list, whose extra fields describe the video. */
export function readVideoFacts(vocabularyText: string) {
  const { extraFields } = parser.parse(vocabularyText);
  // Only the first value of a field's first entry counts.
  const text = (key: VocabularyExtraFieldKey) => extraFields[key][0]?.[0] ?? "";
  // "12.5" gives 12.5; missing or unreadable text gives 0, which can't be told from a stored 0.
  const number = (key: VocabularyExtraFieldKey) => Number(text(key)) || 0;
  // Title and author are also URI-decoded. Blank topics are dropped but the others aren't trimmed:
  // "4,,7" gives "4" and "7".
  return {
    videoId: text("videoId"),
    image: text("image"),
    title: decodeURICustom(text("title")),
    duration: number("duration"),
    views: number("views"),
    ago: text("ago"),
    author: decodeURICustom(text("author")),
    startTime: number("startTime"),
    endTime: number("endTime"),
    startSubIndex: number("startSubIndex"),
    endSubIndex: number("endSubIndex"),
    firstLine: text("firstLine"),
    /** As stored: "true" marks a cut clip. */
    isCutClip: text("isCutClip"),
    difficulty: number("difficulty"),
    difficultyDescription: text("difficultyDescription"),
    description: text("description"),
    primaryCategory: text("primaryCategory"),
    topics: text("topics")
      .split(",")
      .filter((topic) => topic.trim()),
  };
}
