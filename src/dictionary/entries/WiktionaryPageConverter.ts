/*
 * Turns one language section of a parsed wiki page into a dictionary entry. Each form has an
 * extractor that walks the section's tree, picks the nodes of the kinds it knows and searches
 * their text. Definitions are built by recursion instead, because a sense needs the meanings of
 * the senses around it. A form that is not found is undefined, and the entry leaves it out. The
 * extractors share no changing state, but the one for IPA runs first and is therefore the one that
 * reports a broken tree.
 */
import { WordClass } from "@/core/enums/WordClass";
import { assertExists } from "@/core/utils/assertExists";
import type { DictionaryEntry } from "@/state/dictionary/ObservableDictionaryEntry";
import type { WiktionaryLanguage } from "./wiktionaryResolvers";

/**
 * The keys are lower case and matched whole: "Noun" is found after lowering, "Proper noun" is not.
 */
const wordClasses = new Map<string, WordClass>([
  ["adjective", WordClass.ADJECTIVE],
  ["verb", WordClass.VERB],
  ["noun", WordClass.NOUN],
  ["pronoun", WordClass.PRONOUN],
  ["adverb", WordClass.ADVERB],
]);

/** Reads the word classes in the headings of a dictionary page. */
class WordClassConverter {
  canConvert(heading: string): boolean {
    return wordClasses.has(heading.toLowerCase());
  }

  convert(heading: string): WordClass {
    // Throws for an unknown heading, so canConvert has to be asked first.
    return assertExists(wordClasses.get(heading.toLowerCase()), "convert 1 error");
  }
}

/** A node of any kind below a language section. */
export interface WiktionaryNode {
  kind: string;
  children?: readonly WiktionaryNode[];
  wordClass?: string;
  headword?: string;
  categories?: readonly string[];
  pronunciation?: string;
  glyphOrigin?: string;
  etymology?: string;
  meaning?: string;
  source?: string;
}

type WiktionarySection = Pick<WiktionaryLanguage, "languageName" | "categories" | "form"> & {
  children: readonly WiktionaryNode[];
};

type Definition = DictionaryEntry["definitions"][number];
type Forms = string[] | undefined;

/**
 * Nodes of these kinds are never descended into and may lack a list of children. A node of any
 * other kind must have one, or getChildren throws.
 */
const LEAVES = ["example", "quotation", "glyphOrigin"];
/**
 * Matches a note in brackets with the space before it, up to the closing brackets or, if they are
 * missing, to the end of the text: "xíng (xing2), háng" becomes "xíng, háng". It must go before
 * the text is split at commas, as a note may contain one.
 */
const NOTE = /\s*\([^)]*(\)+|$)/;
const GENDERS: Readonly<Record<string, string>> = { f: "feminine", m: "masculine", n: "neutral" };

/**
 * Repeats go and the order of first appearance stays. An empty list becomes undefined, which is
 * how a form counts as not found.
 */
const distinct = (values: readonly string[]): Forms => (values.length > 0 ? [...new Set(values)] : undefined);
const linesOf = (text = ""): string[] => text.split("\n");
/**
 * Gives the first captured group as a list of one, or an empty list without a match, so that
 * flatMap drops the misses.
 */
const matchOnce = (text: string, pattern: RegExp): string[] => pattern.exec(text)?.slice(1, 2) ?? [];

/** The nodes level by level, each in the order of the page. */
function* walk(section: WiktionarySection, failure = "extractIPA 1 error"): Generator<WiktionaryNode> {
  const queue = [...section.children];
  // The queue grows while the loop runs and its length is read anew each turn, so children added
  // at the end are visited after all nodes already waiting.
  for (let index = 0; index < queue.length; index++) {
    const node = assertExists(queue[index], failure);
    yield node;
    if (!LEAVES.includes(node.kind)) queue.push(...getChildren(node));
  }
}

