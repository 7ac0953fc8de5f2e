/*
 * Holds the online dictionaries as plain data, in groups that the screen draws in this order. A
 * new entry needs a title and an address template; no other code has to know it.
 */
import { dictionaryStrings } from "../dictionaryStrings";

/**
 * A template may do without `__LANG__`, as Wiktionary's does, but `fillTemplate` replaces each
 * marker once: a second `__WORD__` would stay in the address.
 */
export interface OnlineDict {
  title: string;
  /** `__WORD__` stands for the word, `__LANG__` for the learner's language. */
  "raw-url": string;
}

/** Dictionaries with pages that anyone may open, by what they are good for. */
export const onlineDicts: readonly { getTitle(): string; data: readonly OnlineDict[] }[] = [
  {
    getTitle: () => dictionaryStrings.general,
    data: [
      { title: "Wiktionary", "raw-url": "https://en.wiktionary.org/wiki/__WORD__" },
      {
        title: "Cambridge Dictionary",
        "raw-url": "https://dictionary.cambridge.org/dictionary/english/__WORD__",
      },
      {
        title: "Oxford Learner’s Dictionaries",
        "raw-url": "https://www.oxfordlearnersdictionaries.com/search/english/?q=__WORD__",
      },
      { title: "Merriam-Webster", "raw-url": "https://www.merriam-webster.com/dictionary/__WORD__" },
      { title: "Glosbe", "raw-url": "https://glosbe.com/en/__LANG__/__WORD__" },
    ],
  },
  {
    // In these addresses the word is part of the query, where encoding keeps its signs from
    // starting a new parameter: "R&B" becomes "R%26B".
    getTitle: () => dictionaryStrings.usage,
    data: [
      { title: "Tatoeba", "raw-url": "https://tatoeba.org/sentences/search?query=__WORD__&to=__LANG__" },
      { title: "Wikipedia", "raw-url": "https://en.wikipedia.org/w/index.php?search=__WORD__" },
      { title: "Etymonline", "raw-url": "https://www.etymonline.com/search?q=__WORD__" },
    ],
  },
  {
    getTitle: () => dictionaryStrings.pictures,
    data: [
      {
        title: "Wikimedia Commons",
        "raw-url":
          "https://commons.wikimedia.org/w/index.php?search=__WORD__&title=Special:MediaSearch&type=image",
      },
    ],
  },
];
