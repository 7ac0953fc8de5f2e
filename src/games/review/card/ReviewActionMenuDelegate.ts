import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ScreenName } from "@/core/enums/ScreenName";
import { VocabularyStatus } from "@/core/enums/VocabularyStatus";
import { strings } from "@/core/strings/strings";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import type { ActionMenuItemRecord } from "@/ui-framework/dialogs/records/ActionMenuItemRecord";
import { reviewStrings } from "../reviewStrings";

const { ACTIVE, STARED, ARCHIVED, DELETED } = VocabularyStatus;

const waysOn: Partial<Record<VocabularyStatus, readonly (keyof typeof items)[]>> = {
  [ACTIVE]: [ARCHIVED, DELETED],
  [STARED]: [ARCHIVED, DELETED],
  [ARCHIVED]: [ACTIVE, DELETED],
  [DELETED]: [ACTIVE, ARCHIVED],
};

const items = {
  [ARCHIVED]: { testID: "ARCHIVE_BTN", getText: () => strings.ArchiveCard },
  [ACTIVE]: { testID: "RESTORE_BTN", getText: () => strings.Restore },
  [DELETED]: { testID: "DELETE_BTN", getText: () => strings.delete, textColor: "red" },
};

/** Puts the term of a card away, or takes it back. */
export class ReviewActionMenuDelegate {
  constructor(private readonly screen: Pick<OpenScreen, "eventBus" | "navigatorDelegate" | "props">) {}

  show(vocabulary: ObservableVocabulary): void {
    const statuses = waysOn[vocabulary.vocabularyStatus as VocabularyStatus] ?? [];
    runInAction(() => {
      this.screen.props.observableLightBox.actionMenu = {
        testID: "REVIEW_ACTION_MENU",
        title: reviewStrings.action,
        items: statuses.map((status) => this.createItem(vocabulary, status)),
      };
    });
    this.screen.navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_ACTION_MENU_SCREEN, {});
  }

  private createItem(
    vocabulary: ObservableVocabulary,
    vocabularyStatus: keyof typeof items,
  ): ActionMenuItemRecord {
    const { getText, ...item } = items[vocabularyStatus];
    const { vocabularyId } = vocabulary;
    return {
      ...item,
      text: getText(),
      onPress: () => {
        const change = { vocabulary: { vocabularyId, vocabularyStatus }, setId: undefined };
        this.screen.eventBus.publish(createAction(ActionType.VOCABULARY__EDIT, change));
        runInAction(() => {
          vocabulary.vocabularyStatus = vocabularyStatus;
        });
        this.screen.navigatorDelegate.dismissLightBox();
      },
    };
  }
}
