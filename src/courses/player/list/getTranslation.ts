interface Translation {
  lang?: { value?: string };
  /** Questions call it so, words the other way. */
  translate?: string;
  def?: string;
}

/** What the content itself gives in the language; empty when it lacks that. */
export function getTranslation(translations: unknown, languageCode: string): string {
  if (!Array.isArray(translations)) return "";
  const found = (translations as Translation[]).find((entry) => entry?.lang?.value === languageCode);
  return found?.translate || found?.def || "";
}
