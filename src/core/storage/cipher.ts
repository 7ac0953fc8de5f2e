import { xchacha20poly1305 } from "@noble/ciphers/chacha.js";
import { deflateSync, inflateSync, strFromU8, strToU8 } from "fflate";
import { random } from "@/platform/random";
import { secureStorage } from "@/platform/secure-storage";
import { createTurns } from "../utils/createTurns";

const KEY_NAME = "storageKey";
const KEY_LENGTH = 32;
const NONCE_LENGTH = 24;

const toText = (bytes: Uint8Array) => btoa(strFromU8(bytes, true));
const toBytes = (text: string) => strToU8(atob(text), true);

/** Two callers must not each make a key. */
const inTurn = createTurns();

/** Made on this device, which it never leaves. */
const getKey = () =>
  inTurn(async () => {
    const known = await secureStorage.get(KEY_NAME);
    if (known) return toBytes(known);
    const key = random.getBytes(KEY_LENGTH);
    await secureStorage.set(KEY_NAME, toText(key));
    return key;
  });

/** A text that only this device can read. */
export async function encryptData(value: unknown): Promise<string> {
  const nonce = random.getBytes(NONCE_LENGTH);
  // Android reads no stored text beyond 2 MB, which a list of thousands of addresses would reach.
  const packed = deflateSync(strToU8(JSON.stringify(value)));
  return `${toText(nonce)}.${toText(xchacha20poly1305(await getKey(), nonce).encrypt(packed))}`;
}

/** Nothing for a text that is damaged or was made with another key. Rejects while the key cannot be read. */
export async function decryptedData<Value>(text: string): Promise<Value | undefined> {
  const key = await getKey();
  try {
    const [nonce = "", content = ""] = text.split(".");
    return JSON.parse(
      strFromU8(inflateSync(xchacha20poly1305(key, toBytes(nonce)).decrypt(toBytes(content)))),
    );
  } catch {
    return undefined;
  }
}
