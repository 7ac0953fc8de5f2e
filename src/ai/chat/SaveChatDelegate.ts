/*
 * Turns the open conversation into an audio book and saves it through saveAudioBook.
 * showCreateNameAudio silences the speaker and asks for a name, which then goes to pressSaveAudio.
 * That one shows the saving dialog and ends it on both ways out, with a failure dialog or with a
 * snack bar that leads to the library.
 */
import { observable } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { askAudioBookName } from "@/exercises/recordings/askAudioBookName";
import { saveAudioBook } from "@/exercises/recordings/saveAudioBook";
import { files } from "@/platform/files";
import type { PartSpeaker } from "@/state/speech/PartSpeaker";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import type { ChatMessage } from "./chatHistories";
import type { ObservableChatAIState } from "./ObservableChatAIState";

/** Keeps a conversation in the library, with what the learner has said in it. */
export class SaveChatDelegate {
  constructor(
    private readonly screen: OpenScreen<object, ObservableChatAIState>,
    private readonly speaker: Pick<PartSpeaker, "stop">,
  ) {}

  readonly showCreateNameAudio = (): void => {
    const { dialogDelegate, observableScreen } = this.screen;
    const { title } = observableScreen;
    this.speaker.stop();
    askAudioBookName({
      dialogDelegate,
      name: observable.box(title),
      usualName: title,
      onNamed: this.pressSaveAudio,
    });
  };

  /** Saving it once more replaces what the library has of this conversation. */
  readonly pressSaveAudio = async (title: string): Promise<void> => {
    const { dialogDelegate, eventBus, observableScreen, rootStore } = this.screen;
    const { conversationId, messages } = observableScreen;
    // Built from the conversation alone, not from the name given: conversation "7" is "chat_7"
    // under whatever title.
    const id = `chat_${conversationId}`;
    dialogDelegate.showSavingDialog();
    try {
      // The lines are ready before saveAudioBook is called, and Promise.all keeps them in the
      // order of the messages. Being inside the try, a failing file check also ends in the failure
      // dialog.
      await saveAudioBook(
        eventBus,
        {
          pathAudioArr: await Promise.all(messages.map(toLine)),
          title,
          videoId: id,
          cutClipId: id,
          image: "",
          courseName: "",
          courseId: "",
          unitName: "",
          unitId: "",
          lessonName: "",
        },
        { userId: rootStore.userStore.existingCurrentUser.userId, folder: conversationId },
      );
    } catch (caught) {
      dialogDelegate.endWaiting(() => dialogDelegate.showSaveFailedDialog(toFailure(caught)));
      return;
    }
    dialogDelegate.endWaiting();
    RemoteLogger.logEvent("kest_aichat_save_audio");
    showSnackBar({ text: strings.Saved, actionText: strings.checkItOut, onAction: this.gotoAudio });
  };

  private readonly gotoAudio = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.MY_LIBRARY_LIST_SCREEN, {
      type: LibraryItemType.AUDIO_BOOK,
    });
}

/** A recording that is gone must not keep the rest from being saved. */
async function toLine({ audioPath, ...message }: ChatMessage) {
  // audioPath has been taken out of message above, so the book gets either path or nothing. A
  // message without a recording skips the file check.
  return audioPath && (await files.exists(audioPath)) ? { ...message, path: audioPath } : message;
}
