import { type IObservableValue, observable } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { askAudioBookName } from "@/exercises/recordings/askAudioBookName";
import { saveAudioBook } from "@/exercises/recordings/saveAudioBook";
import type { SpeechEngine } from "@/exercises/speaking/speech/SpeechEngine";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { playerStrings } from "../playerStrings";
import type { QuestionPlayer } from "../QuestionPlayer";
import type { Talk } from "./createTalk";

/** Keeps what the learner has said in a talk, under a name of their choice. */
export class SaveTalkDelegate {
  private readonly name: IObservableValue<string>;

  /** @param onEndGame a talk that could not be saved stays open, with its recordings */
  constructor(
    private readonly talk: Talk,
    private readonly engines: readonly SpeechEngine[],
    private readonly player: QuestionPlayer,
    private readonly onEndGame: () => void,
  ) {
    this.name = observable.box(player.params.lessonName ?? "");
  }

  get canSave(): boolean {
    // A demo has no learner yet whose library could keep it.
    return !this.player.params.isDemo && this.engines.some(({ hasRecording }) => hasRecording);
  }

  /** Who has taken the trouble to say something again may want to keep it. */
  showPopupSaveModify(): void {
    this.player.dialogDelegate.confirm({
      icon: Images.WONDER,
      title: playerStrings.saveTheNewRecord,
      message: playerStrings.save_audio_modify,
      answer: strings.save_audio_book,
      onConfirm: this.showCreateNameAudio,
      refusal: strings.Cancel2,
      onRefuse: this.onEndGame,
    });
  }

  readonly showCreateNameAudio = (): void => {
    const { dialogDelegate, params } = this.player;
    askAudioBookName({
      dialogDelegate,
      name: this.name,
      usualName: params.lessonName ?? "",
      onNamed: this.pressSaveAudio,
    });
  };

  readonly pressSaveAudio = async (title: string): Promise<void> => {
    const { talk, engines } = this;
    const { dialogDelegate, eventBus, params, userId } = this.player;
    const { courseName, courseId, unitName, unitId, lessonName, idLesson } = params;
    const pathAudioArr = engines.flatMap(({ hasRecording, path, text }, index) => {
      const { textBot: textQuestion = "", audioBot: textQuestiontAudio = "" } = talk.turns[index] ?? {};
      const said = { path, cueStart: 0, text, textQuestion, textQuestiontAudio, cueEnd: 0 };
      return hasRecording
        ? [{ ...said, isExtendTime: false, extendTime: 0, currentTime: 0, audioPath: path }]
        : [];
    });
    let hasLeft = false;
    dialogDelegate.showSavingDialog(() => {
      hasLeft = true;
    });
    try {
      await saveAudioBook(
        eventBus,
        {
          pathAudioArr,
          title,
          videoId: `lession_${idLesson}`,
          cutClipId: talk.questionId,
          image: talk.image,
          courseName,
          courseId,
          unitName,
          unitId,
          lessonName,
        },
        { userId },
      );
    } catch (caught) {
      dialogDelegate.endWaiting(() => dialogDelegate.showSaveFailedDialog(toFailure(caught)));
      return;
    }
    dialogDelegate.endWaiting();
    // Who did not wait may be at another question by now.
    if (hasLeft) showSnackBar({ text: strings.Saved });
    else this.onEndGame();
  };
}