const getChildren = (node: WiktionaryNode) =>
  assertExists(node.children, `A node of the kind "${node.kind}" has no list of children`);

const collect = (
  section: WiktionarySection,
  read: (node: WiktionaryNode) => string[],
  failure?: string,
): Forms => distinct([...walk(section, failure)].flatMap(read));

const readHeadwords = (section: WiktionarySection, read: (line: string) => string[]): Forms =>
  collect(section, (node) => (node.kind === "wordClass" ? linesOf(node.headword).flatMap(read) : []));

const readPronunciations = (
  section: WiktionarySection,
  read: (text: string) => string[],
  failure?: string,
): Forms =>
  collect(section, (node) => (node.kind === "pronunciation" ? read(node.pronunciation ?? "") : []), failure);

/** "nǐ hǎo (note), nǐhǎo" after the name of the script gives the readings one by one. */
const readScript = (section: WiktionarySection, name: string): Forms =>
  readPronunciations(section, (text) =>
    linesOf(text)
      .filter((line) => line.includes(name))
      .flatMap((line) =>
        line
          .slice(line.indexOf(name) + name.length)
          .replace(NOTE, "")
          .split(","),
      )
      .map((reading) => reading.trim())
      .filter(Boolean),
  );

/** Turns one language section of a parsed dictionary page into a dictionary entry. */
export class WiktionaryPageConverter {
  private readonly wordClassConverter = new WordClassConverter();

  convertToDictionaryEntry(term: string, section: WiktionarySection): DictionaryEntry {
    const forms = {
      ipa: this.extractIPA(section),
      gender: this.extractGender(section),
      feminine: this.extractFeminine(section),
      masculine: this.extractMasculine(section),
      plural: this.extractPlural(section),
      pinyin: this.extractPinyin(section),
      zhuyin: this.extractZhuyin(section),
      simplified: this.extractSimplified(section),
      traditional: this.extractTraditional(section),
      hiragana: this.extractHiragana(section),
      reading: this.extractReading(section),
      romaji: this.extractRomaji(section),
      romanization: this.extractRomanization(section),
    };
    // Forms that are undefined are filtered out before the spread, so the entry has no key for
    // them at all.
    return {
      vocabularyTerm: term,
      definitions: this.extractDefinitions(section.children),
      categories: this.extractCategories(section),
      tags: [],
      ...Object.fromEntries(Object.entries(forms).filter(([, found]) => found)),
      sources: ["wiktionary"],
    };
  }

  /** Every innermost sense, with the meanings of the senses around it before its own. */
  extractDefinitions(nodes: readonly WiktionaryNode[]): Definition[] {
    // The recursion builds meanings from the inside out: for "deep" within "b" within "second" it
    // returns "deep", then "b: deep", then "second: b: deep". Nodes such as an etymology add
    // nothing and pass on what lies below them.
    return nodes.flatMap((node): Definition[] => {
      // An example or quotation yields no definition, so a sense that holds nothing else still
      // counts as innermost.
      if (LEAVES.includes(node.kind)) return [];
      const inner = this.extractDefinitions(getChildren(node));
      if (node.kind === "wordClass") {
        const { wordClass = "" } = node;
        // Under a heading of an unknown class the definitions are kept, with their empty list of
        // word classes.
        if (!this.wordClassConverter.canConvert(wordClass)) return inner;
        const wordClasses = [this.wordClassConverter.convert(wordClass)];
        return inner.map((definition) => ({ ...definition, wordClasses }));
      }
      if (node.kind !== "definition") return inner;
      const { meaning = "", source = "" } = node;
      if (inner.length === 0) return [{ meaning, source, wordClasses: [] }];
      // The source of the outer sense replaces that of the inner one. The word classes stay empty
      // until a heading further up fills them in.
      return inner.map((definition) => ({
        meaning: `${meaning}: ${definition.meaning}`,
        source,
        wordClasses: [],
      }));
    });
  }

