import type { ObservableDownloadState } from "@/state/content/ObservableDownloadState";
import type { ObservableDownloadStore } from "@/state/download/ObservableDownloadStore";

/** The finished download that holds a video, or the video of which it is a scene. */
export function findDownload(
  videoId: string,
  { downloadList }: Pick<ObservableDownloadStore, "downloadList">,
): ObservableDownloadState | undefined {
  const own = downloadList.get(videoId);
  if (own?.isDownloaded) return own;
  return [...downloadList.values()].find(
    ({ isDownloaded, videoInfo }) => isDownloaded && videoInfo?.moreClips?.some(({ _id }) => _id === videoId),
  );
}
