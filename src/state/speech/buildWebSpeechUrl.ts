import { env } from "@/core/config/env";

const SEED = 406644;

/** The voices that the service has for languages spoken in many countries. */
const VOICES: Readonly<Record<string, string>> = { en: "en-BR", es: "es-419", pt: "pt-BR" };

/** The number that the service wants to see with each text. */
function createToken(text: string): string {
  let sum = SEED;
  for (const byte of new TextEncoder().encode(text)) sum = Math.imul(sum ^ byte, 16777619) >>> 0;
  return `${sum % 1_000_000}.${(sum % 1_000_000) ^ SEED}`;
}

/** The address of a recording of the text, read by the speech service. */
export function buildWebSpeechUrl(text: string, languageCode = "en"): string {
  const [language = "", ...rest] = languageCode.split("-");
  const query = new URLSearchParams({
    ie: "UTF-8",
    total: "1",
    idx: "0",
    client: "t",
    ttsspeed: "1",
    tl: rest.length === 0 ? (VOICES[language] ?? language) : languageCode,
    tk: createToken(text),
    q: text,
    textlen: String(text.length),
  });
  return `${env.OUTSIDE_URL}/translate_tts?${query}`;
}
