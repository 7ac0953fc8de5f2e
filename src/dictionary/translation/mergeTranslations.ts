/*
 * Joins what the device found with what the translator answered. Groups are paired first, then the
 * entries within a pair are compared by their text. What the device has keeps its order, and new
 * entries follow behind it. `text` favours the device too, while the other fields favour the
 * translator.
 */
import { compareText } from "@/core/text/compareText";
import type { FullTranslation } from "./FullTranslation";

interface Group {
  type: string;
  headWord?: string;
  /** Of a group that is one meaning. */
  definition?: string;
}

/**
 * Compares with the known items only, so two equal ones within `more` are both added.
 */
function addNew<Item>(known: Item[] = [], more: Item[] = [], getText: (item: Item) => string): Item[] {
  const isNew = (item: Item) => !known.some((other) => compareText(getText(other), getText(item)));
  return [...known, ...more.filter(isNew)];
}

function joinGroups<Kind extends Group>(
  known: Kind[] = [],
  more: Kind[] = [],
  join: (known: Kind, more: Kind) => Kind,
): Kind[] {
  // A copy, because `Translator` may already have handed the stored record to its listener, and
  // that list must not change.
  const groups = [...known];
  for (const group of more) {
    // Older downloads name no head word.
    const index = groups.findIndex(
      ({ type, headWord = group.headWord, definition }) =>
        type === group.type && headWord === (group.headWord ?? headWord) && definition === group.definition,
    );
    // Without a match the index is -1 and nothing is found there, so the group is appended: a
    // known noun with a new noun and verb gives the joined noun, then the verb.
    const same = groups[index];
    if (same) groups[index] = join(same, group);
    else groups.push(group);
  }
  return groups;
}

/** The learner may be reading what the device knows: it keeps its place, and the translator's meanings follow. */
export const mergeTranslations = (stored: FullTranslation, online: FullTranslation): FullTranslation => ({
  ...stored,
  ...online,
  text: stored.text || online.text,
  phrases: online.phrases ?? stored.phrases,
  source: {
    ...stored.source,
    ...online.source,
    definitions: joinGroups(stored.source?.definitions, online.source?.definitions, (known, more) => ({
      ...known,
      definitions: addNew(known.definitions, more.definitions, ({ definition = "" }) => definition),
    })),
  },
  translations: joinGroups(stored.translations, online.translations, (known, more) => ({
    ...known,
    translations: addNew(known.translations, more.translations, ([word]) => word),
  })),
});
