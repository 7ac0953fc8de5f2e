import { checkYtHasHost } from "@/core/media/checkYtHasHost";
import type { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import type { YoutubeLink, YoutubeLinkResolver } from "@/ui-framework/root/getLinkYt";

/** Copies are moved now and then. */
const LIFETIME = 60 * 60_000;

type OnLink = (link: YoutubeLink) => void;

/**
 * Finds our own copies of videos that belong to a host. Without one the answer is empty, and the host's own player
 * shows the video: its streams are not ours to take.
 */
export class YtLinkResolver implements YoutubeLinkResolver {
  private readonly known = new Map<string, { url: string; foundAt: number }>();

  constructor(
    private readonly networkStore: Pick<ObservableNetworkStore, "isConnected">,
    private readonly find = checkYtHasHost,
  ) {}

  readonly getUriCacheVideo = (videoId: string, onLink: OnLink): void =>
    onLink({ url: this.getKnown(videoId) });

  readonly setVideo = (videoId: string, onLink: OnLink): void => {
    const known = this.getKnown(videoId);
    if (known || !this.networkStore.isConnected) {
      onLink({ url: known });
      return;
    }
    this.find(videoId).then(
      (url) => {
        if (url) this.known.set(videoId, { url, foundAt: Date.now() });
        onLink({ url });
      },
      () => onLink({ url: "" }),
    );
  };

  private getKnown(videoId: string): string {
    const found = this.known.get(videoId);
    return found && Date.now() - found.foundAt < LIFETIME ? found.url : "";
  }
}
