import { type IObservableValue, observable } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import type { Theme } from "@/core/enums/Theme";
import type { SpeechEngine } from "@/games/speak/speech/SpeechEngine";
import { askAudioBookName } from "@/video/progress/askAudioBookName";
import { saveAudioBook } from "@/video/progress/saveAudioBook";
import type { QuestionPlayer } from "../QuestionPlayer";
import type { Talk } from "./createTalk";

/** Keeps what the learner has said in a talk, under a name of their choice. */
export class SaveTalkDelegate {
  private readonly name: IObservableValue<string>;

  /** @param onSaved a talk that could not be saved stays open, with its recordings */
  constructor(
    private readonly talk: Talk,
    private readonly engines: readonly SpeechEngine[],
    private readonly player: QuestionPlayer,
    private readonly onSaved: () => void,
  ) {
    this.name = observable.box(player.params.lessonName ?? "");
  }

  get canSave(): boolean {
    // A demo has no learner yet whose library could keep it.
    return !this.player.params.isDemo && this.engines.some(({ hasRecording }) => hasRecording);
  }

  readonly showCreateNameAudio = (theme: Theme): void => {
    const { dialogDelegate, params } = this.player;
    askAudioBookName({
      dialogDelegate,
      theme,
      name: this.name,
      usualName: params.lessonName ?? "",
      onNamed: this.pressSaveAudio,
    });
  };

  readonly pressSaveAudio = async (title: string): Promise<void> => {
    const { talk, engines } = this;
    const { dialogDelegate, eventBus, params } = this.player;
    const { courseName, courseId, unitName, unitId, lessonName, idLession } = params;
    const pathAudioArr = engines.flatMap(({ hasRecording, path, text }, index) => {
      const { textBot: textQuestion = "", audioBot: textQuestiontAudio = "" } = talk.turns[index] ?? {};
      return hasRecording ? [{ path, text, textQuestion, textQuestiontAudio, cueStart: 0, cueEnd: 0 }] : [];
    });
    dialogDelegate.showSavingDialog();
    try {
      await saveAudioBook(eventBus, {
        pathAudioArr,
        title,
        videoId: `lession_${idLession}`,
        cutClipId: talk.questionId,
        image: talk.image,
        courseName,
        courseId,
        unitName,
        unitId,
        lessonName,
      });
    } catch (caught) {
      dialogDelegate.dismiss();
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    dialogDelegate.dismiss();
    this.onSaved();
  };
}
