/** What a learner wants to say by heart, as their settings name it. */
export interface MaskSettings {
  hideAll?: boolean;
  hideNouns?: boolean;
  hideVerbs?: boolean;
  hidePrepositions?: boolean;
}

interface Term {
  tags: string[];
  offset: { start: number; length: number };
}

/** They stand for a noun, or tell a place, and the tagger takes some of them for nouns. */
const NO_NOUN =
  /^(?:my|your|his|her|its|our|their|mine|yours|hers|ours|theirs|here|there|(?:some|any|every|no)(?:body|one|thing))$/i;

const cover = (text: string) => text.replace(/\S/g, "_");

/** The texts with lines in place of the words to be known. Word classes are those of English. */
export async function maskWords(texts: readonly string[], settings: MaskSettings): Promise<string[]> {
  const { hideAll, hideNouns, hideVerbs, hidePrepositions } = settings;
  if (hideAll) return texts.map(cover);
  const hidden = [
    ...(hideNouns ? ["Noun"] : []),
    ...(hideVerbs ? ["Verb"] : []),
    ...(hidePrepositions ? ["Preposition"] : []),
  ];
  if (hidden.length === 0) return [...texts];
  // Large, and seldom asked for.
  const { default: nlp } = await import("compromise/two");
  return texts.map((text) => {
    const sentences: { terms: Term[] }[] = nlp(text).json({
      offset: true,
      terms: { tags: true, offset: true },
    });
    let masked = text;
    for (const { tags, offset } of sentences.flatMap(({ terms }) => terms)) {
      const end = offset.start + offset.length;
      const word = masked.slice(offset.start, end);
      const isNoun = !tags.includes("Pronoun") && !NO_NOUN.test(word);
      if (tags.some((tag) => hidden.includes(tag) && (tag !== "Noun" || isNoun)))
        masked = masked.slice(0, offset.start) + cover(word) + masked.slice(end);
    }
    return masked;
  });
}
