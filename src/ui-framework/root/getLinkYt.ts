import * as remoteSettings from "@/core/config/remoteSettings";

export interface YoutubeLink {
  /** Empty when none was found. */
  url: string;
  error?: true;
}

type OnLink = (link: YoutubeLink) => void;

/** The hidden view that turns video ids into playable addresses. */
export interface YoutubeLinkResolver {
  getUriCacheVideo(videoId: string, onLink: OnLink): void;
  setVideo(videoId: string, onLink: OnLink): void;
}

let resolver: YoutubeLinkResolver | null = null;

/** The `ref` of the one resolver of the app. */
export function refGetYtLink(mounted: YoutubeLinkResolver | null): void {
  resolver = mounted;
}

export type GetLinkYt = (videoId: string, onLink: OnLink, useCache?: boolean, refresh?: boolean) => void;

/** A playable address of the video: from the cache, which a background look-up may fill, or a fresh one. */
export const getLinkYt: GetLinkYt = (videoId, onLink, useCache = false, refresh = false) => {
  try {
    if (!resolver) throw new Error("No link resolver is mounted");
    if (!useCache) return resolver.setVideo(videoId, onLink);
    const refreshesCache = refresh && remoteSettings.get("getCacheYt") === true;
    resolver.getUriCacheVideo(videoId, (link) => {
      if (refreshesCache && link.url === "") resolver?.setVideo(videoId, () => {});
      onLink(link);
    });
  } catch {
    onLink({ error: true, url: "" });
  }
};
