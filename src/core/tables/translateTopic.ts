import { favorite } from "./favorite";
import { topicStrings } from "./topicStrings";

const KEYS = new Map([
  ...favorite.map(({ name, image }) => [name, image] as const),
  ["Everyday life", "everydayLife"],
  ["Food", "food"],
  ["Travel", "travel"],
  ["Work", "work"],
  ["Home", "home"],
  ["Shopping", "shopping"],
  ["People", "people"],
  ["Free time", "freeTime"],
  ["Culture", "culture"],
  ["Science", "science"],
  ["Society", "society"],
]);

/**
 * Servers, filters and statistics know a topic by its English name; this is what the learner reads.
 * A topic that is newer than the app keeps its name.
 */
export const translateTopic = (name: string): string =>
  topicStrings[KEYS.get(name) as keyof typeof topicStrings] ?? name;
