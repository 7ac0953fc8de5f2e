import { files } from "@/platform/files";

/** So much is unpacked in one go: the screen stays alive meanwhile. */
const STEP = 64 * 1024;
/** So much is kept in memory. */
const LIMIT = 8 * 1024 * 1024;
const SQLITE = "SQLite format 3";

/** Takes a database out of an archive. It appears in `folder` under its own name when it is complete. */
export async function unpackDatabase(archive: string, folder: string, name: string): Promise<void> {
  const { Unzip, UnzipInflate } = await import("fflate");
  const path = `${folder}/${name}`;
  const pieces: string[] = [];
  let waiting: Uint8Array[] = [];
  let isComplete = false;
  const unzip = new Unzip((file) => {
    // Names in an archive may point anywhere: only the wanted one is taken.
    if (file.name !== name) return;
    file.ondata = (failure, part, isLast) => {
      if (failure) throw failure;
      waiting.push(part);
      isComplete = isLast;
    };
    file.start();
  });
  unzip.register(UnzipInflate);

  const store = async () => {
    const piece = `${path}.pieces/${pieces.length}`;
    await files.write(piece, join(waiting));
    waiting = [];
    pieces.push(piece);
  };
  try {
    const bytes = await files.readBytes(archive);
    for (let start = 0; start < bytes.length; start += STEP) {
      unzip.push(bytes.subarray(start, start + STEP), start + STEP >= bytes.length);
      if (getLength(waiting) > LIMIT) await store();
      await new Promise((resolve) => setTimeout(resolve));
    }
    await store();
    const [first = ""] = pieces;
    const start = (await files.readBytes(first)).subarray(0, SQLITE.length);
    if (!isComplete || String.fromCharCode(...start) !== SQLITE)
      throw new Error(`The archive holds no whole "${name}".`);
    await files.join(pieces, path);
  } finally {
    await files.delete(`${path}.pieces`);
  }
}

const getLength = (parts: readonly Uint8Array[]) => parts.reduce((sum, { length }) => sum + length, 0);

function join(parts: readonly Uint8Array[]): Uint8Array<ArrayBuffer> {
  const whole = new Uint8Array(getLength(parts));
  let place = 0;
  for (const part of parts) {
    whole.set(part, place);
    place += part.length;
  }
  return whole;
}
