import { get } from "@/core/config/remoteSettings";
import { link } from "@/core/media/link";
import { getExtension } from "@/core/text/getExtension";

const ADDRESS = /https?:\/\/[^\s"'<>\\]+/g;
const PATH = /^[^\s<>:]+$/;
const MEDIA_FIELD = /audio|sound|image|img|background/i;
const SOUNDS = ["mp3", "m4a", "wav", "ogg", "aac"];
const PICTURES = ["jpg", "jpeg", "png", "gif", "webp", "svg"];

/** Every text in the data, with the name of the field that holds it. */
function getTexts(data: unknown, field = ""): { field: string; text: string }[] {
  if (typeof data === "string") return [{ field, text: data }];
  if (Array.isArray(data)) return data.flatMap((item) => getTexts(item, field));
  return Object.entries(typeof data === "object" && data ? data : {}).flatMap(([name, value]) =>
    getTexts(value, name),
  );
}

function findAddresses(data: unknown, endings: readonly string[]): string[] {
  const addresses = getTexts(data).flatMap(({ field, text }) =>
    // An answer such as "photo.jpg" is no stored path.
    PATH.test(text) && (text.includes("/") || MEDIA_FIELD.test(field))
      ? link(text)
      : (text.match(ADDRESS) ?? []),
  );
  return [...new Set(addresses)].filter((address) => endings.includes(getExtension(address)));
}

/** The addresses of the sounds that a lesson names, wherever they stand in it. */
export const getAudioInString = (data: unknown): string[] => findAddresses(data, SOUNDS);

/** The same of its pictures, except those that are never downloaded. */
export const getImgInString = (data: unknown): string[] =>
  findAddresses(data, PICTURES).filter(
    (address) => !get("ignoreImageDownload").some((part) => address.includes(part)),
  );

export const getVideoToviIdInLesson = (data: unknown): string[] => [
  ...new Set(getTexts(data).flatMap(({ field, text }) => (field === "videoId" && text) || [])),
];
