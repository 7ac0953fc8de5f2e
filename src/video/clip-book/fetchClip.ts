import { ActionType } from "@/core/actions/ActionType";
import { RequestError } from "@/core/actions/RequestError";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { VideoDetailDelegate, type VideoStores } from "../catalogue/VideoDetailDelegate";
import type { Clip } from "./Clip";
import type { CutClip } from "./CutClip";
import { toClip } from "./toClip";

/** What the games need of a video, or of a clip that knows only where it is in its video. */
export async function fetchClip(
  eventBus: EventBus,
  stores: VideoStores,
  { videoId, title, image }: Pick<CutClip, "videoId" | "title" | "image">,
  cut?: CutClip,
): Promise<Clip> {
  /** Not in the catalogue: it is played from its host, with the lines that our server has. */
  const fetchHosted = async (): Promise<VideoRecord> => {
    const request = { videoId, lang: "en" };
    const { data } = await eventBus.request(ActionType.API_YT__GET_SUB_BY_VIDEO, request);
    const dialogLines = formatDialogLines(data);
    if (dialogLines.length === 0) throw new RequestError({ error: { message: strings.Video_not_found } });
    return { _id: videoId, title, image, video: { yt: videoId }, dialogLines };
  };
  const videoDetail =
    (await new VideoDetailDelegate(stores).fetchVideoById(videoId)) ?? (await fetchHosted());
  const whole = { videoId, video: convertToObservableVideoDetail(videoDetail), videoDetail, source: "" };
  return cut ? toClip(whole, cut) : whole;
}
