/** By their abbreviations in the dictionary. */
export const wordClasses: Readonly<Record<string, string>> = {
  n: "noun",
  v: "verb",
  adj: "adjective",
  adv: "adverb",
  pron: "pronoun",
  prep: "preposition",
  conj: "conjunction",
  det: "determiner",
  num: "number",
  excl: "exclamation",
  modal: "modal",
  short: "contraction",
};
