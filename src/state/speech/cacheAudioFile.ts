import { getExtension } from "@/core/text/getExtension";
import { files } from "@/platform/files";

const downloads = new Map<string, Promise<string>>();

/** The same for the same address, also in the next run. */
function getFileName(address: string): string {
  let hash = 0xcbf29ce484222325n;
  for (const byte of new TextEncoder().encode(address))
    hash = BigInt.asUintN(64, (hash ^ BigInt(byte)) * 0x100000001b3n);
  return hash.toString(36);
}

function getPath(address: string): string {
  const extension = /^\w{2,4}$/.exec(getExtension(address.split("?", 1)[0] ?? ""))?.[0] ?? "mp3";
  return `cache/sounds/${getFileName(address)}.${extension}`;
}

export const deleteCachedSound = (address: string): Promise<void> => files.delete(getPath(address));

async function fetchSound(address: string): Promise<string> {
  const path = getPath(address);
  if (!(await files.exists(path))) await files.download(address, path);
  return files.getUri(path);
}

/** The address of a recording on this device. It is downloaded when it is first wanted. */
export function cacheAudioFile(address: string): Promise<string> {
  if (!/^https?:/.test(address)) return Promise.resolve(address);
  const known = downloads.get(address) ?? fetchSound(address).finally(() => downloads.delete(address));
  downloads.set(address, known);
  return known;
}
