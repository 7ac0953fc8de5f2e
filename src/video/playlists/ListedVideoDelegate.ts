/*
 * Opens a menu from which a video can be taken out of a list, with a way to undo it. The terms are
 * fetched first, then marked as deleted one by one, and the list is loaded again. The snack bar's
 * undo sends the earlier statuses through the same steps. A failure on either way ends in the same
 * dialog.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { getVideoName } from "../views/getVideoName";
import { playListStrings } from "./playListStrings";

interface ListedVideo {
  id: string;
  title: string;
}

/** What can be done with a video where one of the learner's lists shows it. */
export class ListedVideoDelegate {
  constructor(private readonly screen: ScreenTools) {}

  /** `reload` lists the videos again. */
  showOptions(video: ListedVideo, setId: string, reload: () => void): void {
    const { navigatorDelegate } = this.screen;
    navigatorDelegate.showActionMenu({
      testID: "LISTED_VIDEO_MENU",
      title: getVideoName(video.title),
      items: [
        {
          testID: "TAKE_OUT_BTN",
          text: playListStrings.takeOut,
          icon: "minus-circle",
          onPress: () => void this.takeOut(video, setId, reload).catch(this.onFailed),
        },
      ],
    });
  }

  private async takeOut({ id, title }: ListedVideo, setId: string, reload: () => void): Promise<void> {
    const { eventBus } = this.screen;
    // Fetched before anything is changed, because these terms still carry the status and time that
    // undo needs.
    const terms = await eventBus.request(ActionType.VIDEO__ALL_VOCABULARY_FETCH, { ids: [id], setId });
    const change = async (changes: readonly VocabularyChange[]) => {
      // Each edit waits for the one before. If one fails, the rest are not sent and `reload` is
      // not called.
      for (const vocabulary of changes)
        await eventBus.request(ActionType.VIDEO__EDIT, { vocabulary }, { outlivesScreen: true });
      reload();
    };
    await change(
      terms.map(({ vocabularyId }) => ({ vocabularyId, vocabularyStatus: VocabularyStatus.DELETED })),
    );
    // With its old time it comes back to its old place.
    const before = terms.map(({ vocabularyId, vocabularyStatus, updatedStatusAt }) => ({
      vocabularyId,
      vocabularyStatus,
      updatedStatusAt,
    }));
    // Reached only when all edits went through, so undo is never offered for a removal that
    // failed.
    showSnackBar({
      text: formatString(playListStrings.takenOut, getVideoName(title)),
      actionText: strings.undo,
      onAction: () => void change(before).catch(this.onFailed),
    });
  }

  /**
   * An arrow function keeps `this` when it is handed to `catch` on its own.
   */
  private readonly onFailed = (caught: unknown): void =>
    this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
}
