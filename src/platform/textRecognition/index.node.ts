import { files } from "../files/index.node";
import type { RecognizeText } from "./types";

/** In tests a photo is the text that is on it. */
export const recognizeText: RecognizeText = (photo) => files.readText(photo);
