/*
 * Asks a slang service for a word and turns its list into meanings with their votes. A failed
 * request does not throw here, so callers must look at `error` before they read `data`.
 * `Translator.getSlang` does so, and turns both kinds of failure into exceptions.
 */
import { env } from "@/core/config/env";
import { httpClient } from "@/core/request/httpClient";
import { resolverOf } from "@/core/validator/AbstractResolver";
import { anyText, list, number, record } from "@/core/validator/rules";

const MAX_MEANINGS = 10;

/**
 * A missing list becomes an empty one, which makes it an answer without meanings and not a parse
 * error.
 */
const resolver = new (resolverOf({
  list: list(record({ word: anyText, definition: anyText, thumbs_up: number, thumbs_down: number })).default(
    [],
  ),
}))();

export interface SlangMeaning {
  title: string;
  def: string;
  likes: number;
  dislikes: number;
}

/**
 * `error` tells the cases apart: false comes with meanings, true with a body of the wrong shape,
 * and anything else is the caught failure itself.
 */
export type SlangAnswer =
  | { error: false; data: { original: string; translations: SlangMeaning[] } }
  | { error: true; data: string }
  | { error: unknown; text: string; data?: undefined };

/** What a word means to those who speak it casually. Failures come as an answer too. */
export async function fetchSlangDefinitions(text = ""): Promise<SlangAnswer> {
  let body: unknown;
  try {
    const request = {
      method: "get",
      url: `${env.OUTSIDE_URL}/v0/define`,
      params: { term: text },
      timeout: 5000,
    };
    body = (await httpClient.request(request)).data;
  } catch (error) {
    return { text, error };
  }
  if (!resolver.isValid(body, true)) return { error: true, data: "parse error" };
  const translations = resolver
    .resolve(body, true)
    .list.slice(0, MAX_MEANINGS)
    .map(({ word, definition, thumbs_up, thumbs_down }) => ({
      title: word,
      def: definition,
      likes: thumbs_up,
      dislikes: thumbs_down,
    }));
  return { error: false, data: { original: text, translations } };
}
