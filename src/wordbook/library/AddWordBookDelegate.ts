import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import { VocabularyCategoryBuilder } from "@/database/builders/VocabularyCategoryBuilder";
import type { SettingsOf } from "@/state/user/ObservableUserStore";
import { saveActiveBook } from "@/state/user/saveActiveBook";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";

type VocabularyCategory = ReturnType<VocabularyCategoryBuilder["build"]>;

export type SaveBookCallbacks = Omit<SaveCallbacks<VocabularyCategory>, "onSaving"> &
  Partial<Pick<SaveCallbacks, "onSaving">>;

/** Creates word books, and gives them other names and pictures. */
export class AddWordBookDelegate {
  private readonly builder = new VocabularyCategoryBuilder();

  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: SettingsOf<"activeBook">,
  ) {}

  async saveAdd(
    setId: string,
    categoryName: string,
    categoryImage: string | null,
    callbacks: SaveBookCallbacks,
  ): Promise<void> {
    const vocabularyCategory = this.builder.build({ categoryName, categoryImage });
    try {
      await this.eventBus.request(
        ActionType.MANAGE__INSERT_CATEGORY,
        { vocabularyCategory, setId },
        { onProgress: () => callbacks.onSaving?.() },
      );
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    }
    callbacks.onSaveSucceeded(vocabularyCategory);
  }

  async update(
    setId: string,
    categoryName: string,
    categoryImage: string | null,
    oldVocabularyName: string,
    callbacks: SaveBookCallbacks,
  ): Promise<void> {
    const vocabularyCategory = this.builder.build({ categoryName, categoryImage });
    try {
      await this.eventBus.request(
        ActionType.MANAGE__UPDATE_CATEGORY,
        { vocabularyCategory, setId, oldVocabularyName },
        { onProgress: () => callbacks.onSaving?.(), outlivesScreen: true },
      );
      if (categoryName !== oldVocabularyName && this.userStore.settings.activeBook === oldVocabularyName)
        await saveActiveBook(this.eventBus, categoryName);
    } catch (caught) {
      callbacks.onSaveFailed(toFailure(caught));
      return;
    }
    callbacks.onSaveSucceeded(vocabularyCategory);
  }
}
