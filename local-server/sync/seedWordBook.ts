import { DefinitionStatus } from "@/core/enums/DefinitionStatus";
import { SetStatus } from "@/core/enums/SetStatus";
import { SetType } from "@/core/enums/SetType";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { ServerContext } from "../ServerContext";
import { sampleAccount } from "../sampleAccount";
import type { Row } from "../storage/mergeRow";
import { sampleWords } from "./sampleWords";
import { storeSets, storeVocabulary } from "./storeUploads";

/** Built-in pictures of the app, by the name of the word book. */
const covers: Record<string, string> = {
  "In the kitchen": "cover21",
  "On the road": "cover9",
  "At work": "cover22",
  "How we feel": "cover8",
};

const day = 24 * 60 * 60 * 1000;
/** The words came evenly on the last days, as the learning history tells it, and none today. */
const DAYS = 6;

/** Fills the sample account as a device of its owner would have done. */
export function seedWordBook(context: ServerContext): void {
  const account = context.accounts.findByEmail(sampleAccount.email);
  if (!account) return;
  const mainSetId = `${account.id}_en_any`;
  // Each word book is known by a marker among the terms of this second set.
  const categorySetId = `${account.id}_en_category`;
  const time = new Date(context.now()).toISOString();
  const times = { createdAt: time, updatedAt: time, updatedStatusAt: time };

  const languages = { learningLanguageCode: "en", translatedToLanguageCode: "vi" };
  const set = { ...languages, setStatus: SetStatus.ACTIVE, ...times };
  storeSets(context, account, [
    { ...set, setId: mainSetId, setName: "English", setType: SetType.LANGUAGE },
    { ...set, setId: categorySetId, setName: "English Category", setType: SetType.CATEGORY },
  ]);

  const terms: Row[] = [];
  const pairs: [string, string][] = [];
  const add = (setId: string, term: Row & { vocabularyId: string }) => {
    terms.push({
      vocabularyStatus: VocabularyStatus.ACTIVE,
      level: 0,
      lastLearnedAt: null,
      ...times,
      ...term,
    });
    pairs.push([term.vocabularyId, setId]);
  };

  let wordCount = 0;
  for (const [categoryName, words] of Object.entries(sampleWords)) {
    const categoryImage = covers[categoryName] ?? "";
    const category = { categoryName, categoryImage };
    const marker = `category_${categoryName}_${categorySetId}`;
    add(categorySetId, {
      vocabularyId: marker,
      vocabularyText: `${marker}\n          [image: ${categoryImage}]`,
      category,
    });
    words.forEach(([word, ipa, wordClass, meaning, example], index) => {
      // Some words have been reviewed before, so that there is something to practise.
      const level = index % 4;
      const createdAt = new Date(context.now() - ((wordCount++ % DAYS) + 1) * day).toISOString();
      const vocabularyId = `${account.id}-${word.replaceAll(" ", "-")}`;
      add(mainSetId, {
        vocabularyId,
        createdAt,
        vocabularyText: `${word}\n[ipa: ${ipa}]`,
        category,
        level,
        lastLearnedAt: level ? new Date(context.now() - index * day).toISOString() : null,
        definitions: [
          {
            definitionId: `${vocabularyId}-1`,
            meaning: `${meaning}\n[example: ${example}]`,
            wordClasses: [wordClass],
            definitionStatus: DefinitionStatus.ACTIVE,
            source: "Tovi",
            extraData: [],
            ...times,
          },
        ],
      });
    });
  }
  const stored = storeVocabulary(context, account, terms, pairs);
  if (stored.acknowledged.length < terms.length)
    throw new Error("The sample words do not fit the app's own rules");
}
