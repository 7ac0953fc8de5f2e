/*
 * Serves the word books of the library: counting and searching sets, searching single words, and
 * opening one set. The handlers narrow the library by language pair, search it with createSearch,
 * cut out a page and then map sets and terms to the shapes of the replies. Searches answer in two
 * forms side by side, a vocabulary list in the learner's language and phrase or category records
 * with pictures. Nothing is stored here; the library is put together on first use and shared by
 * the handlers.
 */
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { record, text } from "@/core/validator/rules";
import {
  GetPublicSetCountRequestResolver,
  SearchPublicSetsRequestResolver,
  SearchPublicVocabularyRequestResolver,
} from "@/validation/requests";
import type { Account } from "../account/Accounts";
import { lazy } from "../dictionary/lazy";
import { getPronunciations } from "../dictionary/pronunciation";
import { route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import { arrange } from "../interests/arrange";
import { readSettings } from "../interests/readSettings";
import { getPictureOf } from "../pictures/pictures";
import type { Service } from "../Service";
import { createCourseSets } from "./courseSets";
import { createSearch } from "./createSearch";
import { drawingNames, type LibrarySet, publicSets, type Term } from "./publicSets";

/**
 * One fixed time for all records, so repeated requests give the same stamps.
 */
const time = "2025-01-15T08:00:00.000Z";
const stamps = { created_at: time, updated_at: time };

export const libraryService: Service = {
  routes: {
    "GET /api/get-public-set-count": route({
      access: "account",
      query: new GetPublicSetCountRequestResolver().rules.query,
      handle: ({ query }) => ({ count: findSets(query.languageCodePair).length }),
    }),

    "GET /api/search-public-sets": route({
      access: "account",
      query: new SearchPublicSetsRequestResolver().rules.query,
      handle: ({ query, account, origin }) => {
        // The sets are arranged by level before the search, whose sort is stable: among equally
        // good matches, those nearest to the learner's level stay in front.
        const search = createSearch(query.searchTerm);
        const all = arrangeSets(findSets(query.languageCodePair), account);
        // A set ranks by its best text, so a single matching word is enough to find it.
        const sets = search(all, ({ title, subtitle, tags, terms }) => [
          title,
          subtitle,
          ...tags,
          ...terms.flatMap(getTexts),
        ]);
        const { items, nextOffset } = getPage(sets, query);
        return {
          setList: items.map((set) => toPublicSet(set, languageOf(query.languageCodePair))),
          nextOffset,
          word_categories: items.map((set) => toWordCategory(set, origin)),
        };
      },
    }),

    "GET /api/search-public-vocabulary": route({
      access: "account",
      query: new SearchPublicVocabularyRequestResolver().rules.query,
      handle: ({ query, origin }) => {
        const all = findSets(query.languageCodePair).flatMap((set) => set.terms);
        // Terms are told apart by codeOf; where several share a code, the one found first supplies
        // the meaning and translations.
        const found = createSearch(query.searchTerm)(all, getTexts);
        // Several sets may have a word.
        const terms = [
          ...new Map(found.toReversed().map((term) => [codeOf(term), term])).values(),
        ].toReversed();
        // Paging follows the removal of duplicates, so that offsets count distinct words.
        const { items, nextOffset } = getPage(terms, query);
        return {
          vocabularyList: items.map((term) => toPublicVocabulary(term, languageOf(query.languageCodePair))),
          nextOffset,
          phrase: items.map((term) => toPhrase(term, origin)),
          phrase_ts: toPhraseTranslations(items),
        };
      },
    }),

    "GET /api/get-public-set-detail": route({
      access: "account",
      query: record({ id: text }),
      handle: ({ query, origin }) => {
        // Takes the first set with this id, which is why ids must differ across the whole library.
        const set = getLibrary().find(({ id }) => id === query.id);
        if (!set) throw new ServerError("GENERAL__NOT_FOUND", "There is no such set");
        // The query carries no language pair, so vocabularyList is in Vietnamese here, while
        // phrase_ts holds all three languages.
        return {
          ...toWordCategory(set, origin),
          tags: set.tags,
          phrases: set.terms.map((term) => toPhrase(term, origin)),
          phrase_ts: toPhraseTranslations(set.terms),
          vocabularyList: set.terms.map((term) => toPublicVocabulary(term, "vi")),
        };
      },
    }),
  },
};

/**
 * The curated sets come first, which gives them the lowest order numbers. toWordCategory looks
 * sets up by identity, so the same objects must be handed out on each call.
 */
const getLibrary = lazy(() => [...publicSets, ...createCourseSets()]);

/** The sets teach English, in Vietnamese, Chinese or English itself. */
const findSets = (pair: string): LibrarySet[] => (/^en-(vi|zh|en)$/.test(pair) ? getLibrary() : []);

/** On the learner's scale from 1 to 7. */
const levels: Readonly<Record<string, number | undefined>> = { beginner: 1, intermediate: 3.5, advanced: 6 };

/** The nearest to the learner's level first. */
const arrangeSets = (sets: LibrarySet[], account: Account): LibrarySet[] =>
  arrange(sets, { level: readSettings(account)[UserExtraDataName.USER_LEVEL], topics: [] }, (set) => ({
    level: levels[set.difficulty] ?? 1,
    topics: [],
  }));

/**
 * "en-vi" gives "vi".
 */
const languageOf = (pair: string) => pair.split("-")[1] ?? "";
/**
 * "cut down on" becomes "cut-down-on". Case is kept, and the code links a phrase to its
 * translations, so both must be built with this function.
 */
const codeOf = (term: Term) => term.text.replace(/\W+/g, "-");

/**
 * The English explanation is left out, so a search does not find a word by what its definition
 * says.
 */
const getTexts = ({ text, vi, zh }: Term) => [text, vi, zh];

/**
 * A limit below 1 counts as 1, otherwise nextOffset would not advance and a client that follows it
 * would never finish. Of five items, offset 2 and limit 2 give the items at 2 and 3 and nextOffset
 * 4; the next page ends at 6, past the list, and gives null.
 */
function getPage<Item>(items: Item[], { offset, limit }: { offset: number; limit: number }) {
  const end = offset + Math.max(1, limit);
  return { items: items.slice(offset, end), nextOffset: end < items.length ? end : null };
}

function toPublicSet(set: LibrarySet, language: string) {
  return {
    publicSetId: set.id,
    title: set.title,
    subtitle: set.subtitle,
    difficulty: set.difficulty,
    tags: set.tags,
    vocabularyList: set.terms.map((term) => toPublicVocabulary(term, language)),
    authors: [{ name: "Tovi" }],
    isCurated: true,
  };
}

function toPublicVocabulary(term: Term, language: string) {
  // For "en", or a language without a translation, the lookup is undefined and the English
  // explanation is used.
  const meaning = { vi: term.vi, zh: term.zh }[language] ?? term.meaning;
  // The categories name each set of the whole library that has exactly this text, not just the set
  // or page being shown.
  return {
    publicVocabularyId: codeOf(term),
    vocabularyText: term.text,
    definitions: [{ meaning, wordClasses: [term.wordClass], source: "Tovi" }],
    categories: getLibrary()
      .filter(({ terms }) => terms.some(({ text }) => text === term.text))
      .map(({ title }) => title),
    sources: ["Tovi"],
  };
}

/**
 * The order is the set's place in the whole library, counted from 1, so it stays the same whatever
 * the search or page.
 */
function toWordCategory(set: LibrarySet, origin: string) {
  return {
    id: set.id,
    name: set.title,
    desc: set.subtitle,
    image: getPictureOf(set.picture, origin),
    created_by: "Tovi",
    updated_by: "Tovi",
    ...stamps,
    code: set.id,
    source: "Tovi",
    tag: set.tags.join(", "),
    order: getLibrary().indexOf(set) + 1,
    phraseCount: set.terms.length,
  };
}

/**
 * The picture is looked up by the term's own drawing, then by drawingNames, then by the word
 * itself: "bark" has no drawing of its own and shows "dog", "rabbit" shows "rabbit".
 */
const toPhrase = (term: Term, origin: string) => ({
  id: codeOf(term),
  text: term.text,
  code: codeOf(term),
  image: getPictureOf(term.drawing ?? drawingNames[term.text] ?? term.text, origin),
  original_lang: "en",
  def: term.meaning,
  audio_f: "",
  audio_m: "",
  created_by: "Tovi",
  updated_by: "Tovi",
  ...stamps,
});

function toPhraseTranslations(terms: Term[]) {
  // Each language yields one record per term, in the order of the terms. The language is part of
  // the id, as in "rabbit-vi", because the phrase code alone would repeat three times. Only
  // English records carry a pronunciation, empty if none is known.
  const translate = (lang: string, getScript: (term: Term) => string) =>
    terms.map((term) => ({
      id: `${codeOf(term)}-${lang}`,
      script: getScript(term),
      phrase_code: codeOf(term),
      pronun: lang === "en" ? (getPronunciations(term.text)[0] ?? "") : "",
      lang,
      audio_f: "",
      audio_m: "",
      ...stamps,
    }));
  return {
    en: translate("en", ({ text: english }) => english),
    vi: translate("vi", ({ vi }) => vi),
    zh: translate("zh", ({ zh }) => zh),
  };
}
