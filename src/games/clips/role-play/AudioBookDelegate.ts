/*
 * Uploads the recordings of a role play and then files them as one audio book for the clip. The
 * order matters, since the book stores the addresses that the upload returns. How it ended is told
 * through the callbacks.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import type { Clip } from "../frame/ClipGameParams";
import type { RecordedTurn } from "./RecordedTurn";

type Callbacks = Omit<SaveCallbacks, "onSaving">;

/** Keeps a role play of the learner's, to be heard again from the library. */
export class AudioBookDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: Pick<ObservableUserStore, "existingCurrentUser">,
    private readonly progressDelegate: Pick<VideoGameProgressDelegate, "saveAudioBookByUserId">,
  ) {}

  /**
   * A failed upload goes to onSaveFailed and nothing is stored. The promise does not reject for
   * it.
   */
  async save(clip: Clip, turns: readonly RecordedTurn[], callbacks: Callbacks): Promise<void> {
    const { userId } = this.userStore.existingCurrentUser;
    // The store takes plain names only. The next recording of the clip replaces this one.
    const name = `audio-${userId}-${clip.cutClipId || clip.videoId}`;
    // For user 7 and clip 40, a path that ends in /2 becomes audio-7-40-2.mp3. The last part of
    // the path keeps the turns of one book apart.
    const audioArr = turns.map(({ path }) => ({
      sourceURL: path,
      path,
      mime: "audio/wav",
      filename: `${name}-${path.split("/").at(-1)}.mp3`,
    }));
    let urlArr: readonly string[];
    try {
      ({ urlArr } = await this.eventBus.request(ActionType.AUDIO__UPLOAD, { audioArr }));
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    }
    // Addresses are matched to turns by position, so the upload has to answer in the order it was
    // given. A turn without an address gets an empty path.
    this.saveBook(
      clip,
      turns.map((turn, index) => ({ ...turn, path: urlArr[index] ?? "" })),
      callbacks,
    );
  }

  private saveBook(clip: Clip, pathAudioArr: readonly RecordedTurn[], callbacks: Callbacks): void {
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
    // Not awaited: save may be over before the callbacks hear from the store.
    this.progressDelegate.saveAudioBookByUserId(videoId, cutClipId, true, item, callbacks);
  }
}
