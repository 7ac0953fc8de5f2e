import { files } from "@/platform/files";
import { getSoundExtension, getSoundName, hashAddress } from "../download/mediaFileNames";

const downloads = new Map<string, Promise<string>>();

async function fetchSound(address: string): Promise<string> {
  const downloaded = `documents/${getSoundName(address)}`;
  if (await files.exists(downloaded)) return files.getUri(downloaded);
  const path = `cache/sounds/${hashAddress(address)}.${getSoundExtension(address)}`;
  if (!(await files.exists(path))) await files.download(address, path);
  return files.getUri(path);
}

/** The address of a recording on this device. One that is not among the downloads is cached when first wanted. */
export function cacheAudioFile(address: string): Promise<string> {
  if (!/^https?:/.test(address)) return Promise.resolve(address);
  const known = downloads.get(address) ?? fetchSound(address).finally(() => downloads.delete(address));
  downloads.set(address, known);
  return known;
}
