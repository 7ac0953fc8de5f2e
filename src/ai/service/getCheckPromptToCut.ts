const LARGE = 4000;
const MOST = 16_000;

/** Tidies a prompt, says whether it needs the model for long ones, and shortens what even that cannot read. */
export async function getCheckPromptToCut(prompt = "") {
  const text = prompt
    .replaceAll("&#39;", "'")
    .replace(/(\r\n)+/g, "\r\n")
    .replace(/\s{2,}/g, " ")
    .trim();
  const count = await countTokens(text);
  if (count <= MOST) return { text, isLarge: count > LARGE, percent: 1 };
  const percent = MOST / count;
  return { text: text.slice(0, Math.floor((text.length * MOST) / count)), isLarge: true, percent };
}

async function countTokens(text: string): Promise<number> {
  // No token is shorter than a byte, so most prompts need no counting, nor the large table for it.
  const { length } = new TextEncoder().encode(text);
  if (length <= LARGE) return length;
  const { countTokens: count } = await import("gpt-tokenizer/encoding/r50k_base");
  return count(text, { disallowedSpecial: new Set() });
}
