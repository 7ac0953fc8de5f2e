import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { link } from "@/core/media/link";
import { strings } from "@/core/strings/strings";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";

interface SourceVideo {
  videoId: string;
  title: string;
}

/** Leads from an example back to the video in which it was heard. */
export class SourceVideoDelegate {
  /** By the address that the word keeps. */
  private readonly found = observable.map<string, SourceVideo>(undefined, { deep: false });

  constructor(private readonly screen: ScreenTools) {}

  /** Undefined until `find` has brought it. */
  getTitle(address: string): string | undefined {
    return this.found.get(address)?.title;
  }

  /** Undefined for a video that is gone. */
  readonly find = async (address: string): Promise<SourceVideo | undefined> => {
    const video = this.found.get(address) ?? this.findDownload(address) ?? (await this.fetch(address));
    if (video) runInAction(() => this.found.set(address, video));
    return video;
  };

  /** Plays the video from where the example begins, in seconds. */
  readonly open = async (address: string, startTime: number): Promise<void> => {
    try {
      const video = await this.find(address);
      if (video)
        this.screen.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, {
          videoId: video.videoId,
          startTime,
        });
      else
        this.showFailure({
          errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR,
          error: { message: strings.Video_not_found },
        });
    } catch (caught) {
      this.showFailure(toFailure(caught));
    }
  };

  private showFailure(failure: Failure): void {
    new RequestDialogs(this.screen.dialogDelegate).showFailure(failure);
  }

  private findDownload(address: string): SourceVideo | undefined {
    for (const { videoInfo } of this.screen.rootStore.downloadStore.downloadList.values()) {
      // A scene is played from the file of its whole video, in which the line may stand elsewhere.
      const file = videoInfo?.stopSec ? undefined : videoInfo?.video?.file;
      if (videoInfo && file && link(file) === address)
        return { videoId: videoInfo._id, title: videoInfo.title ?? "" };
    }
    return undefined;
  }

  private async fetch(address: string): Promise<SourceVideo | undefined> {
    return (await this.screen.eventBus.request(ActionType.VIDEO__BY_ADDRESS_FETCH, { address })).video;
  }
}
