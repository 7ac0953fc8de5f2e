/*
 * Leads the learner through the turns of a clip: it plays each part, listens, and keeps what was
 * said. A finished recording waits in `take` until `countAnswer` puts it into `model.pathAudioArr`
 * under the turn's index. When the turns are through, `preview` sets `finishRolePlay` and
 * `isModifyMode`, and the clip plays with the recordings. `model.saving` tells whether these are
 * stored, and so whether leaving has to ask. A game opened with `isModify` loads its saved turns
 * first and starts in the preview.
 */
import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { saveAudioBook } from "@/exercises/recordings/saveAudioBook";
import { SpeakingQuestion } from "@/exercises/speaking/SpeakingQuestion";
import { files } from "@/platform/files";
import type { DialogLine } from "@/state/video/VideoRecord";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { clipStrings } from "../clipStrings";
import type { ClipGameParams } from "../frame/ClipGameParams";
import { cleanLines } from "../frame/cleanLines";
import type { ClipGameTools } from "../frame/createClipTools";
import { SpokenGameDelegate } from "../frame/SpokenGameDelegate";
import { buildQuestion } from "../questions/buildQuestion";
import { getDataForRolePlay } from "../questions/getDataForRolePlay";
import { fetchSavedTurns } from "./fetchSavedTurns";
import { maskWords } from "./maskWords";
import type {
  ObservableRolePlayVideoGameScreen,
  RecordedTurn,
  RolePlayTurn,
} from "./ObservableRolePlayVideoGameScreen";
import { RolePlayPreview } from "./RolePlayPreview";

/**
 * Holds the takes of the running game; `stop` deletes it as a whole.
 */
const FOLDER = "cache/rolePlay";

/** The learner speaks the turns of a clip, and then sees it with their own voice. */
export class RolePlayVideoGameScreenDelegate extends SpokenGameDelegate<
  RolePlayTurn,
  ObservableRolePlayVideoGameScreen
