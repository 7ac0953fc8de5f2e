/*
 * Answers the actions that ask for translations, slang and phonetic spelling. Each one is bound to
 * a handler by `serve`: what the handler returns is the payload of the success action, and what it
 * throws becomes the failed one, filled in by `failureDetails`. Look-ups share one `Translator`,
 * whose dictionaries are opened and closed as downloads come and go. Library translations try
 * `machineTranslate` and then the main server. The remaining two call one function each and turn
 * its error value into a thrown one.
 */
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import type { Env } from "@/core/config/env";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { httpClient } from "@/core/request/httpClient";
import { PublicSaga } from "@/core/saga/PublicSaga";
import type { SagaServices } from "@/core/saga/SagaServices";
import { serve } from "@/core/saga/serve";
import { CodedError } from "@/core/utils/CodedError";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { nameTranslationDic } from "@/state/download/offlineFileNames";
import { askMainServer } from "@/state/services/askMainServer";
import { TranslateBidirectionResponseResolver, TranslateResponseResolver } from "@/validation/answers";
import { followDownloads } from "../offline/followDownloads";
import type { FullTranslation } from "./FullTranslation";
import type { SlangAnswer } from "./fetchSlangDefinitions";
import { machineTranslate } from "./machineTranslate";
import type { SentenceRequest, TranslateRequest, Translator } from "./Translator";
import { type IpaAnswer, transcribeIpa } from "./transcribeIpa";
import { translateMicrosoft } from "./translateMicrosoft";

/**
 * Sent to the main server as it is when `machineTranslate` has no text; `translator` is not used
 * before that.
 */
interface ServerRequest {
  sourceText: string;
  sourceLanguageCode: string;
  translatedToLanguageCode: string;
  translator?: string;
}

/**
 * Merged into the map that types all actions, so that requests, progress notices and answers are
 * checked against these payloads wherever they are sent. A new action handled below needs its
 * entries here.
 */
declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    [ActionType.FULL__TRANSLATE]: TranslateRequest;
    [ActionType.FULL__TRANSLATED_ON_DEVICE]: { data: FullTranslation };
    [ActionType.FULL__TRANSLATE_SUCCEEDED]: { data: FullTranslation };
    [ActionType.FULL__TRANSLATE_FAILED]: { sourceText: string };
    [ActionType.SIMPLE__TRANSLATE]: TranslateRequest;
    [ActionType.SIMPLE__TRANSLATE_SUCCEEDED]: { data: FullTranslation };
    [ActionType.SIMPLE__TRANSLATE_FAILED]: { sourceText: string };
    [ActionType.FULL__SLANG]: { text?: string };
    [ActionType.FULL__SLANG_SUCCEEDED]: { data: Partial<SlangAnswer> };
    [ActionType.FULL__SLANG_FAILED]: { text?: string };
    [ActionType.FULL__TRANSLATE_WITH_LOCALES]: SentenceRequest;
    [ActionType.FULL__TRANSLATE_WITH_LOCALES_SUCCEEDED]: { data: string };
    [ActionType.FULL__TRANSLATE_WITH_LOCALES_FAILED]: { sourceText: string };
    [ActionType.TRANSLATION__TRANSLATE]: ServerRequest;
    [ActionType.TRANSLATION__TRANSLATE_SUCCEEDED]: Resolved<TranslateResponseResolver>;
    [ActionType.TRANSLATION__TRANSLATE_FAILED]: Pick<ServerRequest, "sourceText" | "translator">;
    [ActionType.TRANSLATION__TRANSLATE_BIDIRECTION]: { sourceText: string; languageCodePair: string };
    [ActionType.TRANSLATION__TRANSLATE_BIDIRECTION_SUCCEEDED]: Resolved<TranslateBidirectionResponseResolver>;
    [ActionType.IPA__TRANSLATE]: { text: string };
    [ActionType.IPA__TRANSLATE_SUCCEEDED]: { res: IpaAnswer };
    [ActionType.MICROSOFT__TRANSLATE]: { text: string; lang: string };
    [ActionType.MICROSOFT__TRANSLATE_SUCCEEDED]: { res: string };
  }
}

/**
 * Put on the translations that `machineTranslate` gives. Those of the main server are passed on as
 * resolved.
 */
const translatedBy = "google";
/**
 * A failure names its text, so that whoever asked can tell which of several requests it belongs
 * to.
 */
const failureDetails = ({ sourceText }: { sourceText: string }) => ({ sourceText });

/** "en-vi" */
function readPair(pair: string): [from: string, to: string] {
  // Spaces around the codes are dropped. "en" and "en-" lack a second code, and "en-vi-fr" has one
  // part too many, so all three are refused.
  const [from, to, ...others] = pair.split("-").map((code) => code.trim());
  if (from && to && others.length === 0) return [from, to];
  throw new CodedError(ErrorCode.GENERAL__INVALID_DATA, `"${pair}" is no pair of languages.`);
}

/** Translates words, texts and sentences. */
export class TranslationSaga extends PublicSaga {
  /**
   * The resolvers check the body of the main server before its translations are passed on.
   */
  private readonly translateResolver = new TranslateResponseResolver();
  private readonly bidirectionResolver = new TranslateBidirectionResponseResolver();

  constructor(
    private readonly services: SagaServices,
    private readonly translator: Translator,
  ) {
    super();
  }

  /**
   * The address of the main server is needed by the library requests alone.
   */
  run({ API_URL }: Env) {
    return [...this.serveLookUps(), ...this.serveLibrary(API_URL), ...this.serveOutside()];
  }

