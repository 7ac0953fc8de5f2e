import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import type { EventBus } from "@/core/events/EventBus";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { videoStrings } from "../videoStrings";
import { madeSubtitles } from "./madeSubtitles";

/** Has the AI write the lines of a video that has none. */
export class AiSubtitleDelegate {
  /** How far it has come, by video. */
  readonly percents = observable.map<string, number>();
  /** Videos whose turn has not come yet at the server. */
  readonly queued = observable.set<string>();

  constructor(
    private readonly eventBus: EventBus,
    private readonly userId: string,
    private readonly dialogDelegate: Pick<DialogDelegate, "showFailedDialog">,
  ) {}

  /** @param done from now on `madeSubtitles` has them */
  make(videoId: string, done: () => void): void {
    if (this.percents.has(videoId)) return;
    const onProgress = ({ percent }: { percent: number }) =>
      runInAction(() => this.percents.set(videoId, percent));
    const end = () => runInAction(() => this.percents.delete(videoId));
    if (!this.queued.has(videoId)) RemoteLogger.logEvent("kest_AI_create_sub", { moment: "video game" });
    onProgress({ percent: 0 });
    runInAction(() => this.queued.delete(videoId));
    this.eventBus.request(ActionType.AI__GEN_SUB, { videoId, onProgress }).then(
      ({ data }) => {
        end();
        if (data.errorMessage === "in_queue") {
          runInAction(() => this.queued.add(videoId));
          return;
        }
        if (data.errorMessage || !data.dataGenSub[videoId]) {
          showSnackBar({ text: videoStrings.noAiSubtitles });
          return;
        }
        madeSubtitles.keep(this.userId, data.dataGenSub);
        done();
      },
      (caught) => {
        end();
        this.dialogDelegate.showFailedDialog(toFailure(caught));
      },
    );
  }
}
