/*
 * Finds the stored id or makes and stores a new one; callers share one promise.
 */
import type { Random } from "../random/types";
import type { Storage } from "../storage/types";

const KEY = "installationId";

export function createGetInstallationId(storage: Storage, random: Random): () => Promise<string> {
  let finding: Promise<string> | undefined;

  async function find(): Promise<string> {
    const known = await storage.getItem(KEY);
    if (known) return known;
    const id = random.uuid();
    await storage.setItem(KEY, id);
    return id;
  }

  return () => {
    // Calls that overlap at the first run get one id, not two; a failure clears the promise, so
    // the next call tries again.
    finding ??= find().catch((error) => {
      finding = undefined;
      throw error;
    });
    return finding;
  };
}
