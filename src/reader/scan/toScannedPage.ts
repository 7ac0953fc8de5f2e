import type { RecognizedLine } from "@/platform/text-recognition/types";
import { joinLines } from "../pdf/joinLines";

/** A line of a photo. Its box is in the photo's pixels, from the corner of all the text. */
export interface ScannedBlock extends RecognizedLine {
  id: string;
  /** Where it begins in the whole text. */
  location: number;
  fontSize: number;
}

export interface ScannedPage {
  /** The whole text, in paragraphs. */
  content: string;
  blocks: readonly ScannedBlock[];
  width: number;
  height: number;
}

/** About how wide a text is in the app's font, in sizes of its letters; rather too wide than too narrow. */
const estimateWidth = (text: string): number =>
  [...text].reduce(
    (width, letter) =>
      width + (/[ .,:;'!iIjlrtf]/.test(letter) ? 0.36 : /[\p{Lu}mw]/u.test(letter) ? 0.8 : 0.62),
    0,
  );

/** The lines of a photo as blocks of one text. */
export function toScannedPage(recognized: readonly RecognizedLine[]): ScannedPage {
  const lines = recognized.map((line) => ({ ...line, text: line.text.replace(/\s+/g, " ").trim() }));
  const { text: content } = joinLines(
    lines
      .map(({ text, top }, index) => {
        const above = lines[index - 1];
        return above && Math.abs(top - above.top) > 2.2 * above.height ? `\n${text}` : text;
      })
      .join("\n"),
  );
  const left = Math.min(...lines.map((line) => line.left));
  const top = Math.min(...lines.map((line) => line.top));
  let passed = 0;
  const blocks = lines.map((line, index) => {
    // The hyphen of a divided word is not in the whole text.
    const kept = line.text.replace(/-$/, "");
    const location = content.indexOf(kept, passed);
    passed = location + kept.length;
    const fontSize = Math.min(line.height * 1.2, line.width / estimateWidth(line.text));
    return { ...line, id: String(index), location, left: line.left - left, top: line.top - top, fontSize };
  });
  return {
    content,
    blocks,
    width: Math.max(...blocks.map((block) => block.left + block.width)),
    height: Math.max(...blocks.map((block) => block.top + block.height)),
  };
}
