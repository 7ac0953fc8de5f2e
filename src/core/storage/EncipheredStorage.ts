import { createTurns } from "../utils/createTurns";
import { reportFailure } from "../utils/reportFailure";
import { decryptedData, encryptData } from "./cipher";
import { KeyValueStorage } from "./KeyValueStorage";

/** Enciphering takes time: a read must not overtake a write, nor one write another. */
const inTurn = createTurns();

const CLEAR_TEXT = /^[[{]/;

const write = async (key: string, value: unknown) =>
  KeyValueStorage.saveString(key, await encryptData(value));

/** By key, the newest value that waits for its turn. */
const unwritten = new Map<string, unknown>();

/** As `KeyValueStorage`, for lists and records that are too large for secure storage. */
export const EncipheredStorage = {
  getObject: <Value>(key: string): Promise<Value | undefined> =>
    inTurn(async () => {
      const text = await KeyValueStorage.getString(key);
      if (text === undefined) return undefined;
      if (!CLEAR_TEXT.test(text)) return decryptedData<Value>(text);
      // Earlier versions wrote it in clear.
      const value = await KeyValueStorage.getObject<Value>(key);
      if (value && !unwritten.has(key)) void EncipheredStorage.saveObj(key, value);
      return value;
    }),

  saveObj(key: string, value: unknown): Promise<void> {
    unwritten.set(key, value);
    return inTurn(async () => {
      const newest = unwritten.get(key);
      if (unwritten.delete(key)) await write(key, newest);
    }).catch((failure) => reportFailure(failure, `storage of ${key}`));
  },

  delete: (key: string): Promise<void> => inTurn(() => KeyValueStorage.delete(key)),
};
