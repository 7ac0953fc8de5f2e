/*
 * Checks the dictionary from outside and from inside. One server is started for the whole file and
 * an account is signed up on it, because the entry route is called with a token; the calls to
 * /content/contexts and /graphql carry none. The later tests skip HTTP and ask the pronunciation,
 * document and learner's dictionary functions directly. No data is mocked, so the expected texts
 * hang on the entries themselves and change with them.
 */
import { getPossibleBases } from "@/dictionary/getPossibleBases";
import { GetDictionaryEntryResponseResolver } from "@/validation/answers";
import { startTestServer, type TestServer } from "../testing/startTestServer";
import { getDocument } from "./getDocument";
import { learnersDictionary } from "./learnersDictionary";
import { getPronunciations } from "./pronunciation";

let server: TestServer;
let token: string;

beforeAll(async () => {
  server = await startTestServer();
  ({ token } = await server.signUp("reader@example.com"));
});
afterAll(() => server.close());

/**
 * Takes the languages as one pair, "en-vi" for from English to Vietnamese. URLSearchParams encodes
 * the spaces, curly apostrophes and Chinese characters of the terms, which could not stand in the
 * address as they are.
 */
const lookUp = async (searchTerm: string, pair: string) => {
  const [searchTermLanguageCode = "", translatedToLanguageCode = ""] = pair.split("-");
  const query = new URLSearchParams({ searchTerm, searchTermLanguageCode, translatedToLanguageCode });
  return server.call(`GET /api/get-dictionary-entry?${query}`, { token });
};

// Each row holds the term, the language pair, a part of the entry, the first meaning and its word
// class. The terms are inflected, capitalised or typed with a curly apostrophe on purpose: "It’s"
// has to come back as "it's".
test.each([
  [
    "children",
    "en-vi",
    { vocabularyTerm: "child", ipa: ["tʃaɪld"], plural: ["children"] },
    "đứa trẻ, trẻ em",
    "NOUN",
  ],
  ["ran out of", "en-vi", { vocabularyTerm: "run out of" }, "hết, dùng hết", "VERB"],
  ["It’s", "en-en", { vocabularyTerm: "it's" }, 'short for "it is" or "it has"', undefined],
  ["mother's", "en-vi", { vocabularyTerm: "mother" }, "mẹ, má", "NOUN"],
  ["because", "en-en", { vocabularyTerm: "because" }, "for the reason that", undefined],
  ["apple", "en-zh", { vocabularyTerm: "apple" }, "苹果 (píng guǒ)", "NOUN"],
  ["con chó", "vi-en", { vocabularyTerm: "con chó" }, "dog", "NOUN"],
  [
    "學習",
    "zh-en",
    { simplified: ["学习"], traditional: ["學習"], pinyin: ["xué xí"] },
    "to learn",
    undefined,
  ],
])("%s is found in the dictionary %s", async (term, pair, entry, meaning, wordClass) => {
  const { body } = await lookUp(term, pair);
  // The comparisons below look only at the properties they name, so the resolver checks the shape
  // of the answer as well.
  expect(new GetDictionaryEntryResponseResolver().isValid(body, false)).toBe(true);
  expect(body.dictionaryEntry).toMatchObject(entry);
  // Only the first definition is compared, so the order of meanings counts. Arrays must agree in
  // length even in a partial match: a row without a word class demands an empty list.
  expect(body.dictionaryEntry.definitions[0]).toMatchObject({
    meaning,
    wordClasses: wordClass ? [wordClass] : [],
  });
});

test("an unknown word has no definitions, and unknown languages have no dictionary", async () => {
  // "Cắt" is no cat.
  for (const vocabularyTerm of ["constructorz", "cắt"]) {
    // A missing word is no error as long as the languages are known: the answer stays valid and
    // repeats the term with an empty list.
    const { body } = await lookUp(vocabularyTerm, "en-vi");
    expect(new GetDictionaryEntryResponseResolver().isValid(body, false)).toBe(true);
    expect(body.dictionaryEntry).toMatchObject({ vocabularyTerm, definitions: [] });
  }
  expect(await lookUp("Hund", "de-vi")).toMatchObject({
    status: 400,
    body: { errorCode: "DICTIONARY__UNSUPPORTED" },
  });
});

