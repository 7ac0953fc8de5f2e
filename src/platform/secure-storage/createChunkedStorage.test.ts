/*
 * Tests the chunked storage on a key chain in memory that refuses what a real one might and can be
 * made to fail in the middle of a write. The tests look at the values that come back and at the
 * raw entries that remain.
 */
import { createChunkedStorage } from "./createChunkedStorage";

function createKeyChain() {
  const entries = new Map<string, string>();
  let writesLeft = Number.POSITIVE_INFINITY;
  return {
    entries,
    failAfter(writes: number) {
      writesLeft = writes;
    },
    getItemAsync: async (key: string) => entries.get(key) ?? null,
    async setItemAsync(key: string, value: string) {
      // Refused values throw, so a chunk that is too long or a name that is not escaped fails the
      // test.
      if (!/^[\w.-]+$/.test(key) || Buffer.byteLength(value) > 2048) throw new Error("refused");
      if (writesLeft-- <= 0) throw new Error("the phone went off");
      entries.set(key, value);
    },
    async deleteItemAsync(key: string) {
      entries.delete(key);
    },
  };
}

test("values of any length and script come back, under any key, and leave nothing behind", async () => {
  const keyChain = createKeyChain();
  const secrets = createChunkedStorage(keyChain);
  // Each value replaces the one before it, so the sets of chunks alternate: 9000 letters are
  // stored as "a5", and the empty string, fourth in turn, as "b0" with no chunks at all.
  for (const value of ["x".repeat(9000), "từ điển 词典 😀".repeat(700), "short", ""]) {
    await secrets.set("token:me@example.com", value);
    expect(await secrets.get("token:me@example.com")).toBe(value);
  }
  expect(await secrets.get("token")).toBeNull();
  await secrets.delete("token:me@example.com");
  expect(await secrets.get("token:me@example.com")).toBeNull();
  expect(keyChain.entries.size).toBe(0);
});

test("a write that breaks off leaves the old value", async () => {
  const keyChain = createKeyChain();
  const secrets = createChunkedStorage(keyChain);
  await secrets.set("token", "old".repeat(1000));
  // The new value has 3000 letters, so two chunks: the first is written, the second throws, and
  // the head still points to the old set.
  keyChain.failAfter(1);
  await expect(secrets.set("token", "new".repeat(1000))).rejects.toThrow("the phone went off");
  expect(await secrets.get("token")).toBe("old".repeat(1000));
});

test("a reader never meets a half-written value", async () => {
  const secrets = createChunkedStorage(createKeyChain());
  const [, read] = await Promise.all([
    secrets.set("token", "a".repeat(5000)),
    secrets.get("token"),
    secrets.set("token", "b".repeat(3000)),
  ]);
  expect(read).toBe("a".repeat(5000));
  expect(await secrets.get("token")).toBe("b".repeat(3000));
});
