import { getExtension } from "@/core/text/getExtension";

const ADDRESS = /https?:\/\/[^\s"'<>\\]+/g;
const VIDEO = /"videoId":"([^"]+)"/g;
const SOUNDS = ["mp3", "m4a", "wav", "ogg", "aac"];
const PICTURES = ["jpg", "jpeg", "png", "gif", "webp", "svg"];

/** The addresses of all sounds and pictures that a lesson names, wherever they stand in it, and its videos' ids. */
export function findMedia(data: unknown): {
  audios: string[];
  images: string[];
  videos: string[];
} {
  const text = JSON.stringify(data ?? null);
  const addresses = [...new Set(text.match(ADDRESS))];
  const videos = [...new Set([...text.matchAll(VIDEO)].map(([, id = ""]) => id))];
  const pick = (endings: readonly string[]) =>
    addresses.filter((address) => endings.includes(getExtension(address)));
  return { audios: pick(SOUNDS), images: pick(PICTURES), videos };
}