  extractCategories({ categories, children }: WiktionarySection): string[] {
    // The section's own categories come first, and the set drops repeats.
    const found = new Set(categories);
    const stack = [...children];
    // Taking from the end of the stack visits the last child first, so the categories of a later
    // heading come before those of an earlier one. The loop ends when pop finds the stack empty.
    for (let node = stack.pop(); node; node = stack.pop()) {
      if (node.kind === "wordClass") for (const category of node.categories ?? []) found.add(category);
      if (!LEAVES.includes(node.kind)) stack.push(...getChildren(node));
    }
    return [...found];
  }

  extractIPA(section: WiktionarySection): Forms {
    // A bracketed accent right before the label is captured with it: "(UK) IPA(key): /bɑːθ/" ends
    // as "(UK) /bɑːθ/", while a line about rhymes gives nothing.
    const read = (text: string) =>
      linesOf(text).flatMap((line) => matchOnce(line, /((?:\([^()]*\)\s?)?IPA\(key\): .*)/));
    const found = readPronunciations(section, read, "extractIPA 0 error");
    // Lines that differed only in the space around the transcription can become equal once the
    // label is cut and the ends are trimmed, so repeats are removed again.
    return found && distinct(found.map((line) => line.replace(/IPA\(key\):\s?/g, "").trim()));
  }

