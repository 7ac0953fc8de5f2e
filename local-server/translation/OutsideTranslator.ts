/*
 * Translates a text by way of an HTTP service with two calls, "languages" and "translate". The
 * list of languages is fetched at the first translation and kept, and findCode picks from it the
 * codes that the service uses itself.
 */
import { z } from "zod";
import { callService } from "../http/callService";
import type { ServerOptions } from "../ServerOptions";
import type { Translator } from "./Translator";

const languagesShape = z.array(z.object({ code: z.string() }));
const translationShape = z.object({ translatedText: z.string() });

/** The app gives up after ten seconds. */
const TIME_LIMIT = 8000;

/** Speaks with a server that has LibreTranslate's interface. */
export class OutsideTranslator implements Translator {
  readonly #service: NonNullable<ServerOptions["translator"]>;
  /**
   * Holds the promise and not its result, so calls that arrive together share one request.
   */
  #codes: Promise<string[]> | undefined;

  constructor(service: NonNullable<ServerOptions["translator"]>) {
    this.#service = service;
  }

  async translate(q: string, from: string, to: string): Promise<string | undefined> {
    this.#codes ??= this.#call("languages", languagesShape).then((list) => list.map(({ code }) => code));
    // A failed list is forgotten before the error goes on. Otherwise the rejected promise would
    // stay and fail each later translation too.
    const codes = await this.#codes.catch((failure: unknown) => {
      this.#codes = undefined;
      throw failure;
    });
    const [source, target] = [findCode(codes, from), findCode(codes, to)];
    if (!source || !target) return undefined;
    const body = { q, source, target, format: "text", api_key: this.#service.key || undefined };
    return (await this.#call("translate", translationShape, body)).translatedText;
  }

  #call<Answer>(path: string, shape: z.ZodType<Answer>, body?: object): Promise<Answer> {
    const { url: base } = this.#service;
    return callService(
      { name: "The translator", base, path, body, timeLimit: TIME_LIMIT },
      async (response) => {
        // An answer of the wrong shape becomes undefined here instead of throwing, which leaves
        // the verdict to callService.
        return shape.safeParse(await response.json()).data;
      },
    );
  }
}

/** "zh" is also "zh-Hans", and "pt-BR" is better than nothing for "pt". */
function findCode(codes: readonly string[], wanted: string): string | undefined {
  // An exact code wins over one that shares only the language: with "en", "de" and "zh-Hans" on
  // the list, "zh" finds no equal and takes "zh-Hans".
  const [language] = wanted.toLowerCase().split("-");
  return (
    codes.find((code) => code.toLowerCase() === wanted.toLowerCase()) ??
    codes.find((code) => code.toLowerCase().split("-")[0] === language)
  );
}
