import { getExtension } from "@/core/text/getExtension";

const ADDRESS = /https?:\/\/[^\s"'<>\\]+/g;
const SOUNDS = ["mp3", "m4a", "wav", "ogg", "aac"];
const PICTURES = ["jpg", "jpeg", "png", "gif", "webp", "svg"];

/** The addresses of all sounds and pictures that a lesson names, wherever they stand in it. */
export function findMedia(data: unknown): { audios: string[]; images: string[] } {
  const addresses = [...new Set(JSON.stringify(data ?? null).match(ADDRESS))];
  const pick = (endings: readonly string[]) =>
    addresses.filter((address) => endings.includes(getExtension(address)));
  return { audios: pick(SOUNDS), images: pick(PICTURES) };
}
