import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { ObservablePopupLookupScreen } from "@/dictionary/popup/ObservablePopupLookupScreen";
import { ObservableTranslateScreen } from "@/dictionary/translate/ObservableTranslateScreen";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { SubtitleTrack } from "../catalogue/VideoApi";
import type { LinePlayer } from "../player/LinePlayer";
import type { PlayableSource } from "../player/PlayableSource";
import type { ObservableVideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import type { DualLine } from "../subtitles/DualLine";

export class ObservableVideoDetailScreen extends ObservableScreen {
  @observableRef accessor video: ObservableVideoSet | null = null;
  /** The whole record, with the lines in the language that is spoken. */
  @observableRef accessor clipDetail: VideoRecord | null = null;
  @observableRef accessor source: PlayableSource | undefined;
  @observable accessor fetchState = ActivityState.ACTIVE;
  @observableRef accessor lines: readonly DualLine[] = [];
  @observableRef accessor tracks: readonly SubtitleTrack[] = [];
  /** Translations that a machine made, by line, where the video has no track in the learner's language. */
  readonly machineTranslations = observable.map<number, string>();
  /** Where in which line the word stands that is being looked up. */
  @observableRef accessor lookedUp: { line: number; index: number } | undefined;
  @observable accessor isFullScreen = false;
  @observable accessor isSettingsOpen = false;
  readonly popup = new ObservablePopupLookupScreen();
  readonly translate: ObservableTranslateScreen;

  constructor(
    componentId: string,
    readonly player: LinePlayer,
    readonly settings: ObservableVideoDetailSettings,
  ) {
    super(componentId, ScreenName.VIDEO_DETAIL_SCREEN);
    this.translate = new ObservableTranslateScreen(componentId);
  }

  /** Before the first line is said, the learner may already read it. */
  get shownIndex(): number {
    return Math.max(this.player.lineIndex, 0);
  }

  /** Who wants to listen first sees the text only some seconds after the line has begun. */
  @computed get isTextDelayed(): boolean {
    const { delayShowSub } = this.settings.other;
    const { line, currentTime, isPlaying } = this.player;
    return (
      isPlaying && delayShowSub > 0 && line !== undefined && currentTime < line.cueStart / 1000 + delayShowSub
    );
  }

  getTranslation(index: number): string {
    return this.lines[index]?.translation || this.machineTranslations.get(index) || "";
  }
}
