/*
 * Runs a role play from the first turn to the preview and the saving. Each question gets a
 * SpeechEngine of its own, then the clip plays that turn; speech pauses the clip and starts a time
 * limit, and what the engine hears or merely records ends up in takeTurn, which stores the
 * recording and answers the question. After the last turn the recordings decide whether there is a
 * preview or the game simply finishes. The limit timer and the open engine are shared by these
 * steps, so leaving a turn has to close both.
 */
import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DialogLine } from "@/state/video/VideoRecord";
import { buildQuestion } from "../../framework/clips/buildQuestion";
import { getDataForRolePlay } from "../../framework/clips/getDataForRolePlay";
import { gameScreenStyles } from "../../framework/play/gameScreenStyles";
import { PermissionGoSettingDelegate } from "../../speak/recorder/PermissionGoSettingDelegate";
import { SpeechEngine } from "../../speak/speech/SpeechEngine";
import { scoreSpeech } from "../../speak/speech/scoreSpeech";
import type { ClipGameParams } from "../frame/ClipGameParams";
import type { ClipGameTools } from "../frame/ClipGameTools";
import { ClipQuestionDelegate } from "../frame/ClipQuestionDelegate";
import { cleanLines } from "../frame/cleanLines";
import type { GamePlace } from "../frame/GameEntry";
import "../role-settings/RolePlaySettingParams";
import { AudioBookDelegate } from "./AudioBookDelegate";
import { maskWords } from "./maskWords";
import type { ObservableRolePlayScreen, RolePlayTurn } from "./ObservableRolePlayScreen";
import { RolePlayPreview } from "./RolePlayPreview";

/** Learners may take twice as long as the speaker, and a moment to begin. */
const PATIENCE = 2;
const MOMENT = 4;

/** The learner speaks the turns of a clip, and then sees it with their own voice. */
export class RolePlayDelegate extends ClipQuestionDelegate<RolePlayTurn, ObservableRolePlayScreen> {
  /**
   * Stops the engine when a turn takes too long. Only one runs at a time, so it is cleared before
   * it is set anew.
   */
  private limit: ReturnType<typeof setTimeout> | undefined;
  /**
   * Milliseconds on the device's clock, set when speech starts; takeTurn works out the length of
   * the recording from it.
   */
  private startedAt = 0;

  constructor(screen: ObservableRolePlayScreen, params: ClipGameParams, tools: ClipGameTools) {
    super(screen, params, tools);
    // Needs no field: it acts through the reaction that it registers with the observer.
    new RolePlayPreview(screen, tools.observer);
  }

  /** A role play is a whole: it never begins in the middle. */
  protected override prepareQuestions(): void {
    this.screen.point = 0;
    super.prepareQuestions({});
    // Comes last because it reads the questions, which have to be prepared by then.
    this.hideWord();
  }

  protected createQuestions(lines: readonly DialogLine[]): RolePlayTurn[] {
    const spoken = cleanLines(lines);
    // With no usable line left there are no turns, and the helpers are not called with an empty
    // list.
    return spoken.length > 0 ? buildQuestion(getDataForRolePlay(spoken)) : [];
  }

  protected getSeq({ seq }: RolePlayTurn): number {
    return seq;
  }

  protected override playQuestion(): void {
    const { question, gameIdx } = this.screen;
    if (!question) return;
    runInAction(() => {
      // The engine is in place before the clip starts, so the learner can speak while the turn
      // still plays.
      this.screen.engine = this.createEngine(question, gameIdx);
    });
    this.playPart(question.cueStart, question.cueEnd);
  }

  readonly sayAgain = (): void => {
    runInAction(() => {
      // The recording goes together with the result. If the learner then skips the turn, the
      // preview has no old take of it.
      this.screen.recordings.delete(this.screen.gameIdx);
      this.screen.result = undefined;
    });
    this.screen.engine?.clear();
  };

  /** Without points, and with the speaker's own voice. */
  readonly skip = (): void => {
    // The microphone is closed first, so that a late result does not answer the question that
    // follows.
    this.closeMicrophone();
    this.passQuestion();
  };

  protected override end(): void {
    // Whoever skipped every turn has nothing to hear, so the game ends without a preview.
    if (this.screen.recordings.size > 0) this.preview();
    else this.finish();
  }

  readonly preview = (): void => {
    const { questions } = this.screen;
    runInAction(() => {
      this.screen.finishRolePlay = true;
    });
    // Plays from the start of the first turn to the end of the last, including the pauses and
    // skipped turns between them.
    this.playPart(questions[0]?.cueStart ?? 0, questions.at(-1)?.cueEnd ?? 0);
  };

