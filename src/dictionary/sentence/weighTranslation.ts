import { startsUnspaced } from "@/core/text/cutWords";
import { joinSenses } from "@/core/text/joinSenses";
import { removeSpecialCharacters } from "@/core/text/removeSpecialCharacters";

/** Without remarks in brackets, and without what Chinese adds to an adjective. */
const toPlain = (text: string) =>
  removeSpecialCharacters(text.replace(/\([^)]*\)|（[^）]*）|…/g, ""), true).replace(
    /(?<=\p{Script=Han})[的地了]$/u,
    "",
  );

/** These stand in many lines, whatever they translate. */
const EVERYWHERE =
  /^(有|是|在|了|的|会|一|不|就|都|我|你|他|她|它|这|那|给|和|到|来|去|上|下|说|要|能|对|被|把|让|好|还|也|很|太|再|又|用|có|là|ở|đi|đã|đang|sẽ|và|cho|của|được|bị|không|một|này|đó|ấy|ra|vào|lên|xuống|lại|để|thì|mà|nó|đến|về|với|như|khi|hay|phải|làm|nhiều|rất|rồi|qua|trên|trong|còn|hơn|nào|gì)$/;

/** How much of a translation stands in the line: "bên trái" says more than "ở". */
export function weighTranslation(translation: string, line: string): number {
  const text = toPlain(translation);
  if (!text || EVERYWHERE.test(text)) return 0;
  const isUnspaced = startsUnspaced(text);
  if (!(isUnspaced ? line.includes(text) : ` ${line} `.includes(` ${text} `))) return 0;
  return isUnspaced ? text.length : text.split(" ").length;
}

/** The translations of one meaning, those first that stand in the translated sentence: "to, lớn" or "lớn, to". */
export function beginWithSaid(translations: string, sentence: string): string {
  const line = removeSpecialCharacters(sentence, true);
  const weighed = translations.split(/, |，/).map((text) => ({ text, weight: weighTranslation(text, line) }));
  return joinSenses(weighed.sort((a, b) => b.weight - a.weight).map(({ text }) => text));
}
