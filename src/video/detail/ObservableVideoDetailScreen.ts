import { computed, observable, observableRef } from "mobx";
import { ActivityState } from "@/core/enums/ActivityState";
import { ObservablePopupLookupScreen } from "@/dictionary/popup/ObservablePopupLookupScreen";
import { ObservableTranslateScreen } from "@/dictionary/translate/ObservableTranslateScreen";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoRecord } from "@/state/video/VideoRecord";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { SubtitleTrack } from "../catalogue/VideoApi";
import { findLinesTogether } from "../player/findLinesTogether";
import type { LinePlayer } from "../player/LinePlayer";
import type { PlayableSource } from "../player/PlayableSource";
import type { ObservableVideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import { type ChosenTracks, isSameLanguage } from "../subtitles/chooseTracks";
import type { DualLine } from "../subtitles/pairLines";

export class ObservableVideoDetailScreen extends ObservableScreen {
  @observableRef accessor video: ObservableVideoSet | null = null;
  /** The whole record, with the lines in the language that is spoken. */
  @observableRef accessor clipDetail: VideoRecord | null = null;
  @observableRef accessor source: PlayableSource | undefined;
  @observable accessor fetchState = ActivityState.ACTIVE;
  @observableRef accessor lines: readonly DualLine[] = [];
  @observableRef accessor tracks: readonly SubtitleTrack[] = [];
  @observableRef accessor chosen: ChosenTracks = {
    main: undefined,
    language: "",
    translation: undefined,
    translationLanguage: "",
  };
  /** Of the tracks; the lines that the record brings are shown whatever it is. */
  @observable accessor subtitleState = ActivityState.ACTIVE;
  /** Translations that a machine made, by line, where nobody else has translated it. */
  readonly machineTranslations = observable.map<number, string>();
  /** So many lines the machine could not translate. */
  @observable accessor untranslated = 0;
  /** How lines are pronounced, by their text. */
  readonly phonetics = observable.map<string, string>();
  /** Where in which line the word stands that is being looked up. */
  @observableRef accessor lookedUp: { line: number; index: number } | undefined;
  /** Another screen lies over it. */
  @observable accessor isCovered = false;
  @observable accessor isFullScreen = false;
  @observable accessor isSettingsOpen = false;
  readonly popup = new ObservablePopupLookupScreen();
  readonly translate = new ObservableTranslateScreen();

  constructor(
    readonly player: LinePlayer,
    readonly settings: ObservableVideoDetailSettings,
  ) {
    super();
  }

  /** Before the first line is said, the learner may already read it. */
  get shownIndex(): number {
    return Math.max(this.player.lineIndex, 0);
  }

  @computed get hasTranslatedLines(): boolean {
    return this.lines.some(({ translation }) => translation);
  }

  /** The learner wants a second line, and neither people nor a machine have given one. */
  get lacksTranslation(): boolean {
    const { chosen, hasTranslatedLines, machineTranslations } = this;
    return chosen.translationLanguage !== "" && !hasTranslatedLines && machineTranslations.size === 0;
  }

  /** The table of pronunciations knows English only. */
  get canShowPhonetic(): boolean {
    return isSameLanguage(this.chosen.language, "en");
  }

  get showsPhonetic(): boolean {
    return this.canShowPhonetic && this.settings.phonetic.phonetic !== "";
  }

  /** Computed for each row, so that a new line draws two rows again and not all of them. */
  isLineShown(index: number): boolean {
    return computed(() => this.shownLines.includes(index)).get();
  }

  /** The line being said, with those that are said at the same time. */
  @computed get shownLines(): readonly number[] {
    return findLinesTogether(this.lines, this.shownIndex);
  }

  /** Who wants to listen first reads neither the line being said nor those to come. */
  isLineHidden(index: number): boolean {
    const { player } = this;
    if (this.isLineShown(index)) return player.isTextHeld;
    return player.showsTextAfter > 0 && index > this.shownIndex;
  }

  /** In the transcript, one that spans two lines stands once. A line that stands alone has all that it needs. */
  getTranslation(index: number, isAlone = true): string {
    const line = this.lines[index];
    // Of lines that are said at once, each has its own.
    const isWhole = (isAlone || this.isLineShown(index)) && findLinesTogether(this.lines, index).length === 1;
    return (
      (isWhole ? line?.heardTranslation : line?.translation) || this.machineTranslations.get(index) || ""
    );
  }

  /** In the transcript, only of the line being said. */
  getPhonetic(index: number, isAlone = true): string {
    if (!this.showsPhonetic || !(isAlone || this.isLineShown(index))) return "";
    return this.phonetics.get(this.lines[index]?.transcript ?? "") ?? "";
  }
}
