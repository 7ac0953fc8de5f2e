export interface YoutubeLink {
  /** Empty when none was found. */
  url: string;
  error?: true;
}

type OnLink = (link: YoutubeLink) => void;

/** The hidden view that turns video ids into playable addresses. */
export interface LinkResolver {
  setVideo(videoId: string, onLink: OnLink): void;
}

/** How long a video that is opened together with the app waits for the resolver. */
const MOUNT_LIMIT_MS = 10_000;

let resolver: LinkResolver | null = null;
const waiting = new Set<() => void>();

/** The `ref` of the one resolver of the app. */
export function refGetYtLink(mounted: LinkResolver | null): void {
  resolver = mounted;
  if (mounted) for (const ask of [...waiting]) ask();
}

function whenMounted(ask: () => void): void {
  if (resolver) {
    ask();
    return;
  }
  const askOnce = () => {
    clearTimeout(limit);
    waiting.delete(askOnce);
    ask();
  };
  const limit = setTimeout(askOnce, MOUNT_LIMIT_MS);
  waiting.add(askOnce);
}

export type GetLinkYt = (videoId: string, onLink: OnLink) => void;

/** A playable address of the video. */
export const getLinkYt: GetLinkYt = (videoId, onLink) =>
  whenMounted(() => {
    try {
      if (!resolver) throw new Error("No link resolver is mounted");
      resolver.setVideo(videoId, onLink);
    } catch {
      onLink({ error: true, url: "" });
    }
  });
