/*
 * Requests AI subtitles for a video and keeps the lines for the current user. While a request
 * runs, its video has an entry in `percents`, which shows progress and also blocks a second
 * request. An answer that the video is still waiting moves it to `queued`, from where `make` can
 * be called again.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { videoStrings } from "../videoStrings";
import { madeSubtitles } from "./madeSubtitles";

/** Has the AI write the lines of a video that has none. */
export class AiSubtitleDelegate {
  /** How far it has come, by video. */
  readonly percents = observable.map<string, number>();
  /** Videos whose turn has not come yet at the server. */
  readonly queued = observable.set<string>();

  constructor(private readonly screen: ScreenTools) {}

  /** True when `madeSubtitles` has them. */
  async make(videoId: string): Promise<boolean> {
    // The entry is set before the first `await`, so two quick calls cannot both get through. The
    // second one gets false though the first may still succeed.
    if (this.percents.has(videoId)) return false;
    const { dialogDelegate, eventBus, rootStore } = this.screen;
    const onProgress = ({ percent }: { percent: number }) =>
      runInAction(() => this.percents.set(videoId, percent));
    // Asking again for a queued video is not logged as a new creation, so this check must come
    // before the entry is deleted below.
    if (!this.queued.has(videoId)) RemoteLogger.logEvent("kest_AI_create_sub", { moment: "video game" });
    onProgress({ percent: 0 });
    runInAction(() => this.queued.delete(videoId));
    try {
      const { data } = await eventBus.request(ActionType.AI__GEN_SUB, { videoId, onProgress });
      if (data.errorMessage === "in_queue") {
        runInAction(() => this.queued.add(videoId));
        return false;
      }
      // An answer without an error may still lack this video, which counts as no subtitles.
      if (data.errorMessage || !data.dataGenSub[videoId]) {
        showSnackBar({ text: videoStrings.noAiSubtitles });
        return false;
      }
      madeSubtitles.keep(rootStore.userStore.currentUser?.userId ?? "", data.dataGenSub);
      return true;
    } catch (caught) {
      dialogDelegate.showFailedDialog(toFailure(caught));
      return false;
    } finally {
      // Runs on success, refusal and failure alike; an entry left behind would block this video
      // for good.
      runInAction(() => this.percents.delete(videoId));
    }
  }
}
