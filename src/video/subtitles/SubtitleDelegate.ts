import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { TranslateFullDelegate } from "@/dictionary/translation/TranslateFullDelegate";
import type { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { formatDialogLines } from "@/state/video/formatDialogLines";
import type { DialogLine, VideoRecord } from "@/state/video/VideoRecord";
import type { ObservableVideoDetailScreen } from "../detail/ObservableVideoDetailScreen";
import { pairLines } from "./pairLines";
import { SubtitleLoader } from "./SubtitleLoader";

/** The setting that leaves the translation out. */
export const NO_TRANSLATION = "off";

/** Keeps the lines of the player in the two languages that the learner wants. */
export class SubtitleDelegate {
  private readonly loader = new SubtitleLoader();
  private language = "en";
  private needsMachine = false;

  constructor(
    private readonly model: ObservableVideoDetailScreen,
    private readonly observer: Observer,
    private readonly nativeLanguageDelegate: Pick<NativeLanguageSettingDelegate, "getCurrentSettings">,
    private readonly translateDelegate: Pick<TranslateFullDelegate, "translate">,
    /** Lines for a video that comes without any. */
    private readonly findLines: (videoId: string) => Promise<readonly DialogLine[]> = async () => [],
  ) {}

  get translationLanguage(): string {
    const { language } = this.model.settings.transSub;
    if (language === NO_TRANSLATION) return "";
    return language || this.nativeLanguageDelegate.getCurrentSettings();
  }

  /** Translates each line as it comes up, where nobody has translated the video. */
  setUp(): void {
    this.observer.reaction(
      () => [this.model.shownIndex, this.model.lines] as const,
      ([index]) => this.translateLine(index),
    );
  }

  async load(video: VideoRecord): Promise<void> {
    const translation = this.translationLanguage;
    const { settings, player } = this.model;
    const wanted = { main: settings.mainSub.language, translation };
    const subtitles = await this.loader.load(video, wanted);
    const lines =
      subtitles.lines.length > 0
        ? subtitles.lines
        : pairLines(formatDialogLines(await this.findLines(video._id)), []);
    // The next video of a play list may have come meanwhile.
    if (this.model.clipDetail?._id !== video._id) return;
    this.language = subtitles.language;
    this.needsMachine = translation !== "" && translation !== subtitles.language && !subtitles.hasTranslation;
    runInAction(() => {
      this.model.machineTranslations.clear();
      this.model.tracks = subtitles.tracks;
      this.model.lines = lines;
      player.setLines(lines);
    });
  }

  private translateLine(index: number): void {
    const { lines, machineTranslations } = this.model;
    const line = lines[index];
    if (!line || !this.needsMachine || machineTranslations.has(index)) return;
    this.translateDelegate.translate(line.transcript, this.language, this.translationLanguage, {
      onTranslateSucceeded: ({ text }) => {
        if (text && this.model.lines === lines) runInAction(() => machineTranslations.set(index, text));
      },
    });
  }
}
