import { getExtension } from "@/core/text/getExtension";
import { nameImage, nameSound } from "./offlineFileNames";

/** The same for the same address, also in the next run. */
export function hashAddress(address: string): string {
  let hash = 0xcbf29ce484222325n;
  for (const byte of new TextEncoder().encode(address))
    hash = BigInt.asUintN(64, (hash ^ BigInt(byte)) * 0x100000001b3n);
  return hash.toString(36);
}

/** Phones choose their player by it. */
export const getSoundExtension = (address: string): string =>
  /^\w{2,4}$/.exec(getExtension(address.split("?", 1)[0] ?? ""))?.[0] ?? "mp3";

export const getPictureName = (address: string): string => nameImage(hashAddress(address));

export const getSoundName = (address: string): string =>
  nameSound(hashAddress(address), getSoundExtension(address));