// Picks words out of the list by name, so their order is free. A missing word leaves undefined,
// which fails the comparison.
test("the words of a video come with the line they are said in", async () => {
  const { body } = await server.call("GET /content/contexts?videoId=why-whales-sing");
  const whale = body.find(({ wordP }: { wordP: string }) => wordP === "whale");
  expect(whale).toMatchObject({
    id: expect.any(Number),
    trans: [{ lang: { value: "vi" }, def: "cá voi" }],
    context: expect.stringMatching(/whale/i),
    hidden: false,
  });
  // In the sense that they have there.
  const travel = body.find(({ wordP }: { wordP: string }) => wordP === "travel");
  // Unlike the partial match for "whale", this one is exact: a second translation or another sense
  // of "travel" would fail.
  expect(travel.trans).toEqual([{ lang: { value: "vi" }, def: "di chuyển, truyền đi" }]);
  // A set drops duplicates, so its size equals the length only if no two words share an id.
  expect(new Set(body.map(({ id }: { id: number }) => id)).size).toBe(body.length);
  // Nobody needs to be taught "they're".
  expect(body.filter(({ wordP }: { wordP: string }) => wordP.includes("'"))).toEqual([]);
  // A video that isn't there gives an empty list, not an error.
  expect((await server.call("GET /content/contexts?videoId=none")).body).toEqual([]);
});

test("the content queries give definitions, the dictionary document and the word's family", async () => {
  // GraphQL lets a field be asked twice with different arguments only under different names, hence
  // the aliases. So one request covers a known word, an unknown one, a drawn one, a phrase and a
  // name.
  const query = `query ($text: String!) {
    topDef(id: $text) { _id pronunciation definition example audio POS orthography level }
    tts(text: $text)
    dictionary(text: $text)
    wordFamily(key: $text)
    unknown: dictionary(text: "xyzzy")
    drawn: dictionary(text: "rabbit")
    phrase: dictionary(text: "give up")
    city: dictionary(text: "london")
  }`;
  const { body } = await server.call("POST /graphql", { body: { query, variables: { text: "happily" } } });
  const { topDef, tts, dictionary, wordFamily, unknown, drawn, phrase, city } = body.data;
  // Nobody has counted phrases, which doesn't make them rare.
  expect([phrase._id, phrase.level, city._id]).toEqual(["give up", undefined, "London"]);
  // No orth is sent, so "happily" is both the id and the word to look up. It equals no meaning's
  // id, and the first definition is given.
  expect(topDef[0]).toMatchObject({
    pronunciation: "ˈhæpəli",
    example: "The children were playing happily outside.",
    POS: "adverb",
    orthography: "happily",
    level: 3,
  });
  expect(tts).toBeNull();
  expect(dictionary).toMatchObject({
    _id: "happily",
    dict: { us_dict: [{ pos: "adverb" }] },
    wfamily: "happily",
  });
  // Without a picture the property is left out. With one it must be an address that can really be
  // fetched, which the next line does.
  expect(dictionary.image).toBeUndefined();
  expect((await fetch(drawn.image)).headers.get("content-type")).toBe("image/svg+xml");
  expect(unknown).toBeNull();
  // The family is found from a member and bears the name of its head: "happily" leads to "happy".
  // The order of the members doesn't matter.
  expect(wordFamily).toMatchObject({
    _id: "happy",
    members: expect.arrayContaining(["happiness", "happily", "unhappy"]),
    groups: { happy: expect.arrayContaining([{ word: "happily" }]) },
  });
});

