import { link } from "@/core/media/link";
import { files } from "@/platform/files";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { GetLinkYt } from "@/ui-framework/root/getLinkYt";
import { findDownload } from "../offline/findDownload";
import type { PlayableSource } from "../player/PlayableSource";
import { parseHostVideo } from "./parseHostVideo";

/**
 * Where a video is played from: the device, its own file, or else its host.
 * Undefined when the record names nothing to play.
 */
export async function findSource(
  { _id, video }: Pick<VideoRecord, "_id" | "video">,
  downloadStore: Pick<ObservableDownloadStore, "downloadList">,
  getLinkYt: GetLinkYt,
): Promise<PlayableSource | undefined> {
  const download = findDownload(_id, downloadStore);
  if (download) {
    const path = download.download.path.startsWith("documents/")
      ? download.download.path
      : `documents/${download.download.path.replace(/^\//, "")}`;
    // The learner may have cleared the device's storage since.
    if (await files.exists(path).catch(() => false)) return { uri: await files.getUri(path) };
  }
  const address = video?.uri || video?.file;
  if (address) return parseHostVideo(address) ?? { uri: link(address) };
  const { yt } = video ?? {};
  if (!yt) return undefined;
  const { url } = await getLinkYt(yt);
  return url ? { uri: url } : { host: "youtube", id: yt };
}
