/*
 * Reads the text of a photo in the browser. A worker gets the addresses of the photo, the program
 * and the letters, and answers with a table or an error; `toSureLines` makes lines of the table.
 */
import { toSureLines } from "./toSureLines";
import type { RecognizedLine, RecognizeText } from "./types";
import type { PhotoAnswer, PhotoRequest } from "./worker";

const CORE: string = require("tesseract.js-core/tesseract-core-simd-lstm.wasm");
const LETTERS: string = require("@tesseract.js-data/eng/4.0.0_best_int/eng.traineddata.gz");

/** The reading takes seconds, so it has a worker of its own, which ends with it. */
export const recognizeText: RecognizeText = async (photo) => {
  const worker = new Worker(new URL("./worker", window.location.href));
  try {
    return await new Promise<RecognizedLine[]>((resolve, reject) => {
      worker.onmessage = ({ data }: MessageEvent<PhotoAnswer>) =>
        "error" in data ? reject(new Error(data.error)) : resolve(toSureLines(data.table));
      worker.onerror = ({ message }) => reject(new Error(`The text reader failed: ${message}`));
      // Made absolute here, as a worker resolves relative addresses against its own script.
      const toAddress = (path: string) => new URL(path, window.location.href).href;
      const request: PhotoRequest = { photo, core: toAddress(CORE), letters: toAddress(LETTERS) };
      worker.postMessage(request);
    });
  } finally {
    // Runs after a failure too, so no worker is left behind.
    worker.terminate();
  }
};