  readonly pressSaveAudio = (): void => {
    const { eventBus, userStore, progressDelegate } = this.tools;
    // A copy, so that the upload keeps its list whatever happens to the map meanwhile.
    const turns = [...this.screen.recordings.values()];
    this.video.player.pause();
    this.setSaving("busy");
    new AudioBookDelegate(eventBus, userStore, progressDelegate).save(this.params, turns, {
      onSaveSucceeded: () => this.setSaving("done"),
      onSaveFailed: ({ error }) => {
        reportFailure(error, "saving a role play");
        this.setSaving("failed");
      },
    });
  };

  readonly onEndGame = (): void => this.finish();

  readonly openSettings = (): void => {
    this.video.player.pause();
    // Drops what was being recorded, since the settings open over a turn that is not finished. The
    // change of settings calls hideWord, which covers the words anew.
    this.screen.engine?.clear();
    this.tools.navigatorDelegate.showLightBox(
      ScreenName.LIGHT_BOX_ROLE_SETTING_SCREEN,
      { onChange: this.hideWord },
      gameScreenStyles.lightBoxes,
    );
  };

  /** Covers the words that the learner wants to know by heart. */
  private readonly hideWord = (): void => {
    const { questions } = this.screen;
    const show = (shownTexts: readonly (readonly string[])[]) =>
      runInAction(() => {
        this.screen.shownTexts = shownTexts;
      });
    const settings = this.tools.userStore.existingCurrentUser;
    // One failure fails the whole batch, and then every turn is shown uncovered: the game stays
    // playable without the covering.
    Promise.all(questions.map(({ transcriptArr }) => maskWords(transcriptArr, settings))).then(
      show,
      (failure) => {
        reportFailure(failure, "covering words");
        show(questions.map(({ transcriptArr }) => transcriptArr));
      },
    );
  };

  protected override getPlace(): GamePlace {
    // Adds the turns that have a recording, by index, to the place that the base class describes.
    return { ...super.getPlace(), strArr: [...this.screen.recordings.keys()] };
  }

  override stop(): void {
    // Leaving the game must not leave the timer or the microphone running.
    this.closeMicrophone();
    super.stop();
  }

  private createEngine(turn: RolePlayTurn, index: number): SpeechEngine {
    const seconds = (turn.cueEnd - turn.cueStart) / 1000;
    // The type is written out because the callbacks name the engine inside its own initializer,
    // where TypeScript cannot infer it.
    const engine: SpeechEngine = new SpeechEngine({
      getLanguageCode: () => "en",
      isContinuous: true,
      recordsAnyway: true,
      recordTo: `cache/rolePlay/${index}`,
      onRefused: new PermissionGoSettingDelegate(this.tools.dialogDelegate).showSetting,
      onSpeechStart: () => {
        this.video.player.pause();
        this.startedAt = Date.now();
        clearTimeout(this.limit);
        // The limit counts from the first speech, not from the start of the question, so thinking
        // beforehand costs no time.
        this.limit = setTimeout(engine.stop, this.getTime(seconds) * 1000);
      },
      onSpeechResults: (text) => this.takeTurn(engine, turn, scoreSpeech(turn.answer, text).score),
    });
    // Where speech recognition is unavailable no text will come, so a finished recording alone
    // completes the turn, without a score.
    this.tools.observer.reaction(
      () => engine.problem === "unavailable" && engine.hasRecording,
      (isOnlyRecorded) => {
        if (isOnlyRecorded) this.takeTurn(engine, turn);
      },
    );
    return engine;
  }

  /**
   * Both ways to end a turn meet here, with recognised text or with a recording only. Without a
   * recording the score still counts, but nothing is stored for the preview.
   */
  private takeTurn({ path, hasRecording }: SpeechEngine, { cueStart, cueEnd }: RolePlayTurn, score?: number) {
    clearTimeout(this.limit);
    const currentTime = (Date.now() - this.startedAt) / 1000;
    runInAction(() => {
      this.screen.score = score;
      if (hasRecording)
        this.screen.recordings.set(this.screen.gameIdx, { path, cueStart, cueEnd, currentTime });
    });
    // Always answered as right: the score is shown but does not decide whether the learner may go
    // on.
    this.answer(true);
  }

  /** The seconds in which a turn is to be said. */
  private getTime(length: number): number {
    const { isExtendTime, extendTime } = this.tools.userStore.existingCurrentUser;
    // An extension of 0 or none at all counts as 25 percent. A turn of 3 seconds gets 3 * 2 + 4 =
    // 10 seconds, and 12.5 with that extension.
    const extension = isExtendTime ? (extendTime || 25) / 100 : 0;
    return (length * PATIENCE + MOMENT) * (1 + extension);
  }

  private closeMicrophone(): void {
    clearTimeout(this.limit);
    this.screen.engine?.clear();
  }

  private setSaving(saving: ObservableRolePlayScreen["saving"]): void {
    runInAction(() => {
      this.screen.saving = saving;
    });
  }
}
