import { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { convertToObservableVideoDetail } from "@/state/video/convertToObservableVideoDetail";
import { convertVocabularyToCutClip } from "@/state/video/convertVocabularyToCutClip";
import type { VideoRecord } from "@/state/video/VideoRecord";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { VideoDetailDelegate } from "@/video/catalogue/VideoDetailDelegate";
import "../progress/ProgressGameParams";
import { toClip } from "./toClip";

/** Opens the games of a clip out of its book, which knows only where the clip is in its video. */
export function openClip(
  term: SavedTerm,
  eventBus: EventBus,
  navigatorDelegate: Pick<NavigatorDelegate, "push">,
  { networkStore, downloadStore }: Pick<RootStores, "networkStore" | "downloadStore">,
): void {
  const clip = convertVocabularyToCutClip(term);
  const { videoId, title, image } = clip;
  const videoDelegate = new VideoDetailDelegate(eventBus, networkStore, downloadStore);
  const fail = (failure: Parameters<typeof getFailureMessage>[0]) =>
    showSnackBar({ text: getFailureMessage(failure) });
  const play = (videoDetail: VideoRecord) =>
    navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
      ...toClip(
        { videoId, video: convertToObservableVideoDetail(videoDetail), videoDetail, source: "" },
        clip,
      ),
      type: ProgressGameType.LISTEN,
      isCutted: true,
    });
  videoDelegate.getVideoById(videoId, {
    onGetVideoSuccess: (video) => {
      if (video) play(video);
      // Not in the catalogue: it is played from its host, with the lines that our server has.
      else
        videoDelegate.getSubYtById(videoId, "en", {
          onSuccess({ data: dialogLines }) {
            if (dialogLines.length > 0)
              play({ _id: videoId, title, image, video: { yt: videoId }, dialogLines });
            else fail({});
          },
          onFail: fail,
        });
    },
    onGetVideoFailed: fail,
  });
}
