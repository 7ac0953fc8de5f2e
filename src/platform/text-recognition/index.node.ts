import { files } from "../files/index.node";
import type { RecognizeText } from "./types";

/** In tests a photo is the text that is on it. */
export const recognizeText: RecognizeText = async (photo) =>
  (await files.readText(photo))
    .split("\n")
    .map((text, index) => ({ text, left: 0, top: index * 30, width: text.length * 10, height: 20 }))
    .filter(({ text }) => text.trim());
