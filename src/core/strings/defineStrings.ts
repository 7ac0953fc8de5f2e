import { getLanguage } from "./currentLanguage";

type Texts<Key extends string> = Readonly<Record<Key, string>>;

/** Makes a holder whose members give their text in the current language. Every language must have every key. */
export function defineStrings<Key extends string>(tables: {
  en: Texts<Key>;
  vi: Texts<NoInfer<Key>>;
  zh: Texts<NoInfer<Key>>;
}): Texts<Key> {
  return new Proxy(tables.en, {
    get: (_, key) => tables[getLanguage()][key as Key],
  });
}
