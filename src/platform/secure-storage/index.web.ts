/*
 * Keeps secrets in browser tables, encrypted with AES-GCM. The key lies in a table of its own, is
 * made when first needed and cannot be exported; reading and writing share it through one promise.
 */
import { openTable } from "../openTable";
import type { SecureStorage } from "./types";

interface Secret {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const keys = openTable<CryptoKey>("tovi-keys");
const secrets = openTable<Secret>("tovi-secrets");
const KEY = "secrets";

let loading: Promise<CryptoKey> | undefined;

async function loadKey(): Promise<CryptoKey> {
  const known = await keys.get(KEY);
  if (known) return known;
  const created = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
    "encrypt",
    "decrypt",
  ]);
  // `add` fails when another tab has just made one.
  await keys.change((store) => {
    store.add(created, KEY).onerror = (event) => {
      // An unhandled error of a request would abort the whole transaction.
      event.preventDefault();
      event.stopPropagation();
    };
  });
  // Read again, so that the tab that came second uses the stored key and not its own, which no
  // other tab could decrypt with.
  return (await keys.get(KEY)) ?? created;
}

function getKey() {
  loading ??= loadKey().catch((error) => {
    // A failure is forgotten, so that the next call tries again.
    loading = undefined;
    throw error;
  });
  return loading;
}

export const secureStorage: SecureStorage = {
  async get(key) {
    const secret = await secrets.get(key);
    if (!secret) return null;
    const data = await crypto.subtle.decrypt({ name: "AES-GCM", iv: secret.iv }, await getKey(), secret.data);
    return new TextDecoder().decode(data);
  },
  async set(key, value) {
    // AES-GCM must not meet the same IV twice under one key, so each write draws a new one and
    // stores it for decrypting.
    const iv = crypto.getRandomValues(new Uint8Array(12));
    const data = await crypto.subtle.encrypt(
      { name: "AES-GCM", iv },
      await getKey(),
      new TextEncoder().encode(value),
    );
    await secrets.change((store) => store.put({ iv, data }, key));
  },
  delete: (key) => secrets.change((store) => store.delete(key)),
};
