/*
 * Builds two large replies, one of terms and one of sets, and times how long their resolvers take
 * to check them. Each body is turned into text once; the median time of parsing that text is the
 * divisor for both of its rows, the very first check and the median of repeated ones. A ratio of 2
 * therefore means that checking takes twice as long as parsing.
 */
import { DownloadSetsResponseResolver, DownloadVocabularyResponseResolver } from "@/validation/answers";
import { measure } from "./tools/measure";

export const name = "Checking a server's reply, against JSON.parse of its text";

const time = "2025-01-31T08:05:00.000Z";
/**
 * Dates are strings here, as they are in parsed JSON.
 */
const times = { createdAt: time, updatedAt: time, firstSyncedAt: time, lastSyncedAt: time };
const repeat = <T>(count: number, create: (index: number) => T) =>
  Array.from({ length: count }, (_, i) => create(i));

/**
 * Three definitions each, so the page of 500 terms holds 1,500 of them to check.
 */
const createTerm = (index: number) => ({
  vocabularyId: `term-${index}`,
  vocabularyText: `word ${index}`,
  vocabularyStatus: "ACTIVE",
  definitions: repeat(3, (definition) => ({
    definitionId: `definition-${index}-${definition}`,
    meaning: "a round fruit with red, green or yellow skin",
    wordClasses: ["NOUN"],
    definitionStatus: "ACTIVE",
    source: "user",
    updatedStatusAt: time,
    ...times,
    extraData: [],
  })),
  level: 3,
  lastLearnedAt: time,
  updatedStatusAt: time,
  ...times,
  extraData: [],
  category: { categoryName: "Food", categoryImage: null, ...times },
  writing: { level: 1, disabled: false, lastWrittenAt: null, ...times },
});

const createSet = (index: number) => ({
  setId: `set-${index}`,
  setName: "English",
  learningLanguageCode: "en",
  translatedToLanguageCode: "vi",
  setStatus: "ACTIVE",
  updatedStatusAt: time,
  ...times,
  extraData: repeat(20, () => ({ dataName: "writingMaxLimit", dataValue: 20, ...times })),
});

export async function run() {
  const pages = [
    {
      name: "500 terms",
      resolver: new DownloadVocabularyResponseResolver(),
      body: {
        vocabularyList: repeat(500, createTerm),
        vocabularySetIdPairs: repeat(500, (index) => [`term-${index}`, "set"]),
        noMore: true,
      },
    },
    {
      name: "100 sets with 20 settings each",
      resolver: new DownloadSetsResponseResolver(),
      body: { setList: repeat(100, createSet), noMore: true },
    },
  ];
  const results: { name: string; ms: number; ratio: number }[] = [];
  for (const { name, resolver, body } of pages) {
    const text = JSON.stringify(body);
    const parsing = await measure(() => JSON.parse(text));
    // Parsed once, outside the timed work, so that the laps measure checking alone; they all get
    // this same object.
    const reply = JSON.parse(text);
    const check = () => resolver.resolve(reply, true);
    // Has to come before the repeated laps, which would leave the engine warmed up and hide what
    // the first page costs.
    const first = await measure(check, 1);
    const ms = await measure(check);
    results.push(
      { name: `${name}, the first page`, ms: first, ratio: first / parsing },
      { name, ms, ratio: ms / parsing },
    );
  }
  return results;
}