  extractPlural(section: WiktionarySection): Forms {
    // Each stretch runs up to the next comma or closing bracket: "plural gatos" gives "gatos" and
    // "feminine plural gatas" gives "(feminine) gatas". The gendered phrases must be replaced
    // before the bare word "plural", which is part of them.
    return readHeadwords(section, (line) =>
      (line.match(/(?:(?:feminine|masculine)\s?)?plural [^),]*/g) ?? []).map((stretch) =>
        stretch
          .replace("masculine plural", "(masculine)")
          .replace("feminine plural", "(feminine)")
          .replace("plural", "")
          .trim(),
      ),
    );
  }

  extractFeminine(section: WiktionarySection): Forms {
    // The lookahead skips "feminine plural gatas", which would otherwise give "plural gatas" as
    // the feminine form.
    const pattern = /(?:female|feminine(?! plural)(?: singular)?|Feminine:) ([^),]*)/;
    return readHeadwords(section, (line) => matchOnce(line, pattern));
  }

  extractMasculine(section: WiktionarySection): Forms {
    // The word boundary keeps "male" from matching inside "female".
    const inHeadword = /(?:\bmale|masculine(?! plural)(?: singular)?|Masculine:) ([^),]*)/;
    const ofAdjective = /Feminine singular of adjective ([^.]*)/;
    const ofNoun = /[Ff]emale equivalent of ([^.]*)/;
    return collect(section, ({ kind, headword, meaning = "" }) => {
      if (kind === "wordClass") return linesOf(headword).flatMap((line) => matchOnce(line, inHeadword));
      if (kind !== "definition") return [];
      // Besides the headword, a sense can name the masculine: "female equivalent of actor." gives
      // "actor". The name ends at the first full stop.
      return matchOnce(meaning, ofAdjective.test(meaning) ? ofAdjective : ofNoun);
    });
  }

  extractGender(section: WiktionarySection): Forms {
    const found: string[] = [];
    for (const { kind, headword } of walk(section)) {
      if (kind !== "wordClass") continue;
      const lines = linesOf(headword);
      // The mark must stand alone after a space, as the m in "gato m (plural gatos)". The pattern
      // lets through only f, m and n, and each of them has a name in GENDERS.
      for (const line of lines)
        found.push(...matchOnce(line, /\s([fmn])(?:\s|$)/).map((mark) => GENDERS[mark]!));
      // A word that names its feminine form is itself masculine.
      if (found.length === 0 && lines.some((line) => line.includes("feminine singular ")))
        found.push("masculine");
    }
    return distinct(found);
  }

  extractPinyin(section: WiktionarySection): Forms {
    return readScript(section, "(Pinyin): ");
  }

  extractZhuyin(section: WiktionarySection): Forms {
    return readScript(section, "(Zhuyin): ");
  }

  extractSimplified(section: WiktionarySection): Forms {
    // Two layouts are read: the form in brackets after "simp.", or on its own line after an empty
    // one.
    const read = (text = "") =>
      (/simp\.\s\(([^)]*)\)/.exec(text) ?? /simp\.\n\n(.*)/.exec(text))
        ?.slice(1, 2)
        .map((form) => form.trim()) ?? [];
    // A section with a text of its own for the form is decided by that text alone; the tree is not
    // searched, even if the text names no simplified form.
    if (section.form) return distinct(read(section.form));
    return collect(section, ({ kind, glyphOrigin, etymology }) =>
      kind === "glyphOrigin" ? read(glyphOrigin) : kind === "etymology" ? read(etymology) : [],
    );
  }

  extractTraditional(section: WiktionarySection): Forms {
    // The longer sentence is tried first. Otherwise "Simplified from 行." gives "行", cut at the
    // full stop or comma.
    const read = (text = "") =>
      (
        /the simplified (?:and variant )?form of ([^.]+)\./.exec(text) ??
        /Simplified from ([^.,]*)/.exec(text)
      )
        ?.slice(1, 2)
        .map((form) => form.trim()) ?? [];
    const inTree = collect(section, ({ kind, glyphOrigin, etymology, headword }) => {
      if (kind === "glyphOrigin") return read(glyphOrigin);
      if (kind === "etymology") return read(etymology);
      return kind === "definitions" ? read(headword) : [];
    });
    // The section's own text and the tree may name the same form, so the joined list is cleared of
    // repeats, with the section's finds first.
    return distinct([...read(section.form), ...(inTree ?? [])]);
  }

  extractReading(section: WiktionarySection): Forms {
    return readPronunciations(section, (text) => {
      // If the text opens with the kind of reading, that first line is skipped and its name
      // becomes a prefix: "Kun’yomi" above "(Tokyo) みず [mízú] (atamadaka)" gives "(Kun’yomi) みず
      // [mízú] (atamadaka)".
      const kind = /^(?:Kun’yomi|On’yomi)/.exec(text)?.[0];
      const prefix = kind ? `(${kind}) ` : "";
      return linesOf(text)
        .slice(kind ? 1 : 0)
        .flatMap((line) => matchOnce(line, /\(Tokyo\)([^)]*\))/))
        .map((reading) => prefix + reading.trim());
    });
  }

  extractHiragana(section: WiktionarySection): Forms {
    return this.readScriptForm(section, /hiragana (?:([^,}]*),|([^,}]*)[).])/);
  }

  extractRomaji(section: WiktionarySection): Forms {
    return this.readScriptForm(section, /rōmaji (?:([^,}]*),|([^,}]*)[)|])/);
  }

  extractRomanization(section: WiktionarySection): Forms {
    // The pattern spans lines, so it runs on the whole text. The romanization is the line after
    // the label, and another line break must follow it.
    return readPronunciations(section, (text) =>
      matchOnce(text, /Revised\sRomanization\?\n(.*)\n/).map((form) => form.trim()),
    );
  }

  /** The headword may go on over several lines before the form ends. */
  private readScriptForm(section: WiktionarySection, pattern: RegExp): Forms {
    // One of the two groups is filled, depending on whether a comma or a closing mark ends the
    // form. In "水 (hiragana みず, rōmaji mizu)" the comma ends "みず" and the bracket ends "mizu".
    return collect(section, ({ kind, headword = "" }) => {
      const [, beforeComma, beforeEnd] = kind === "wordClass" ? (pattern.exec(headword) ?? []) : [];
      const form = beforeComma ?? beforeEnd;
      return form === undefined ? [] : [form.trim()];
    });
  }
}