  /**
   * `FULL__TRANSLATE` passes its whole request on, with the dictionary file in it.
   * `SIMPLE__TRANSLATE` takes `idDic` and `urlDic` out first, so its look-up is not pointed to a
   * downloaded dictionary.
   */
  private serveLookUps() {
    const { translator } = this;
    return [
      followDownloads({
        // The general dictionary is left out, as it is not one of the translator's files.
        reads: (id) => id !== baseConstants.generalDicId,
        // The file name is made by the same function that `TranslateFullDelegate` uses for
        // `urlDic`, so both mean the same file.
        open: (id) => translator.open(id, nameTranslationDic(id)),
        // Without this, a dictionary that was removed and downloaded again would still be answered
        // from the old file.
        close: (id) => translator.forget(id),
      }),
      serve(
        {
          request: ActionType.FULL__TRANSLATE,
          progress: ActionType.FULL__TRANSLATING,
          policy: "parallel",
          failureDetails,
        },
        async (request, answer) => {
          // The callback may run while the translator is still being asked. What it puts is a
          // notice on the way, which `TranslateFullDelegate` hands to `onFoundOnDevice`; the
          // request ends only with the returned data.
          const data = await translator.translate(request, (found) =>
            answer.put(ActionType.FULL__TRANSLATED_ON_DEVICE, { data: found }),
          );
          return { data };
        },
      ),
      serve(
        {
          request: ActionType.SIMPLE__TRANSLATE,
          progress: ActionType.SIMPLE__TRANSLATING,
          policy: "parallel",
          failureDetails,
        },
        async ({ idDic, urlDic, ...request }) => ({
          data: await translator.translate(request),
        }),
      ),
      serve(
        {
          request: ActionType.FULL__SLANG,
          progress: ActionType.FULL__SLANGING,
          policy: "parallel",
          // A slang request has `text` and no `sourceText`, so the shared `failureDetails` does
          // not fit. An empty text is answered with an empty record, without asking.
          failureDetails: ({ text }) => ({ text }),
        },
        async ({ text = "" }) => ({ data: text ? await translator.getSlang(text) : {} }),
      ),
      serve(
        {
          request: ActionType.FULL__TRANSLATE_WITH_LOCALES,
          progress: ActionType.FULL__TRANSLATING_WITH_LOCALES,
          // The request calls it `text`, but the failed action carries it as `sourceText`.
          failureDetails: ({ text }) => ({ sourceText: text }),
        },
        async (request) => ({ data: await translator.getSentence(request) }),
      ),
    ];
  }

  /** The translator is asked first, and the main server about what it does not know. */
  private serveLibrary(base: string) {
    return [
      serve(
        {
          request: ActionType.TRANSLATION__TRANSLATE,
          progress: ActionType.TRANSLATION__TRANSLATING,
          policy: "parallel",
          // `translator` is returned too, as the same text may be asked of different ones.
          failureDetails: ({ sourceText, translator }) => ({ sourceText, translator }),
        },
        async (query, { signal }) => {
          const { sourceText, sourceLanguageCode, translatedToLanguageCode } = query;
          // The target language comes before the source language here, the reverse of the order in
          // the request.
          const { text } = await machineTranslate(sourceText, translatedToLanguageCode, sourceLanguageCode);
          // One translation is wrapped in a list, the shape that the server's answer has as well.
          // An empty text counts as not known and leads on to the server.
          if (text) return { translations: [{ sourceText, translatedBy, translatedText: text }] };
          // The signal lets a cancelled request end the call to the server too.
          const body = await askMainServer(this.services, {
            base,
            path: "/translate",
            query,
            signal,
            client: httpClient,
          });
          return { translations: this.translateResolver.resolve(body, true).translations };
        },
      ),
      serve(
        {
          request: ActionType.TRANSLATION__TRANSLATE_BIDIRECTION,
          progress: ActionType.TRANSLATION__TRANSLATING_BIDIRECTION,
          policy: "parallel",
        },
        async (query, { signal }) => {
          const { sourceText } = query;
          // A malformed pair throws here, before anything is sent, and the request fails with
          // `GENERAL__INVALID_DATA`.
          const [sourceLanguageCode, translatedLanguageCode] = readPair(query.languageCodePair);
          const { text } = await machineTranslate(sourceText, translatedLanguageCode, sourceLanguageCode);
          if (text) {
            // For "en-vi" these are "en" and "vi". They are added to the answer because the
            // request holds them only as a joined pair.
            const languages = { sourceLanguageCode, translatedLanguageCode };
            return { translations: [{ ...languages, sourceText, translatedBy, translatedText: text }] };
          }
          // The server gets the query as it came, with the pair unsplit.
          const body = await askMainServer(this.services, {
            base,
            path: "/translate-bidirection",
            query,
            signal,
            client: httpClient,
          });
          return { translations: this.bidirectionResolver.resolve(body, true).translations };
        },
      ),
    ];
  }

  /**
   * These requests set neither a policy nor `failureDetails`, and so keep to what `serve` does by
   * default.
   */
  private serveOutside() {
    return [
      serve(
        { request: ActionType.IPA__TRANSLATE, progress: ActionType.IPA__TRANSLATING },
        async ({ text }) => {
          const res = await transcribeIpa({ text, dialect: "am" });
          // The failure comes back as a value. It has to be thrown, or the request would be
          // answered as succeeded with an error inside.
          if (res.err) throw new Error(res.message);
          return { res };
        },
      ),
      serve(
        { request: ActionType.MICROSOFT__TRANSLATE, progress: ActionType.MICROSOFT__TRANSLATING },
        async ({ text, lang }) => {
          const res = await translateMicrosoft(text, lang);
          // A string is the translation, and anything else holds the error. The check also narrows
          // the type, so that `res` below is the string that the payload asks for.
          if (typeof res !== "string") throw res.error;
          return { res };
        },
      ),
    ];
  }
}
