/*
 * Reads the extra fields out of the terms' texts and gathers the web addresses of their media,
 * ready to be loaded.
 */
import { link } from "@/core/media/link";
import { urlSpeak } from "@/core/text/urlSpeak";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { SavedTerm } from "@/state/terms/SavedTerm";

const parser = new VocabularyExtraFieldParser();

/** The addresses of the terms' pictures and recordings, each once. */
export function findTermMedia(terms: readonly Pick<SavedTerm, "vocabularyText">[]): {
  images: string[];
  audios: string[];
} {
  const fields = terms.map(({ vocabularyText }) => parser.parse(vocabularyText).extraFields);
  // Drops what isn't a web address, then repeats, keeping the first order.
  const collect = (addresses: readonly string[]) => [
    ...new Set(addresses.filter((address) => /^https?:/.test(address))),
  ];
  // All pictures of a term count, but its two audio fields together give one address.
  return {
    images: collect(fields.flatMap(({ image }) => image.map(([path]) => link(path)))),
    audios: collect(fields.map(({ audio_f, audio_m }) => urlSpeak(audio_f[0]?.[0], audio_m[0]?.[0]))),
  };
}
