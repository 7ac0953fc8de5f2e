import type { PlayableSource } from "../player/PlayableSource";
import { youtubeParserId } from "./youtubeParserId";

const VIMEO = /^https?:\/\/(?:www\.|player\.)?vimeo\.com\/(?:video\/|channels\/[\w-]+\/)?(\d+)/i;

/** The video behind the address of a host's page; undefined for files and streams. */
export function parseHostVideo(address: string): Extract<PlayableSource, { host: unknown }> | undefined {
  const vimeoId = VIMEO.exec(address)?.[1];
  if (vimeoId) return { host: "vimeo", id: vimeoId };
  const youtubeId = /^https?:/i.test(address) ? youtubeParserId(address) : "";
  return youtubeId ? { host: "youtube", id: youtubeId } : undefined;
}
