/*
 * Joins the pieces of text found in a photo with line breaks; no pieces give an empty string.
 */
import { extractTextFromImage } from "expo-text-extractor";
import { toFilePath } from "../files/toFilePath";
import type { RecognizeText } from "./types";

export const recognizeText: RecognizeText = async (photo) =>
  (await extractTextFromImage(toFilePath(photo))).join("\n");
