/**
 * Types for the part of the reader that the worker uses. `createCore` gives a file system and a
 * class; the files are written first, then come `Init`, `SetImageFile`, `Recognize` and
 * `GetTSVText`.
 */
declare module "tesseract.js-core/tesseract-core-simd-lstm" {
  interface TextReader {
    FS: { writeFile(name: string, content: Uint8Array): void };
    TessBaseAPI: new () => {
      /** 0 when it worked, like the others. */
      Init(folder: null, language: string, engine: number): number;
      SetImageFile(orientation: number, angle: number): number;
      Recognize(monitor: null): number;
      GetTSVText(page: number): string;
    };
  }
  const createCore: (settings: {
    wasmBinary: Uint8Array;
    print(text: string): void;
    printErr(text: string): void;
  }) => Promise<TextReader>;
  export default createCore;
}
