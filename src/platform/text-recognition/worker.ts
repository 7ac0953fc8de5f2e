/*
 * Reads one photo off the page's main thread. A message with three addresses starts `readPhoto`,
 * which loads program, letters and photo side by side, puts the files where the reader looks for
 * them and runs it. The answer is its table as tab-separated text, or an error.
 */
import createCore from "tesseract.js-core/tesseract-core-simd-lstm";

/** Addresses of the photo, of the reader's program and of what it knows about letters. */
export interface PhotoRequest {
  photo: string;
  core: string;
  letters: string;
}

export type PhotoAnswer = { table: string } | { error: string };

/** Larger photos take longer, and are read no better. */
const LONGEST_SIDE = 2400;

const load = async (address: string) => {
  const response = await fetch(address);
  // `fetch` resolves for a 404 as well, and the error page would pass for a photo or a program.
  if (!response.ok) throw new Error(`${address} answered ${response.status}.`);
  return response;
};

const toBytes = async (response: Response) => new Uint8Array(await response.arrayBuffer());

/** Upright, and in a format that the reader knows. */
async function preparePhoto(address: string): Promise<Uint8Array> {
  const photo = await createImageBitmap(await (await load(address)).blob());
  // 4800 × 3600 is halved to 2400 × 1800. The 1 keeps smaller photos from being enlarged.
  const scale = Math.min(1, LONGEST_SIDE / Math.max(photo.width, photo.height));
  const canvas = new OffscreenCanvas(Math.round(photo.width * scale), Math.round(photo.height * scale));
  canvas.getContext("2d")?.drawImage(photo, 0, 0, canvas.width, canvas.height);
  return toBytes(new Response(await canvas.convertToBlob({ type: "image/png" })));
}

async function readPhoto({ photo, core, letters }: PhotoRequest): Promise<string> {
  const [wasmBinary, packed, image] = await Promise.all([
    load(core).then(toBytes),
    load(letters),
    preparePhoto(photo),
  ]);
  // The letters come packed with gzip, and the reader needs them plain.
  const unpacked = packed.body?.pipeThrough(new DecompressionStream("gzip"));
  const reader = await createCore({ wasmBinary, print: () => {}, printErr: () => {} });
  // The name must fit the language given to `Init`, which looks for `eng.traineddata`.
  reader.FS.writeFile("eng.traineddata", await toBytes(new Response(unpacked)));
  reader.FS.writeFile("/input", image);
  const api = new reader.TessBaseAPI();
  if (api.Init(null, "eng", 1) !== 0) throw new Error("The text reader did not start.");
  // `SetImageFile` is given no path, so the photo must already lie in `/input`. `Recognize` runs
  // just when it has worked.
  if (api.SetImageFile(1, 0) !== 0 || api.Recognize(null) !== 0) throw new Error("The photo can't be read.");
  return api.GetTSVText(0);
}

// A failure is posted as a message too, for a rejection in here would not reach the page's
// `onmessage`. It becomes a string that the page wraps in an error of its own.
self.onmessage = ({ data }: MessageEvent<PhotoRequest>) =>
  readPhoto(data).then(
    (table) => self.postMessage({ table } satisfies PhotoAnswer),
    (failure) => self.postMessage({ error: String(failure) } satisfies PhotoAnswer),
  );
