import { files } from "@/platform/files";

interface Options {
  /** `total` is missing when the server does not tell. */
  onProgress?(written: number, total?: number): void;
  signal: AbortSignal;
}

const PIECE = 4 * 1024 * 1024;
/** How long a server may send nothing, in milliseconds. */
const PATIENCE = 120_000;
const PAGE = /^\s*<(?:!doctype|html)/i;

/**
 * Brings a file to the device in pieces, which stay when the work is stopped: the next call, also in a later run,
 * only asks for the missing ones. The file appears at `path` when it is complete.
 */
export const downloadFile = (url: string, path: string, options: Options): Promise<void> =>
  failWhenStalled(options, async (watched) => {
    const total = await getLength(url, watched.signal);
    const folder = `${path}.pieces`;
    // Pieces of another length belong to an older version of the file.
    const pieces = total ? await downloadPieces(url, `${folder}/${total}`, total, watched) : null;
    if (pieces) await files.join(pieces, path);
    else await downloadWhole(url, path, watched);
    await files.delete(folder);
  });

/** For a file that is not worth going on with. One that is there already stays. */
export async function downloadSmallFile(url: string, path: string, options: Options): Promise<void> {
  if (!(await files.exists(path)))
    await failWhenStalled(options, (watched) => downloadWhole(url, path, watched));
}

/** A download that hangs would hold up the queue, and could never be tried again. */
async function failWhenStalled({ onProgress, signal }: Options, work: (watched: Options) => Promise<void>) {
  const controller = new AbortController();
  const abort = () => controller.abort();
  if (signal.aborted) abort();
  signal.addEventListener("abort", abort);
  let timer = setTimeout(abort, PATIENCE);
  try {
    await work({
      signal: controller.signal,
      onProgress(written, total) {
        clearTimeout(timer);
        timer = setTimeout(abort, PATIENCE);
        onProgress?.(written, total);
      },
    });
  } finally {
    clearTimeout(timer);
    signal.removeEventListener("abort", abort);
  }
}

async function downloadWhole(url: string, path: string, options: Options): Promise<void> {
  await files.download(url, path, options);
  await refusePage(path);
}

/** Gives null when the server sends nothing but whole files. */
async function downloadPieces(
  url: string,
  folder: string,
  total: number,
  { onProgress, signal }: Options,
): Promise<string[] | null> {
  const pieces: string[] = [];
  for (let start = 0; start < total; start += PIECE) {
    if (signal.aborted) throw new Error("The download was stopped.");
    const length = Math.min(PIECE, total - start);
    const piece = `${folder}/${start}`;
    if (!(await files.exists(piece))) {
      await files.download(url, piece, {
        signal,
        headers: length < total ? { Range: `bytes=${start}-${start + length - 1}` } : undefined,
        onProgress: (written) => onProgress?.(start + written, total),
      });
      const size = await files.getSize(piece);
      if (size !== length) {
        await files.delete(piece);
        if (size === total) return null;
        throw new Error(`A piece of ${length} bytes came with ${size}.`);
      }
      if (start === 0) await refusePage(piece);
    }
    onProgress?.(start + length, total);
    pieces.push(piece);
  }
  return pieces;
}

async function getLength(url: string, signal: AbortSignal): Promise<number | undefined> {
  const { ok, headers } = await fetch(url, { method: "HEAD", signal });
  // The length of a packed answer says nothing of the file.
  const isTold = ok && !headers.has("content-encoding");
  return isTold ? Number(headers.get("content-length")) || undefined : undefined;
}

/** Networks that ask to be signed in to answer every address with their own page. */
async function refusePage(path: string): Promise<void> {
  if ((await files.getSize(path)) > PIECE) return;
  const start = (await files.readBytes(path)).subarray(0, 64);
  if (!PAGE.test(String.fromCharCode(...start))) return;
  await files.delete(path);
  throw new Error("A web page came in place of the file.");
}
