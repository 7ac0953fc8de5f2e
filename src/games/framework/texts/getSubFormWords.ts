import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";

/** For each form of a word the first line that holds it, as a word of its own if there is such a line. */
export function getSubFormWords(
  lines: readonly { transcript: string }[] = [],
  forms: readonly string[] = [],
): { title: string; transcript: string }[] {
  const cleaned = lines.map(({ transcript }) => ({
    transcript,
    text: removeSpecialCharacters(transcript, true),
  }));
  return forms.map((title) => {
    const form = removeSpecialCharacters(title, true);
    const line =
      cleaned.find(({ text }) => ` ${text} `.includes(` ${form} `)) ??
      cleaned.find(({ text }) => text.includes(form));
    return { title, transcript: line?.transcript ?? "" };
  });
}
