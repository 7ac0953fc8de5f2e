import type { Failure } from "@/core/actions/Failure";
import { RequestError } from "@/core/actions/RequestError";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { VideoDetailDelegate } from "../catalogue/VideoDetailDelegate";
import type { Clip } from "./Clip";
import type { CutClip } from "./CutClip";
import { toClip } from "./toClip";

export type VideoStores = Pick<RootStores, "networkStore" | "downloadStore">;

/** What the games need of a video, or of a clip that knows only where it is in its video. */
export async function fetchClip(
  eventBus: EventBus,
  { networkStore, downloadStore }: VideoStores,
  { videoId, title, image }: Pick<CutClip, "videoId" | "title" | "image">,
  cut?: CutClip,
): Promise<Clip> {
  const videoDelegate = new VideoDetailDelegate(eventBus, networkStore, downloadStore);
  const videoDetail = await new Promise<VideoRecord>((resolve, reject) => {
    const fail = (failure: Failure) => reject(new RequestError(failure));
    videoDelegate.fetchVideoById(videoId, {
      onGetVideoSuccess: (video) => {
        if (video) resolve(video);
        // Not in the catalogue: it is played from its host, with the lines that our server has.
        else
          videoDelegate.fetchSubYtById(videoId, "en", {
            onSuccess({ data: dialogLines }) {
              if (dialogLines.length > 0)
                resolve({ _id: videoId, title, image, video: { yt: videoId }, dialogLines });
              else fail({});
            },
            onFail: fail,
          });
      },
      onGetVideoFailed: fail,
    });
  });
  const whole = { videoId, video: convertToObservableVideoDetail(videoDetail), videoDetail, source: "" };
  return cut ? toClip(whole, cut) : whole;
}
