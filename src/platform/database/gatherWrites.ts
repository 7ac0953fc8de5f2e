/** A file of the browser's private file system, as workers have it. */
export interface SyncFile {
  read(target: Uint8Array, options?: { at?: number }): number;
  write(data: Uint8Array, options?: { at?: number }): number;
  flush(): void;
  truncate(size: number): void;
  getSize(): number;
  close(): void;
}

const LIMIT = 1024 * 1024;

/**
 * SQLite writes its files piece by piece, and each call is dear: from a private window it goes to another process and
 * back. So pieces that follow each other are written together, at the latest before the file is flushed, which is
 * all that SQLite counts on.
 *
 * A piece may thus fail after SQLite took it for written. The function that is returned gives that failure, if
 * there was one since it was last called: what SQLite remembers of that database is then no longer true.
 */
export function gatherWrites(prototype: SyncFile): () => unknown {
  const { read, write, flush, truncate, getSize, close } = prototype;
  const gathered = new WeakMap<SyncFile, { bytes: Uint8Array; start: number; length: number }>();
  let lastFailure: unknown;

  function writeWhole(file: SyncFile, bytes: Uint8Array, at: number | undefined): number {
    try {
      // Some browsers tell of a used-up quota only by the number.
      if (write.call(file, bytes, { at }) !== bytes.length)
        throw new DOMException("The file could not be written whole.", "QuotaExceededError");
      return bytes.length;
    } catch (failure) {
      lastFailure = failure;
      throw failure;
    }
  }

  function send(file: SyncFile): void {
    const run = gathered.get(file);
    if (!run || run.length === 0) return;
    const bytes = run.bytes.subarray(0, run.length);
    run.length = 0;
    writeWhole(file, bytes, run.start);
  }

  const afterSending = <Args extends unknown[], Result>(call: (this: SyncFile, ...args: Args) => Result) =>
    function (this: SyncFile, ...args: Args): Result {
      send(this);
      return call.apply(this, args);
    };

  prototype.write = function (data, options) {
    const start = options?.at;
    const run = gathered.get(this) ?? { bytes: new Uint8Array(LIMIT), start: 0, length: 0 };
    gathered.set(this, run);
    if (start !== run.start + run.length || run.length + data.length > LIMIT) send(this);
    if (start === undefined || data.length > LIMIT) return writeWhole(this, data, start);
    if (run.length === 0) run.start = start;
    run.bytes.set(data, run.length);
    run.length += data.length;
    return data.length;
  };
  prototype.read = afterSending(read);
  prototype.flush = afterSending(flush);
  prototype.truncate = afterSending(truncate);
  prototype.getSize = afterSending(getSize);
  prototype.close = afterSending(close);

  return () => {
    const failure = lastFailure;
    lastFailure = undefined;
    return failure;
  };
}
