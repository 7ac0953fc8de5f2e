import { env } from "@/core/config/env";
import { createRequest } from "@/core/request/createRequest";
import { httpClient } from "@/core/request/httpClient";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { FullTranslationResolver } from "./FullTranslationResolver";

const resolver = new FullTranslationResolver();

/** Asks the machine translator, which also tells what it knows of a single word. */
export async function machineTranslate(
  sourceText: string,
  translatedToLanguageCode: string,
  sourceLanguageCode: string,
  isDefsAll = false,
): Promise<Resolved<FullTranslationResolver>> {
  const body = { sourceText, sourceLanguageCode, translatedToLanguageCode, isDefsAll };
  const { data } = await httpClient.request(
    createRequest("post", env.API_URL, "/translate-full", null, body, null, null, true),
  );
  return resolver.resolve(data, true);
}
