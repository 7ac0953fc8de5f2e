import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import type { Clip } from "../frame/ClipGameParams";
import type { RecordedTurn } from "./RecordedTurn";

interface SaveCallbacks {
  onSucceeded(): void;
  onFailed(failure: Failure): void;
}

/** Keeps a role play of the learner's, to be heard again from the library. */
export class AudioBookDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: Pick<ObservableUserStore, "existingCurrentUser">,
    private readonly progressDelegate: Pick<VideoGameProgressDelegate, "saveAudioBookByUserId">,
  ) {}

  save(clip: Clip, turns: readonly RecordedTurn[], callbacks: SaveCallbacks): void {
    const { userId } = this.userStore.existingCurrentUser;
    // The store takes plain names only. The next recording of the clip replaces this one.
    const name = `audio-${userId}-${clip.cutClipId || clip.videoId}`;
    const audioArr = turns.map(({ path }) => ({
      sourceURL: path,
      path,
      mime: "audio/wav",
      filename: `${name}-${path.split("/").at(-1)}.mp3`,
    }));
    this.eventBus.pubsub(
      createAction(ActionType.AUDIO__UPLOAD, { audioArr }),
      group(
        once(ActionType.AUDIO__UPLOAD_SUCCEEDED, ({ urlArr }: { urlArr: readonly string[] }) =>
          this.saveBook(
            clip,
            turns.map((turn, index) => ({ ...turn, path: urlArr[index] ?? "" })),
            callbacks,
          ),
        ),
        once(ActionType.AUDIO__UPLOAD_FAILED, callbacks.onFailed),
      ),
    );
  }

  private saveBook(clip: Clip, pathAudioArr: readonly RecordedTurn[], callbacks: SaveCallbacks): void {
    const { videoId, cutClipId, videoDetail } = clip;
    const { title, startSec, stopSec, duration, backdrop, image } = videoDetail;
    const item = {
      pathAudioArr,
      title: title ?? "",
      videoId,
      cutClipId,
      startSec,
      stopSec,
      duration,
      image: backdrop || image || "",
      date: Date.now(),
    };
    this.progressDelegate.saveAudioBookByUserId(videoId, cutClipId, true, item, {
      onSaveSucceeded: callbacks.onSucceeded,
      onSaveFailed: callbacks.onFailed,
    });
  }
}
