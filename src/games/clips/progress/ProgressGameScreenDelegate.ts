import { runInAction } from "mobx";
import { baseConstants } from "@/core/config/baseConstants";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { DialogButtonRecord } from "@/ui-framework/dialogs/records/DialogButtonRecord";
import type { VideoGameProgressDelegate } from "@/video/progress/VideoGameProgressDelegate";
import { clipStrings } from "../clipStrings";
import type { ClipBookDelegate } from "../cut/ClipBookDelegate";
import type { CutClip } from "../cut/CutClip";
import "../cut/CutClipParams";
import { toClip } from "../cut/toClip";
import type { Clip } from "../frame/ClipGameParams";
import { getClipEntries } from "../frame/getClipEntries";
import "../start/GameStartParams";
import type { ObservableProgressGameScreen } from "./ObservableProgressGameScreen";
import type { ProgressGameParams } from "./ProgressGameParams";

export class ProgressGameScreenDelegate {
  constructor(
    private readonly model: ObservableProgressGameScreen,
    private readonly clip: ProgressGameParams,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly progressDelegate: VideoGameProgressDelegate,
    private readonly setStore: Pick<ObservableSetStore, "videoGameProgress">,
    private readonly clipBookDelegate: ClipBookDelegate,
  ) {}

  /** Each time that the screen comes to the front: the games of another clip may have been played meanwhile. */
  readonly load = (): void => {
    const { videoId, cutClipId } = this.clip;
    if (!getClipEntries(this.setStore, this.clip))
      this.progressDelegate.getVideoGameProgress(videoId, cutClipId);
    if (!cutClipId) this.loadClips();
  };

  readonly watch = (): void => {
    const { videoId, video, videoDetail, source } = this.clip;
    this.navigatorDelegate.push(ScreenName.VIDEO_DETAIL_SCREEN, { videoId, video, videoDetail, source });
  };

  /** A long video is easier to play in parts. */
  readonly selectGame = (type: ProgressGameType): void => {
    if (this.model.isCutted || !this.isLong) {
      this.openGame(type);
      return;
    }
    const [latest] = this.model.clips;
    const choose = (
      testID: string,
      text: string,
      choice: () => void,
      isMain = false,
    ): DialogButtonRecord => ({
      testID,
      text,
      type: isMain ? "save" : "cancel",
      onPress: () => {
        this.dialogDelegate.dismiss();
        choice();
      },
    });
    this.dialogDelegate.showChoiceDialog({
      icon: Images.BIG_SMILE,
      message: latest ? strings.remindSaveCutClip : clipStrings.longVideo,
      verticalBtn: true,
      buttonList: [
        ...(latest
          ? [choose("LATEST_CLIP_BTN", strings.continueWithCurrentClip, () => this.openClip(latest), true)]
          : []),
        choose("CUT_CLIP_BTN", strings.cutANewClip, this.cutClip, !latest),
        choose("FULL_VIDEO_BTN", strings.playWithFullVideo, () => {
          runInAction(() => {
            this.model.isCutted = true;
          });
          this.openGame(type);
        }),
      ],
    });
  };

  readonly cutClip = (): void =>
    this.navigatorDelegate.push(ScreenName.CUT_CLIP_SCREEN, {
      ...this.source,
      goToGame: this.openClip,
    });

  /** A clip has games of its own. */
  readonly openClip = (clip: CutClip): void =>
    this.navigatorDelegate.push(ScreenName.PROGRESS_GAME_SCREEN, {
      ...toClip(this.source, clip),
      isCutted: true,
    });

  private loadClips(): void {
    this.clipBookDelegate.getClips(this.clip.videoId, (clips) =>
      runInAction(() => {
        this.model.clips = clips;
      }),
    );
  }

  /** What other screens are opened with. */
  private get source(): Clip {
    const { videoId, video, videoDetail, source, cutClipId } = this.clip;
    return { videoId, video, videoDetail, source, cutClipId };
  }

  private get isLong(): boolean {
    const { startSec, stopSec, duration } = this.clip.videoDetail;
    const length = stopSec ? stopSec - (startSec ?? 0) : (duration ?? 0);
    return length > baseConstants.CUT_CLIP_MAX_SECOND;
  }

  private openGame(gameType: ProgressGameType): void {
    this.navigatorDelegate.push(ScreenName.GAME_START_SCREEN, { ...this.source, gameType });
  }
}
