import { secureStorage } from "@/platform/secure-storage";
import { storage } from "@/platform/storage";
import { KeyStorage } from "../names/KeyStorage";
import { reportFailure } from "../utils/reportFailure";

/** Entries that open something to whoever reads them; each name may be followed by a user's id. */
const SECRETS = [KeyStorage.KEY_AI];

const isSecret = (key: string) => SECRETS.some((name) => key === name || key.startsWith(`${name}_`));

async function readSecret(key: string): Promise<string | null> {
  const secret = await secureStorage.get(key);
  if (secret !== null) return secret;
  // Earlier versions kept it with everything else.
  const old = await storage.getItem(key);
  if (old !== null) {
    await secureStorage.set(key, old);
    await storage.removeItem(key);
  }
  return old;
}

async function remove(key: string): Promise<void> {
  await storage.removeItem(key);
  if (isSecret(key)) await secureStorage.delete(key);
}

/** Nobody has to wait for a change: one that fails is reported, not thrown. */
const change = (key: string, work: Promise<void>): Promise<void> =>
  work.catch((failure) => reportFailure(failure, `storage of ${key}`));

/**
 * Small values that outlive the app's run. Readers give nothing when there is no entry, and reject when the
 * device cannot read: a list that could not be read must not be taken for an empty one and written back.
 */
export const KeyValueStorage = {
  async getString(key: string): Promise<string | undefined> {
    return (await (isSecret(key) ? readSecret(key) : storage.getItem(key))) ?? undefined;
  },

  async getObject<Value>(key: string): Promise<Value | undefined> {
    const text = await KeyValueStorage.getString(key);
    if (text === undefined) return undefined;
    try {
      return JSON.parse(text) ?? undefined;
    } catch {
      return undefined;
    }
  },

  saveString: (key: string, text: string): Promise<void> =>
    change(key, isSecret(key) ? secureStorage.set(key, text) : storage.setItem(key, text)),

  saveObj: (key: string, value: unknown): Promise<void> =>
    KeyValueStorage.saveString(key, JSON.stringify(value)),

  delete: (key: string): Promise<void> => change(key, remove(key)),
};
