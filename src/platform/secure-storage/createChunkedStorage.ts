import type { SecureStorage } from "./types";

/** A key chain whose values must stay below 2 KB, and whose keys take few characters. */
export interface KeyChain {
  getItemAsync(key: string): Promise<string | null>;
  setItemAsync(key: string, value: string, moves: boolean): Promise<void>;
  deleteItemAsync(key: string): Promise<void>;
}

const CHUNK_LENGTH = 2000;

export function createChunkedStorage(keyChain: KeyChain): SecureStorage {
  let last: Promise<unknown> = Promise.resolve();

  // A value is several entries: a reader must not meet a half-written one.
  function inOrder<Result>(work: () => Promise<Result>): Promise<Result> {
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  }

  const toName = (key: string) =>
    encodeURIComponent(key).replace(/[^\w.-]/g, (sign) => `_${sign.charCodeAt(0).toString(16)}_`);

  /** The entry under the key's own name tells which set of chunks holds the value: "a3" or "b1". */
  const getChunks = (name: string, head: string | null) =>
    head ? Array.from({ length: Number(head.slice(1)) }, (_, index) => `${name}.${head[0]}${index}`) : [];

  async function remove(chunks: string[]) {
    for (const chunk of chunks) await keyChain.deleteItemAsync(chunk);
  }

  return {
    get: (key) =>
      inOrder(async () => {
        const name = toName(key);
        const head = await keyChain.getItemAsync(name);
        if (!head) return null;
        const parts = await Promise.all(getChunks(name, head).map((chunk) => keyChain.getItemAsync(chunk)));
        return parts.includes(null) ? null : decodeURIComponent(parts.join(""));
      }),
    set: (key, value, moves = false) =>
      inOrder(async () => {
        const name = toName(key);
        const oldHead = await keyChain.getItemAsync(name);
        // Encoded, every character is one byte, and no character is cut in two.
        const parts = encodeURIComponent(value).match(new RegExp(`.{1,${CHUNK_LENGTH}}`, "g")) ?? [];
        const head = `${oldHead?.startsWith("a") ? "b" : "a"}${parts.length}`;
        const chunks = getChunks(name, head);
        for (const [index, part] of parts.entries()) await keyChain.setItemAsync(chunks[index]!, part, moves);
        await keyChain.setItemAsync(name, head, moves);
        await remove(getChunks(name, oldHead));
      }),
    delete: (key) =>
      inOrder(async () => {
        const name = toName(key);
        const head = await keyChain.getItemAsync(name);
        await keyChain.deleteItemAsync(name);
        await remove(getChunks(name, head));
      }),
  };
}
