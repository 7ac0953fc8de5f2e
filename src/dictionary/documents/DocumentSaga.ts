/*
 * Answers two requests, one for the dictionary document of a word and one for its word family. A
 * document comes from the downloaded dictionary if the request says there is one, then from a map
 * in memory, then from a GraphQL query; a family has no downloaded source and starts at its map.
 * What is read or fetched passes through a resolver before it is kept or handed on. The two maps
 * live as long as the saga and nothing here empties them, so a document or family found once
 * online is not fetched again.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import { postGraphQL } from "@/core/request/postGraphQL";
import { PublicSaga } from "@/core/saga/PublicSaga";
import { serve } from "@/core/saga/serve";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { anyRecord, anyText, list, number, record, tableOf } from "@/core/validator/rules";
import type { DocumentModel } from "../offline/DocumentModel";
import { followDownloads } from "../offline/followDownloads";
import type { DictionaryDocument, WordFamily } from "./DictionaryDocument";

const some = anyText.optional();
/**
 * Unlike the plain optional text above, a word form may also be null and still pass.
 */
const form = anyText.nullable().optional();
const thesaurusWords = list(record({ word: anyText, popularity: number.optional() }));

class WordFamilyResolver extends resolverOf({
  _id: anyText,
  members: list(anyText),
  groups: tableOf(list(record({ word: anyText }))),
}) {}

const entry = record({
  pos: some,
  headWord: some,
  senses: list(
    record({ defs: list(record({ definition: some, example: list(anyText).optional() })).optional() }),
  ).optional(),
});

const collocation = record({
  pos: anyText,
  defs: list(record({ col: anyText, example: list(record({ ex: anyText, excontent: anyText })) })),
});

/** What the dictionary says of a word, online or from its download. */
class DictionaryDocumentResolver extends resolverOf({
  _id: anyText,
  word_pl: form,
  word_third: form,
  word_past: form,
  word_done: form,
  word_ing: form,
  dict: tableOf(list(entry)).optional(),
  wfamily: some,
  families: record(WordFamilyResolver).nullable().optional(),
  image: some,
  level: number.optional(),
  collocations: list(collocation).optional(),
  thesaurus: list(
    record({ nameTab: some, pos: anyText, synonyms: thesaurusWords, antonyms: thesaurusWords }),
  ).optional(),
}) {}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.DICTIONARY__GET_DOCUMENT]: { text: string; isDownloaded: boolean };
    [ActionType.DICTIONARY__GET_DOCUMENT_SUCCEEDED]: { document: DictionaryDocument | null };
    [ActionType.DICTIONARY__GET_FAMILY]: { key: string };
    [ActionType.DICTIONARY__GET_FAMILY_SUCCEEDED]: { family: WordFamily | null };
  }
}

/**
 * Checks only the envelope of an answer. The content of found may be any record at this point; the
 * resolver handed to fetchFound checks it afterwards.
 */
const answerResolver = new (resolverOf({ data: record({ found: anyRecord.nullable() }) }))();
const documentResolver = new DictionaryDocumentResolver();
const familyResolver = new WordFamilyResolver();

/** Brings what the dictionaries say of a word, and the family of the word. */
export class DocumentSaga extends PublicSaga {
  /**
   * Keyed by the trimmed, lower-case text and filled only with documents that were found online.
   */
  private readonly documents = new Map<string, DictionaryDocument>();
  /**
   * Null is a stored answer here, meaning that the word has no family. Only a missing key means
   * that nobody has asked yet.
   */
  private readonly families = new Map<string, WordFamily | null>();

  constructor(private readonly documentModel: DocumentModel) {
    super();
  }

  run() {
    return [
      followDownloads({
        reads: (id) => id === baseConstants.generalDicId,
        open: () => this.documentModel.open(),
        close: () => this.documentModel.close(),
      }),
      serve(
        {
          request: ActionType.DICTIONARY__GET_DOCUMENT,
          progress: ActionType.DICTIONARY__GETTING_DOCUMENT,
          policy: "parallel",
        },
        async ({ text, isDownloaded }) => ({
          document: await this.getDocument(text, isDownloaded),
        }),
      ),
      serve(
        {
          request: ActionType.DICTIONARY__GET_FAMILY,
          progress: ActionType.DICTIONARY__GETTING_FAMILY,
          policy: "parallel",
        },
        async ({ key }) => ({ family: key ? await this.getFamily(key) : null }),
      ),
    ];
  }

  /**
   * " Run " and "run" share the map key "run", while the query sends the text as it was typed. A
   * null answer is not stored, so an unknown word is asked for again the next time.
   */
  private async getDocument(text: string, isDownloaded: boolean): Promise<DictionaryDocument | null> {
    // A damaged download must not keep the learner from the online dictionary.
    const stored = isDownloaded ? await this.readDocument(text).catch(() => null) : null;
    // A word that the download lacks gives null, just like a failed read, and goes on to the
    // online dictionary.
    if (stored) return stored;
    const key = text.trim().toLowerCase();
    const query = "query dictionary($text: String!) { found: dictionary(text: $text) }";
    const document = this.documents.get(key) ?? (await fetchFound(query, { text }, documentResolver));
    if (document) this.documents.set(key, document);
    return document;
  }

  private async readDocument(text: string): Promise<DictionaryDocument | null> {
    const stored = await this.documentModel.getDocument(text);
    // Null means that the download has no such word. It is passed on without the resolver, which
    // expects a whole document.
    return stored && documentResolver.resolve(stored, true);
  }

  private async getFamily(key: string): Promise<WordFamily | null> {
    const query = "query wordFamily($key: String!) { found: wordFamily(key: $key) }";
    const known = this.families.get(key);
    // The comparison is with undefined because null is a known answer; with ?? a word without a
    // family would be fetched on every request. If the fetch throws, nothing is stored and the
    // next request tries again.
    const family = known === undefined ? await fetchFound(query, { key }, familyResolver) : known;
    this.families.set(key, family);
    return family;
  }
}

/** An answer of any other shape is a failure: it does not say that the word is unknown. */
async function fetchFound<Found>(
  query: string,
  variables: object,
  resolver: { resolve(value: unknown, allowUnknownKeys: boolean): Found },
): Promise<Found | null> {
  const { data } = await postGraphQL(query, variables);
  // The resolved body has its own data member, which holds found. Both queries give their field
  // the alias found, so one envelope resolver serves them both.
  const { found } = answerResolver.resolve(data, true).data;
  // A word without relatives is answered by an empty record.
  return found && Object.keys(found).length > 0 ? resolver.resolve(found, true) : null;
}
