import { observable, observableRef, runInAction } from "mobx";
import type { Assessment } from "@/platform/speech-service";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import type { PronunciationMap } from "./getPronunFromMap";
import { getPronuns } from "./getPronuns";
import { PermissionGoSettingDelegate } from "./recorder/PermissionGoSettingDelegate";
import { STATUS } from "./speakingConstants";
import { SpeechEngine, type SpeechEngineOptions } from "./speech/SpeechEngine";
import { type SpeechScore, scoreAssessment, scoreSpeech } from "./speech/scoreSpeech";
import { matchText } from "./speech/transcript";

export interface SpokenResult extends SpeechScore {
  /** A picture and a text that go with the score. */
  note?: { icon: string; text: string };
}

interface Options
  extends Pick<
    SpeechEngineOptions,
    "getLanguageCode" | "getDuration" | "isContinuous" | "needsRecording" | "recordTo" | "onSpeechStart"
  > {
  /** A try is over: it has its `result`, or only a recording where the device can't understand speech. */
  onEndSpeakTranscript?(): void;
}

/** Asks for one text after the other to be said, and judges how well that went. */
export class SpeakingQuestion {
  readonly engine: SpeechEngine;
  /** Of the last try; undefined until something was understood. */
  @observableRef accessor result: SpokenResult | undefined;
  @observable accessor showPronun = false;
  @observableRef accessor pronunsMap: PronunciationMap = {};

  private transcript = "";
  /** Counts the tries, so that the late score of an earlier one is dropped. */
  private attempt = 0;

  constructor(
    private readonly screen: Pick<ScreenTools, "dialogDelegate" | "eventBus">,
    protected readonly options: Options,
  ) {
    this.engine = new SpeechEngine({
      ...options,
      recordsAnyway: true,
      getExpectedText: () => this.transcript,
      onSpeechResults: (text, alternatives, _timeOut, assessment) =>
        this.onSpeechResults(this.chooseText(text, alternatives), assessment),
      onOnlyRecorded: options.onEndSpeakTranscript,
      onRefused: new PermissionGoSettingDelegate(screen.dialogDelegate).showSetting,
    });
  }

  /** The next text to say. */
  ask(transcript: string): void {
    this.tryQuestionAgain();
    this.transcript = transcript;
    void this.loadPronuns(transcript);
  }

  readonly tryQuestionAgain = (): void => {
    this.attempt++;
    this.engine.clear();
    runInAction(() => {
      this.result = undefined;
    });
  };

  /** An open microphone closes, and what it has heard does not count. A try that is over stays. */
  stopListening(): void {
    const { status } = this.engine;
    if (status === STATUS.listening || status === STATUS.recording) this.tryQuestionAgain();
  }

  readonly togglePronun = (): void =>
    runInAction(() => {
      this.showPronun = !this.showPronun;
    });

  /** Nothing more is heard, and the recording is deleted. */
  dispose(): void {
    this.attempt++;
    this.engine.dispose();
  }

  /** A recogniser's first guess at a whole line is often not its best. */
  protected chooseText(text: string, alternatives: readonly string[]): string {
    return matchText(alternatives, this.transcript) ?? text;
  }

  /** The ways to say the text: the best score counts. */
  protected listForms(text: string): readonly string[] {
    return [text];
  }

  protected showResult(result: SpokenResult, playSound = soundEffects.playTextResultSpeakGame): void {
    runInAction(() => {
      this.result = result;
    });
    playSound();
  }

  private async onSpeechResults(heard: string, assessment: Assessment | undefined): Promise<void> {
    const { transcript, attempt } = this;
    if (!assessment) await this.loadPronuns(heard);
    if (attempt !== this.attempt) return;
    const [best] = this.listForms(transcript)
      .map((form) =>
        assessment ? scoreAssessment(form, assessment) : scoreSpeech(form, heard, this.pronunsMap),
      )
      .sort((one, other) => other.score - one.score);
    if (best) this.showResult(best);
    this.options.onEndSpeakTranscript?.();
  }

  private async loadPronuns(text: string): Promise<void> {
    // The table is an English one: it would take words of other languages for English ones.
    if (!/^en\b/i.test(this.options.getLanguageCode())) return;
    const data = await getPronuns(this.screen.eventBus, text);
    runInAction(() => {
      this.pronunsMap = { ...this.pronunsMap, ...data };
    });
  }
}
