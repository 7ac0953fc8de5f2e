import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import type { EventBus } from "@/core/events/EventBus";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import type { VocabularyChange } from "@/database/models/writeTerms";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar } from "@/ui-framework/messages/messages";
import { playListStrings } from "./playListStrings";

/** What can be done with a video where one of the learner's lists shows it. */
export class ListedVideoDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly menuDelegate: Pick<ActionMenuDelegate, "show">,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
  ) {}

  /** `reload` lists the videos again. */
  showOptions(video: { id: string; title: string }, setId: string, reload: () => void): void {
    this.menuDelegate.show({
      testID: "LISTED_VIDEO_MENU",
      title: video.title,
      items: [
        {
          testID: "TAKE_OUT_BTN",
          text: playListStrings.takeOut,
          icon: "minus-circle",
          onPress: () =>
            void this.takeOut(video, setId, reload).catch((caught) =>
              this.dialogDelegate.showSaveFailedDialog(toFailure(caught)),
            ),
        },
      ],
    });
  }

  private async takeOut(
    { id, title }: { id: string; title: string },
    setId: string,
    reload: () => void,
  ): Promise<void> {
    const terms = await this.eventBus.request(ActionType.VIDEO__ALL_VOCABULARY_FETCH, { ids: [id], setId });
    const change = async (changes: readonly VocabularyChange[]) => {
      for (const vocabulary of changes)
        await this.eventBus.request(ActionType.VIDEO__EDIT, { vocabulary }, { outlivesScreen: true });
      reload();
    };
    await change(
      terms.map(({ vocabularyId }) => ({ vocabularyId, vocabularyStatus: VocabularyStatus.DELETED })),
    );
    showSnackBar({
      text: formatString(playListStrings.takenOut, title),
      actionText: strings.undo,
      onAction: () =>
        void change(
          // With its old time it comes back to its old place.
          terms.map(({ vocabularyId, vocabularyStatus, updatedStatusAt }) => ({
            vocabularyId,
            vocabularyStatus,
            updatedStatusAt,
          })),
        ).catch((caught) => this.dialogDelegate.showSaveFailedDialog(toFailure(caught))),
    });
  }
}
