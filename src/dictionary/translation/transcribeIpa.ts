import { env } from "@/core/config/env";
import { httpClient } from "@/core/request/httpClient";
import { escapePattern } from "@/core/text/escapePattern";
import { formatSpecialCharacter } from "@/core/text/formatSpecialCharacter";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";

export interface IpaAnswer {
  /** Of a word that is said differently as another part of speech. */
  data?: { pron: string; POS: string }[];
  text?: string[] | string | null;
  err?: true;
  message?: string;
}

/** The page keeps the variants of a word in a script: `read_val = [...]; var read_notes = "..."`. */
function readNotes(page: string, text: string): string | undefined {
  const word = removeSpecialCharacters(
    formatSpecialCharacter(text.toLowerCase().trim().replaceAll("-", "_")),
  );
  const key = escapePattern(word);
  return new RegExp(`${key}_val\\s*=\\s*\\[.*\\]\\s*;\\s*var\\s+${key}_notes\\s*=\\s*"(.*)"`, "i").exec(
    page,
  )?.[1];
}

function readAnswer(page: string, text: string): IpaAnswer {
  const notes = text.trim() ? readNotes(page, text) : undefined;
  if (notes) {
    const variants = notes.matchAll(/\[(.*?)\]: <(?:i|em)\b.*?>(.*?)<\/(?:i|em)>/g);
    return { data: [...variants].map(([, pron = "", POS = ""]) => ({ pron, POS })) };
  }
  return { text: page.match(/<(\w+)[^>]*\bid="?transcr_output\b[^>]*>[\s\S]*?<\/\1>/g) };
}

/** Has a text written in phonetic letters by an outside service. Failures come as an answer too. */
export async function transcribeIpa({
  text,
  dialect = "am",
}: {
  text: string;
  dialect?: string;
}): Promise<IpaAnswer> {
  try {
    const { data } = await httpClient.request<unknown>({
      method: "post",
      url: `${env.OUTSIDE_URL}/ipa`,
      data: new URLSearchParams({
        text_to_transcribe: text,
        submit: "Show transcription",
        output_dialect: dialect,
        output_style: "only_tr",
        preBracket: "",
        postBracket: "",
        speech_support: "1",
      }).toString(),
      headers: { "Content-Type": "application/x-www-form-urlencoded" },
      timeout: 50_000,
      responseType: "text",
    });
    return readAnswer(String(data), text);
  } catch (error) {
    return { err: true, message: error instanceof Error ? error.message : String(error) };
  }
}
