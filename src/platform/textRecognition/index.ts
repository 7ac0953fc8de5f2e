import { extractTextFromImage } from "expo-text-extractor";
import type { RecognizeText } from "./types";

export const recognizeText: RecognizeText = async (photo) => (await extractTextFromImage(photo)).join("\n");
