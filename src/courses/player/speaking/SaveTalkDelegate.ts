import { type IObservableValue, observable, runInAction } from "mobx";
import type { ReactElement } from "react";
import { strings } from "@/core/strings/strings";
import type { SpeechEngine } from "@/games/speak/speech/SpeechEngine";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import { saveAudioBook } from "@/video/progress/saveAudioBook";
import type { QuestionPlayer } from "../QuestionPlayer";
import type { Talk } from "./createTalk";

/** Keeps what the learner has said in a talk, under a name of their choice. */
export class SaveTalkDelegate {
  /** The name as the learner types it. */
  readonly textInput: IObservableValue<string>;

  /** @param onSaved a talk that could not be saved stays open, with its recordings */
  constructor(
    private readonly talk: Talk,
    private readonly engines: readonly SpeechEngine[],
    private readonly player: QuestionPlayer,
    private readonly onSaved: () => void,
  ) {
    this.textInput = observable.box(player.params.lessonName ?? "");
  }

  get canSave(): boolean {
    // A demo has no learner yet whose library could keep it.
    return !this.player.params.isDemo && this.engines.some(({ hasRecording }) => hasRecording);
  }

  /** @param mainElem where the name is typed */
  readonly showCreateNameAudio = (mainElem: ReactElement): void => {
    const { dialogDelegate, params } = this.player;
    let name = "";
    dialogDelegate.showInput({
      title: strings.Save_audio,
      mainElem,
      closeOnTouchOutside: true,
      buttonList: [
        { text: strings.Cancel, type: "cancel", onPress: () => dialogDelegate.dismiss() },
        {
          testID: "SAVE_TALK_BTN",
          text: strings.save_audio_book,
          type: "save",
          onPress: () => {
            name = this.textInput.get().trim() || params.lessonName || "";
            dialogDelegate.dismiss();
          },
        },
      ],
      // The next dialog has to wait until this one is gone.
      onClose: () => {
        if (name) void this.pressSaveAudio(name);
      },
    });
  };

  readonly setName = (name: string): void => runInAction(() => this.textInput.set(name));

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
    } catch (failure) {
      dialogDelegate.dismiss();
      dialogDelegate.showSaveFailedDialog(failure as Failure);
      return;
    }
    dialogDelegate.dismiss();
    this.onSaved();
  };
}
