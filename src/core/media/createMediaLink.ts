import { env } from "../config/env";
import { getStore } from "./mediaStores";

const COMPLETE = /^(http|file:\/\/|data:image)/;
const NUMBERED_HOST = /^(s\d+)\//i;
const mediaHost = new URL(env.MEDIA_URL).host;

/** Gives the address of a stored media path. With `hasCodes`, its first two characters may name its store. */
export function createMediaLink(base: string, hasCodes: boolean) {
  return (path?: string | null): string => {
    if (!path) return "";
    if (COMPLETE.test(path)) return path;
    if (!hasCodes || path.length < 3) return base + path;
    const store = getStore(path.slice(0, 2));
    if (store) return store + path.slice(3);
    const host = NUMBERED_HOST.exec(path)?.[1];
    return host ? `https://${host}.${mediaHost}/${path.slice(host.length + 1)}` : base + path;
  };
}
