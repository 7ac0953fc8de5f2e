/*
 * Answers HTTP requests for translations, slang, transcriptions, speech and word suggestions.
 * Route rules describe the query or body, and the handlers pass the values on to translateText,
 * translateFully, speak or the word lists and shape the result. The context's translator, where
 * there is one, goes along with each request for a translation. A text without a known translation
 * is no error: the answer is then an empty list, string or record.
 */
import { z } from "zod";
import { anyText, integer, pattern, record, text } from "@/core/validator/rules";
import { TranslateBidirectionRequestResolver, TranslateRequestResolver } from "@/validation/requests";
import { getFrequentWords } from "../dictionary/frequency";
import { getPronunciations } from "../dictionary/pronunciation";
import { Reply } from "../http/Reply";
import { type Routes, route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import type { ServerContext } from "../ServerContext";
import type { Service } from "../Service";
import { slang } from "./slang";
import { speak } from "./speak";
import { translateFully } from "./translateFully";
import { canTranslate, checkLength, translateText } from "./translateText";

const translatedBy = "Tovi";
/** More than anybody looks up at once. */
const LONGEST_TRANSCRIPT = 2000;

/**
 * With a translator, any pair passes. Without one, both codes must be en, vi or zh before the
 * hyphen: "zh-CN" to "vi" passes, "fr" to "en" throws. "en" to "en" passes too, and then finds no
 * translation.
 */
function checkLanguages(from: string, to: string, { translator }: ServerContext): void {
  if (!canTranslate(from, to, translator)) {
    throw new ServerError("DICTIONARY__UNSUPPORTED", "There is no dictionary for these languages");
  }
}

const apiRoutes: Routes = {
  "GET /api/translate": route({
    access: "account",
    query: new TranslateRequestResolver().rules.query,
    handle: async ({
      context,
      query: { sourceText, sourceLanguageCode: from, translatedToLanguageCode: to },
    }) => {
      checkLanguages(from, to, context);
      const translatedText = await translateText(sourceText, from, to, context.translator);
      return { translations: translatedText ? [{ sourceText, translatedText, translatedBy }] : [] };
    },
  }),

  "GET /api/translate-bidirection": route({
    access: "account",
    query: new TranslateBidirectionRequestResolver().rules.query,
    handle: async ({ context, query: { sourceText, languageCodePair } }) => {
      const [first = "", second = ""] = languageCodePair.split("-");
      checkLanguages(first, second, context);
      const directions = [
        [first, second],
        [second, first],
      ] as const;
      // Both lookups start before either is awaited. Promise.all keeps the order of the
      // directions, flat drops the empty lists, and a failure in one direction fails the whole
      // request.
      const translations = directions.map(async ([sourceLanguageCode, translatedLanguageCode]) => {
        const { translator } = context;
        const translatedText = await translateText(
          sourceText,
          sourceLanguageCode,
          translatedLanguageCode,
          translator,
        );
        if (!translatedText) return [];
        return [{ sourceText, sourceLanguageCode, translatedText, translatedLanguageCode, translatedBy }];
      });
      return { translations: (await Promise.all(translations)).flat() };
    },
  }),

  "POST /api/translate-full": route({
    access: "anyone",
    body: record({
      sourceText: text,
      sourceLanguageCode: text,
      translatedToLanguageCode: text,
    }),
    handle: ({ context, body }) => {
      // The languages are not checked here: without a translator, "fr" to "de" gives an empty
      // record.
      checkLength(body.sourceText);
      return translateFully(body, context.translator);
    },
  }),
};

/** Stand-ins for the public services that the app asks about words. */
const outsideRoutes: Routes = {
  "POST /outside/translate": route({
    access: "anyone",
    query: record({ dir: pattern(/^[\w-]+\/[\w-]+$/), text: anyText, provider: anyText.optional() }),
    handle: async ({ context, query }) => {
      // The pattern allows exactly one slash, so there are two parts, and a code keeps its region:
      // "zh-CN/vi" gives "zh-CN" and "vi".
      const [from = "", to = ""] = query.dir.split("/");
      return new Reply((await translateText(query.text, from, to, context.translator)) ?? "", {
        "content-type": "text/plain; charset=utf-8",
      });
    },
  }),

  "GET /outside/v0/define": route({
    access: "anyone",
    query: record({ term: anyText }),
    handle: ({ query }) => {
      const term = query.term.trim().toLowerCase();
      const entries = slang.filter(([word]) => word === term);
      // Dislikes are derived from the likes: 502 / 9 is 55.8, so 56.
      const list = entries.map(([word, definition, likes]) => ({
        word,
        definition,
        thumbs_up: likes,
        thumbs_down: Math.round(likes / 9),
      }));
      return { list };
    },
  }),

  "POST /outside/ipa": route({
    access: "anyone",
    bodyKind: "form",
    body: z.object({ text_to_transcribe: z.string().max(LONGEST_TRANSCRIPT) }),
    handle: ({ body }) => {
      // Words that nobody has recorded stay as they are.
      const transcription = body.text_to_transcribe.replace(
        /[a-z'’]+/gi,
        (word) => getPronunciations(word)[0] ?? word,
      );
      return Reply.html(
        `<!doctype html><title>Transcription</title><div id="transcr_output">${escapeHtml(transcription)}</div>`,
      );
    },
  }),

  "GET /outside/translate_tts": route({
    access: "anyone",
    query: record({ q: text.refine((value) => value.length <= 300, "is too long"), tl: text.default("en") }),
    handle: async ({ query }) => {
      const recording = await speak(query.q, query.tl);
      if (recording) return new Reply(recording, { "content-type": "audio/wav" });
      throw new ServerError("GENERAL__NOT_FOUND", "There is no voice for the language");
    },
  }),

  "GET /outside/suggest": route({
    access: "anyone",
    query: record({ q: anyText, hl: anyText.optional(), gl: anyText.optional(), limit: integer.default(10) }),
    handle: ({ query: { q, limit } }) => {
      // Cuts off the unfinished last word: "Learn en" gives "learn " and "en". The s flag lets the
      // first part run over line breaks.
      const [, before = "", start = ""] = /^(.*?)([a-z']*)$/is.exec(q.toLowerCase()) ?? [];
      // After a space or a digit there is nothing to complete, and an empty start would fit every
      // word.
      if (!start) return [];
      const words = getFrequentWords().filter((word) => word.toLowerCase().startsWith(start));
      // The beginning is put back, so each suggestion is a whole query, such as "learn english".
      return words.slice(0, limit).map((word) => before + word.toLowerCase());
    },
  }),
};

/**
 * One pass over the text, so the "&" that it writes is not escaped again. The single quote stays
 * as it is, so the result belongs in content or between double quotes.
 */
const escapeHtml = (value: string) =>
  value.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/**
 * On equal keys the later table would win; the prefixes /api and /outside keep the two apart.
 */
export const translationService: Service = { routes: { ...apiRoutes, ...outsideRoutes } };
