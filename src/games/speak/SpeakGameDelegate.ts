import { observable, observableRef, runInAction } from "mobx";
import type { EventBus } from "@/core/events/EventBus";
import { getLanguage } from "@/core/strings/currentLanguage";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { PronunciationMap } from "../framework/texts/getPronunFromMap";
import { getPronuns } from "./getPronuns";
import { PermissionGoSettingDelegate } from "./recorder/PermissionGoSettingDelegate";
import { getScoreBand } from "./speech/getScoreBand";
import { SpeechEngine } from "./speech/SpeechEngine";
import { type SpeechScore, scoreSpeech } from "./speech/scoreSpeech";

interface SpokenResult extends SpeechScore {
  /** A picture and a text that go with the score. */
  note: { icon: string; text: string } | undefined;
}

/** From this score on an answer was right. */
const PASSED = 30;

/** Asks for one text after the other to be said, and judges how well that went. */
export class SpeakGameDelegate {
  readonly engine: SpeechEngine;
  /** Of the last try; undefined until something was understood. */
  @observableRef accessor result: SpokenResult | undefined;
  @observable accessor showPronun = false;
  @observableRef accessor pronunsMap: PronunciationMap = {};

  private term = "";
  /** They pick the notes: whoever has heard one gets the next. */
  private numberTry = 0;
  private numberZero = 0;

  /** @param onSpeechStart the place to stop what is being read aloud */
  constructor(
    private readonly eventBus: EventBus,
    dialogDelegate: DialogDelegate,
    private readonly getLanguageCode: () => string,
    onSpeechStart: () => void,
  ) {
    this.engine = new SpeechEngine({
      getLanguageCode,
      recordsAnyway: true,
      onSpeechStart,
      onSpeechResults: (text) => this.judge(text),
      onRefused: new PermissionGoSettingDelegate(dialogDelegate).showSetting,
    });
  }

  /** The next text to say. */
  ask(term: string): void {
    this.tryQuestionAgain();
    this.term = term;
    this.numberTry = 0;
    void this.loadPronuns(term);
  }

  readonly tryQuestionAgain = (): void => {
    this.engine.clear();
    runInAction(() => {
      this.result = undefined;
    });
  };

  readonly togglePronun = (): void =>
    runInAction(() => {
      this.showPronun = !this.showPronun;
    });

  /** Hands the result over to the game, if there is one. */
  handleSelectAnswer(onCorrect: () => void, onIncorrect: () => void): void {
    if (!this.result) return;
    this.engine.stopPlayAgainSound();
    if (this.result.score >= PASSED) onCorrect();
    else onIncorrect();
  }

  private async judge(heard: string): Promise<void> {
    const { term } = this;
    await this.loadPronuns(heard);
    if (term !== this.term) return;
    const scored = scoreSpeech(term, heard, this.pronunsMap);
    const band = getScoreBand(scored.score);
    const tries = scored.score > 0 ? this.numberTry++ : this.numberZero++;
    const notes = band?.note ?? [];
    const index = band?.isIncrementNote ? tries : Math.floor(Math.random() * notes.length);
    const note = notes[index] ?? notes.at(-1);
    runInAction(() => {
      this.result = { ...scored, note: note && { icon: note.icon, text: note[getLanguage()] } };
    });
  }

  private async loadPronuns(text: string): Promise<void> {
    // The table is an English one: it would take words of other languages for English ones.
    if (!/^en\b/i.test(this.getLanguageCode())) return;
    const data = await getPronuns(this.eventBus, text);
    runInAction(() => {
      this.pronunsMap = { ...this.pronunsMap, ...data };
    });
  }
}
