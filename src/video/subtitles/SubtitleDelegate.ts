import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ActivityState } from "@/core/enums/ActivityState";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { errorConverter } from "@/core/request/ErrorConverter";
import { cutWords } from "@/core/text/cutWords";
import { reportFailure } from "@/core/utils/reportFailure";
import type { Pronunciations } from "@/dictionary/offline/PronunModel";
import { parsePronunSimple } from "@/dictionary/phonetics/parsePronunSimple";
import { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { SubtitleTrack } from "../catalogue/VideoApi";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import {
  type ChosenTracks,
  chooseTracks,
  getBaseLanguage,
  getWantedTracks,
  isSameLanguage,
  type WantedTracks,
} from "./chooseTracks";
import { madeSubtitles } from "./madeSubtitles";
import { pairLines } from "./pairLines";
import { SubtitleLoader } from "./SubtitleLoader";

/** Word by word; a name or number that the table lacks stands as it is written. Empty when it knows no word. */
function pronounceLine(text: string, data: Pronunciations): string {
  const words = cutWords(text).map(({ word }) => ({ word, sound: parsePronunSimple(data, word) }));
  return words.some(({ sound }) => sound) ? words.map(({ word, sound }) => sound || word).join(" ") : "";
}

const NO_CHOICE = { language: "", languageAuto: "" };
/** A machine's translations are asked for so many lines early: some lines are shorter than its answer takes. */
const LINES_AHEAD = 5;
const LETTER = /\p{L}/u;

/** Keeps the lines of the player in the two languages that the learner wants. */
export class SubtitleDelegate {
  private readonly loader: SubtitleLoader;
  private readonly translateDelegate: TranslateFullDelegate;
  /** Only the newest load may show its lines. */
  private loads = 0;
  private readonly sentToMachine = new WeakSet<DialogLine>();

  constructor(
    private readonly screen: Pick<ScreenTools, "eventBus" | "observer" | "rootStore">,
    private readonly model: ObservableVideoDetailScreen,
    /** For games, which are played on the lines that the record brings, whatever the learner reads elsewhere. */
    private readonly keepsOwnLines = false,
  ) {
    this.loader = new SubtitleLoader(screen.rootStore.downloadStore);
    this.translateDelegate = new TranslateFullDelegate(screen);
  }

  get wanted(): WantedTracks {
    const { mainSub, transSub } = this.model.settings;
    return getWantedTracks(this.screen.rootStore, {
      mainSub: this.keepsOwnLines ? NO_CHOICE : mainSub,
      transSub,
    });
  }

  setUp(): void {
    const { model } = this;
    const { observer, rootStore } = this.screen;
    observer.reaction(
      () => [model.shownIndex, model.lines, model.subtitleState] as const,
      ([index]) => this.translateFrom(index),
    );
    observer.reaction(
      () => (model.showsPhonetic ? model.shownLines.flatMap((index) => model.lines[index] ?? []) : []),
      (lines) => {
        for (const { transcript } of lines) void this.pronounce(transcript);
      },
    );
    observer.reaction(
      () => rootStore.networkStore.isConnected,
      (isConnected) => isConnected && model.subtitleState === ActivityState.ERROR && this.reload(),
    );
  }

  /** The lines of the record show at once. Ends when the tracks have come too, or have failed to; never rejects. */
  load(video: VideoRecord): Promise<void> {
    this.show([], chooseTracks([], this.wanted), formatDialogLines(video.dialogLines), []);
    return this.fetch(video);
  }

  /** After a failure, or in other languages. What is shown stays meanwhile. */
  readonly reload = (): void => {
    if (this.model.clipDetail) void this.fetch(this.model.clipDetail);
  };

  private async fetch(video: VideoRecord): Promise<void> {
    const load = ++this.loads;
    const { loader, wanted } = this;
    const own = formatDialogLines(video.dialogLines);
    let state = ActivityState.INACTIVE;
    const fail = (failure: unknown) => {
      state = ActivityState.ERROR;
      if (errorConverter.getErrorCode(failure) === ErrorCode.GENERAL__UNKNOWN_ERROR)
        reportFailure(failure, "subtitles");
      return [];
    };
    const getLines = async (track: SubtitleTrack | undefined) =>
      track ? (await loader.getLines(video._id, track).catch(fail)).filter(isWithin(video)) : [];

    this.setState(ActivityState.ACTIVE);
    const tracks = await loader.getTracks(video._id).catch(fail);
    let chosen = chooseTracks(tracks, wanted);
    let [lines, translated] = await Promise.all([
      this.keepsOwnLines && own.length > 0 ? own : getLines(chosen.main),
      getLines(chosen.translation),
    ]);
    if (lines.length === 0) {
      // The chosen track is not to be had: these lines are in the language that is spoken.
      const userId = this.screen.rootStore.userStore.currentUser?.userId ?? "";
      lines = own.length > 0 ? own : formatDialogLines(await madeSubtitles.find(userId, video._id));
      const spoken = chooseTracks(tracks, { ...wanted, mainSub: NO_CHOICE });
      if (spoken.translation !== chosen.translation) translated = [];
      chosen = spoken;
    }
    if (load !== this.loads) return;
    runInAction(() => {
      this.show(tracks, chosen, lines, translated);
      this.setState(state);
    });
  }

  private show(
    tracks: readonly SubtitleTrack[],
    chosen: ChosenTracks,
    lines: readonly DialogLine[],
    translated: readonly DialogLine[],
  ): void {
    const { model } = this;
    const { learningLanguage, nativeLanguage } = this.wanted;
    runInAction(() => {
      model.machineTranslations.clear();
      model.untranslated = 0;
      model.tracks = tracks;
      model.chosen = chosen;
      model.lines = pairLines(lines, translated);
      model.player.setLines(model.lines);
      // A tapped word is of the language that is shown. One of the learner's own is told in the one they learn.
      model.translate.from = getBaseLanguage(chosen.language);
      model.translate.to =
        isSameLanguage(chosen.language, nativeLanguage) && !isSameLanguage(chosen.language, learningLanguage)
          ? learningLanguage
          : "";
    });
  }

  private setState(state: ActivityState): void {
    runInAction(() => {
      this.model.subtitleState = state;
    });
  }

  /** Lines that nobody has translated are left to a machine: the one that comes up, and the next ones. */
  private translateFrom(first: number): void {
    const { lines, machineTranslations, chosen, subtitleState } = this.model;
    if (!chosen.translationLanguage || subtitleState === ActivityState.ACTIVE) return;
    const [from, to] = [getBaseLanguage(chosen.language), getBaseLanguage(chosen.translationLanguage)];
    for (const [place, line] of lines.slice(first, first + 1 + LINES_AHEAD).entries()) {
      // A line of notes or signs needs none.
      const isDone = line.heardTranslation || this.sentToMachine.has(line) || !LETTER.test(line.transcript);
      if (isDone) continue;
      this.sentToMachine.add(line);
      this.translateDelegate.translate(line.transcript, from, to).then(
        ({ text }) => {
          if (this.model.lines !== lines) return;
          runInAction(() => {
            if (text) machineTranslations.set(first + place, text);
            else this.model.untranslated += 1;
          });
        },
        // It is asked for again with the next line, or when it is said.
        () => this.sentToMachine.delete(line),
      );
    }
  }

  /** Where that fails, the line is read without. */
  private async pronounce(text: string): Promise<void> {
    const { phonetics } = this.model;
    if (phonetics.has(text)) return;
    const request = this.screen.eventBus.request(ActionType.API_YT__GET_PHONETIC, { text });
    const found = await request.catch(() => undefined);
    if (found) runInAction(() => phonetics.set(text, pronounceLine(text, found.data)));
  }
}

/** A scene or a cut clip has only the lines that are said in it. */
const isWithin =
  ({ startSec, stopSec }: VideoRecord) =>
  ({ cueStart, cueEnd }: DialogLine) => {
    const middle = (cueStart + cueEnd) / 2000;
    return middle >= (startSec ?? 0) && (!stopSec || middle <= stopSec);
  };
