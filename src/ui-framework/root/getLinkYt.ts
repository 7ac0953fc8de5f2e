import { sleep } from "@/core/utils/sleep";

export interface YoutubeLink {
  /** Empty when none was found. */
  url: string;
  error?: true;
}

/** The hidden view that turns video ids into playable addresses. */
export interface LinkResolver {
  setVideo(videoId: string): Promise<YoutubeLink>;
}

/** How long a video that is opened together with the app waits for the resolver. */
const MOUNT_LIMIT_MS = 10_000;

let resolver: LinkResolver | null = null;
let onMounted = () => {};
let mounted = waitForMount();

function waitForMount(): Promise<void> {
  return new Promise((resolve) => {
    onMounted = resolve;
  });
}

/** The `ref` of the one resolver of the app. */
export function refGetYtLink(next: LinkResolver | null): void {
  if (!next && resolver) mounted = waitForMount();
  resolver = next;
  if (next) onMounted();
}

export type GetLinkYt = (videoId: string) => Promise<YoutubeLink>;

/** A playable address of the video. */
export async function getLinkYt(videoId: string): Promise<YoutubeLink> {
  if (!resolver) await Promise.race([mounted, sleep(MOUNT_LIMIT_MS)]);
  try {
    if (!resolver) throw new Error("No link resolver is mounted");
    return await resolver.setVideo(videoId);
  } catch {
    return { error: true, url: "" };
  }
}