test("a document carries the forms of its head word, and the family lists them", async () => {
  const query = `{ go: dictionary(text: "went") man: dictionary(text: "men") family: wordFamily(key: "go") }`;
  const { go, man, family } = (await server.call("POST /graphql", { body: { query } })).body.data;
  expect(go).toMatchObject({
    _id: "go",
    word_third: "goes",
    word_past: "went",
    word_done: "gone",
    word_ing: "going",
  });
  // "Went" is no form of the noun.
  expect(go.thesaurus).toMatchObject([{ pos: "verb" }]);
  // A form that the word doesn't have is an empty string here, not a missing property.
  expect(man).toMatchObject({ _id: "man", word_pl: "men", word_third: "" });
  expect(family.groups.go).toEqual(expect.arrayContaining([{ word: "went" }, { word: "gone" }]));
});

test("a word can sound different in company", () => {
  expect(getPronunciations("get used to")).toEqual(["ɡet ˈjuːst tuː"]);
});

test("“constructor” is a word like any other", async () => {
  // Plain objects inherit a property "constructor", so a table read without an own-property check
  // would give a function for this key instead of a family.
  const { body } = await server.call("POST /graphql", {
    body: { query: `{ wordFamily(key: "constructor") }` },
  });
  expect(body.data.wordFamily.members).toEqual(expect.arrayContaining(["construct", "constructors"]));
});

test("every meaning is explained without its word, shown in use, and told apart from the word's others", () => {
  // Faults are gathered as texts and compared with an empty list at the end, so one run names
  // every faulty entry instead of stopping at the first.
  const faults = [...learnersDictionary()].flatMap(([word, meanings]) => {
    // The word may stand in the text as it is or in another form: "went" counts for "go" through
    // its possible bases. The pattern ends on a letter, so "home." is read as "home".
    const isIn = (text: string) =>
      text.includes(word) ||
      (text.toLowerCase().match(/[\p{L}'.-]*\p{L}/gu) ?? []).some((other) =>
        [other, ...getPossibleBases(other)].includes(word.toLowerCase()),
      );
    // Signs are demanded only where there are several meanings to tell apart. For doubles,
    // findIndex gives the first equal meaning: if 0 and 2 agree, 2 is reported because 0 < 2, and
    // 0 is not. Definitions with quotes or brackets may name the word.
    return meanings.flatMap(({ kind, definition, example, signs }, index) => [
      ...(meanings.length > 1 && signs.length === 0 ? [`${word}: no signs`] : []),
      ...(meanings.findIndex((other) => other.kind === kind && other.definition === definition) < index
        ? [`${word}: twice`]
        : []),
      // A phrase may have its object inside.
      ...(/^[\p{L}-]+$/u.test(word) && !isIn(example) ? [`${word} isn't in "${example}"`] : []),
      ...(definition.toLowerCase().split(/\W+/).includes(word.toLowerCase()) && !/["()]/.test(definition)
        ? [`${word} is explained by itself`]
        : []),
    ]);
  });
  expect(faults).toEqual([]);
});

test("other words for a common one are common too, and mean what it usually means", () => {
  const list = (word: string) => getDocument(word)?.thesaurus?.map(({ nameTab }) => nameTab);
  // Each word must give exactly one tab, since the three lists are joined before the comparison. A
  // word without a document would add undefined and fail.
  expect(["house", "happy", "sad"].flatMap(list)).toEqual(["house ~ home", "happy ~ glad", "sad ~ blue"]);
  // What is good has no other word, and "sake" is for another word class.
  expect(list("good")).toEqual(["good", "good ~ sake"]);
  const [happy] = getDocument("happy")?.thesaurus ?? [];
  expect(happy?.antonyms).toEqual([{ word: "unhappy", popularity: 100 }]);
  // The empty object stands for a second group whose content is free: there must be two groups, no
  // more and no fewer.
  expect(getDocument("coffee")?.collocations?.[0]).toMatchObject({
    pos: "coffee noun",
    defs: [
      {
        col: "coffee + …",
        example: expect.arrayContaining([expect.objectContaining({ ex: "coffee break" })]),
      },
      {},
    ],
  });
});