> {
  private readonly voice: RolePlayPreview;
  /**
   * Filled by `fetchMaterial`, which has to be through before `prepareQuestions` reads it. Stays
   * empty unless the game was opened to change a saved role play.
   */
  private savedTurns: readonly RecordedTurn[] = [];
  /** What was just said. It replaces the turn's recording only when the learner goes on with it. */
  private take: RecordedTurn | undefined;
  /**
   * Numbers the files, so that a turn asked again does not write over the recording that
   * `pathAudioArr` still points to.
   */
  private takes = 0;
  /**
   * Set once a save has succeeded; `onEndGame` uses it to tell a changed role play from one that
   * was merely looked at.
   */
  private hasSaved = false;

  constructor(screen: OpenScreen<ClipGameParams, ObservableRolePlayVideoGameScreen>, tools: ClipGameTools) {
    super(screen, tools);
    this.voice = new RolePlayPreview(this.model, screen.observer);
  }

  protected override async fetchMaterial(): Promise<void> {
    const { eventBus, passedProps } = this.screen;
    if (passedProps.isModify) this.savedTurns = await fetchSavedTurns(eventBus, passedProps);
  }

  protected override prepareQuestions(): void {
    const { model } = this;
    // Comes first, because the covering of words and the search below work on `model.questions`.
    super.prepareQuestions({});
    this.hideWord();
    for (const turn of this.savedTurns) {
      // Finds the first turn that ends after the saved one starts. With turns ending at 2000 and
      // 4000, a recording that starts at 2000 belongs to index 1, as 2000 < 2000 fails. One that
      // starts after the last end is left out.
      const index = model.questions.findIndex(({ cueEnd }) => turn.cueStart < cueEnd);
      if (index < 0) continue;
      model.pathAudioArr.set(index, turn);
      model.strArr.add(index);
    }
    // Without any turn done there is nothing to preview, and the game begins like a new one.
    if (model.done === 0) return;
    // These recordings come from the library, so leaving them unchanged must not offer to save
    // them.
    model.saving = "done";
    this.preview();
  }

  protected createQuestions(lines: readonly DialogLine[]): RolePlayTurn[] {
    const spoken = cleanLines(lines);
    // A clip whose lines are all cleaned away gives no questions.
    return spoken.length > 0 ? buildQuestion(getDataForRolePlay(spoken)) : [];
  }

  protected getSeq({ seq }: RolePlayTurn): number {
    return seq;
  }

  protected override playQuestion(): void {
    const { question } = this.model;
    if (!question) return;
    // A new one for each asking, with its own file. The model gets it before the clip's part
    // starts to play.
    const speakingQuestion = this.createSpeakingQuestion(question);
    speakingQuestion.ask(question.answer);
    runInAction(() => {
      this.model.speakingQuestion = speakingQuestion;
    });
    this.playPart(question.cueStart, question.cueEnd);
  }

  readonly sayAgain = (): void => {
    // Clearing the result brings back the view for speaking. The take is dropped, but a recording
    // already in `pathAudioArr` stays.
    runInAction(() => {
      this.model.result = undefined;
    });
    this.closeMicrophone();
  };

  protected override countAnswer(): void {
    super.countAnswer();
    // Nothing was recorded, so an earlier recording of the turn stays and `saving` keeps its
    // state.
    if (!this.take) return;
    this.model.pathAudioArr.set(this.model.gameIdx, this.take);
    // A new recording makes an earlier save out of date, so leaving asks again.
    this.model.saving = "no";
  }

  protected override passQuestion(): void {
    // Clears the take, so `countAnswer` has to have stored it before this runs.
    this.closeMicrophone();
    // Once the preview has been reached, a turn is recorded on its own, and the learner returns to
    // that turn instead of the next one.
    if (this.model.isModifyMode) this.preview(this.model.gameIdx);
    else super.passQuestion();
  }

  protected override end(): void {
    // With every turn skipped there is no voice to play, and the game finishes without a preview.
    if (this.model.pathAudioArr.size > 0) this.preview();
    else this.finish();
  }

  private preview(index = 0): void {
    // Has to precede `goToAudio`, which reads `finishRolePlay` to choose between playing and
    // asking. `isModifyMode` stays set when a turn is recorded again.
    runInAction(() => {
      this.model.finishRolePlay = true;
      this.model.isModifyMode = true;
      this.model.result = undefined;
    });
    this.goToAudio(index);
  }

  /** In the preview the clip goes on from this turn; otherwise the turn is the one to record. */
  readonly goToAudio = (index: number): void => {
    const { questions, finishRolePlay } = this.model;
    const turn = questions[index];
    // An index outside the questions changes nothing, which also covers a game without questions.
    if (!turn) return;
    this.closeMicrophone();
    runInAction(() => {
      this.model.gameIdx = index;
    });
    // The range spans all turns and only the starting point varies. With turns at 0–2000 and
    // 2000–4000, index 1 plays the range 0–4000 from 2000.
    if (finishRolePlay)
      this.playPart(questions[0]?.cueStart ?? 0, questions.at(-1)?.cueEnd ?? 0, turn.cueStart);
    else this.ask();
  };

  /** The turn that was heard last. */
  readonly recordAgain = (): void => {
    // `gameIdx` still names the turn, and `isModifyMode` stays on, so `passQuestion` comes back to
    // the preview afterwards.
    runInAction(() => {
      this.model.finishRolePlay = false;
    });
    this.ask();
  };

  /** `onSaved` follows once the library has the recordings, for a learner who has waited for that. */
  readonly pressSaveAudio = async (onSaved?: () => void): Promise<void> => {
    const { eventBus, dialogDelegate, passedProps, rootStore } = this.screen;
    const { videoId, cutClipId = "", videoDetail } = passedProps;
    const { title, startSec, stopSec, duration, backdrop, image } = videoDetail;
    // A second press during a save is ignored, along with its `onSaved`.
    if (this.model.saving === "busy") return;
    this.video.player.pause();
    this.setSaving("busy");
    // Set when the learner closes the dialog before the save ends. The outcome is then told in a
    // snack bar, and `onSaved` is not called, as they may be elsewhere by now.
    let hasLeft = false;
    dialogDelegate.showSavingDialog(() => {
      hasLeft = true;
    });
    let isSaved = true;
    // A failure is reported and turned into `isSaved`, so callers need not catch it.
    try {
      await saveAudioBook(
        eventBus,
        {
          pathAudioArr: this.model.recordedTurns.map(([, turn]) => turn),
          title: title ?? "",
          videoId,
          cutClipId,
          startSec: startSec ?? 0,
          stopSec: stopSec ?? 0,
          duration: duration ?? 0,
          image: backdrop || image || "",
        },
        rootStore.userStore.existingCurrentUser,
      );
      this.hasSaved = true;
    } catch (caught) {
      reportFailure(caught, "saving a role play");
      isSaved = false;
    }
    // `saving` stays "busy" until this callback runs. After a failure it becomes "failed", which
    // lets the learner try again and makes `leavePreview` ask once more.
    dialogDelegate.endWaiting(() => {
      this.setSaving(isSaved ? "done" : "failed");
      if (hasLeft) showSnackBar({ text: isSaved ? strings.Saved : strings.SAVE_FAILED });
      else if (isSaved) onSaved?.();
    });
  };

  protected override closePlay(): void {
    // Listening ends in either case. Before the first preview the base class handles closing;
    // after it, recordings may need saving.
    this.model.speakingQuestion?.stopListening();
    if (!this.model.isModifyMode) super.closePlay();
    else this.leavePreview();
  }

  /** Recordings are never dropped without a question. */
  readonly leavePreview = (): void => {
    const { model } = this;
    // A turn in progress is settled first. `nextQuestion` takes over a shown answer with its
    // recording, which sets `saving` to "no", so the check below sees it; a turn without a result
    // is skipped.
    if (model.result) this.nextQuestion();
    else if (!model.finishRolePlay) this.skip();
    // Settling the turn can lead back to the preview, which starts the clip again.
    this.video.player.pause();
    // Stored recordings, or ones being stored, need no question. Both "no" and "failed" lead to a
    // dialog.
    if (model.saving === "done" || model.saving === "busy") this.onEndGame();
    else if (this.screen.passedProps.isModify) this.showPopupSaveModify();
    else this.showPopup();
  };

  private showPopup(): void {
    this.offerSaving(strings.saveTheRecording, strings.next_without_save_audio_book, strings.dontSave);
  }

  private showPopupSaveModify(): void {
    this.offerSaving(strings.saveTheNewRecord, clipStrings.save_audio_modify, strings.Cancel2);
  }

  /**
   * Refusing ends the game without the recordings. Confirming ends it only after a successful
   * save, so a failed one leaves them in place.
   */
  private offerSaving(title: string, message: string, refusal: string): void {
    this.screen.dialogDelegate.confirm({
      icon: Images.WONDER,
      title,
      message,
      refusal,
      refusalID: "DONT_SAVE_BTN",
      onRefuse: () => this.onEndGame(),
      answer: strings.save_audio_book,
      answerID: "SAVE_AND_END_BTN",
      onConfirm: () => this.pressSaveAudio(() => this.onEndGame()),
    });
  }

  /** A saved role play that stays as it was has not been played. */
  private onEndGame(): void {
    // `leave` is for a saved role play without a new save in this game. In all other cases it
    // counts as finished, even if saving was refused.
    if (this.screen.passedProps.isModify && !this.hasSaved) this.leave();
    else this.finish();
  }

  /** The learner has been graded for a saved role play before. */
  protected override review(): void {
    if (!this.screen.passedProps.isModify) super.review();
  }

  readonly openSettings = (): void => {
    this.video.player.pause();
    // With a result on show the microphone is left alone, as closing it would throw away the take
    // that the learner may still go on with.
    if (!this.model.result) this.closeMicrophone();
    this.screen.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_ROLE_SETTING_SCREEN, {
      onChange: this.hideWord,
    });
  };

  /** Covers the words that the learner wants to know by heart. */
  private readonly hideWord = (): void => {
    const { questions } = this.model;
    // Replaces the texts of all turns at once, in the order of the questions, because the view
    // looks them up by the turn's number.
    const show = (transcriptArrDisplay: readonly (readonly string[])[]) =>
      runInAction(() => {
        this.model.transcriptArrDisplay = transcriptArrDisplay;
      });
    // Read on each call, so a call from the settings' `onChange` works with the changed values.
    const { settings } = this.screen.rootStore.userStore;
    Promise.all(questions.map(({ transcriptArr }) => maskWords(transcriptArr, settings))).then(
      show,
      (failure) => {
        // If covering fails, the plain texts are shown, so the game can go on.
        reportFailure(failure, "covering words");
        show(questions.map(({ transcriptArr }) => transcriptArr));
      },
    );
  };

  /**
   * Recording and playback end before the folder with their files is deleted. The deletion is not
   * awaited, and a failure is merely reported.
   */
  override stop(): void {
    this.closeMicrophone();
    this.voice.stop();
    files.delete(FOLDER).catch((failure) => reportFailure(failure, "deleting a role play"));
    super.stop();
  }

  private createSpeakingQuestion(turn: RolePlayTurn): SpeakingQuestion {
    this.takes += 1;
    const { cueStart, cueEnd } = turn;
    // The type is written out because the callback below refers to `question` inside its own
    // initializer.
    const question: SpeakingQuestion = new SpeakingQuestion(this.screen, {
      getLanguageCode: () => "en",
      getDuration: () => this.getDuration(turn),
      isContinuous: true,
      needsRecording: true,
      recordTo: `${FOLDER}/${this.takes}`,
      // Keeps the clip from talking over the learner.
      onSpeechStart: () => this.video.player.pause(),
      onEndSpeakTranscript: () => {
        const { path, hasRecording, currentTime } = question.engine;
        // Has to be set before `answer`, so that the take is there when the answer is counted.
        // Without a recording the turn still counts as answered but adds no voice.
        this.take = hasRecording ? { path, audioPath: path, cueStart, cueEnd, currentTime } : undefined;
        this.answer(true);
      },
    });
    return question;
  }

  /**
   * Lengthens the time to speak by the learner's percentage, with 25 if none is set. At 50, a
   * duration of 4000 becomes 6000.
   */
  protected override getDuration(turn: RolePlayTurn): number {
    const { isExtendTime, extendTime } = this.screen.rootStore.userStore.settings;
    const extension = isExtendTime ? (extendTime || 25) / 100 : 0;
    return super.getDuration(turn) * (1 + extension);
  }

  private closeMicrophone(): void {
    // Whoever wants to keep the take has to store it before calling this. The question is optional
    // because none exists before the first turn is asked.
    this.take = undefined;
    this.model.speakingQuestion?.tryQuestionAgain();
  }

  private setSaving(saving: ObservableRolePlayVideoGameScreen["saving"]): void {
    // `pressSaveAudio` gets here after an await as well, where a change needs an action of its
    // own.
    runInAction(() => {
      this.model.saving = saving;
    });
  }
}
