import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import { VocabularyCategoryBuilder } from "@/database/builders/VocabularyCategoryBuilder";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";

type VocabularyCategory = ReturnType<VocabularyCategoryBuilder["build"]>;

interface Callbacks {
  onSaving?(): void;
  onSaveSucceeded(category: VocabularyCategory): void;
  onSaveFailed(failure: Failure): void;
}

interface Answer {
  vocabularyCategory: VocabularyCategory;
}

/** Creates word books, and gives them other names and pictures. */
export class AddWordBookDelegate {
  private readonly builder = new VocabularyCategoryBuilder();

  constructor(private readonly eventBus: EventBus) {}

  saveAdd(setId: string, categoryName: string, categoryImage: string | null, callbacks: Callbacks): void {
    const vocabularyCategory = this.builder.build({ categoryName, categoryImage });
    this.eventBus.pubsub(
      createAction(ActionType.MANAGE__INSERT_CATEGORY, { vocabularyCategory, setId }),
      group(
        on(ActionType.MANAGE__INSERTING_CATEGORY, () => callbacks.onSaving?.()),
        once(ActionType.MANAGE__INSERT_CATEGORY_SUCCEEDED, (answer: Answer) =>
          callbacks.onSaveSucceeded(answer.vocabularyCategory),
        ),
        once(ActionType.MANAGE__INSERT_CATEGORY_FAILED, (failure: Failure) =>
          callbacks.onSaveFailed(failure),
        ),
      ),
    );
  }

  update(
    setId: string,
    categoryName: string,
    categoryImage: string | null,
    oldVocabularyName: string,
    callbacks: Callbacks,
  ): void {
    const vocabularyCategory = this.builder.build({ categoryName, categoryImage });
    this.eventBus.pubsub(
      createAction(ActionType.MANAGE__UPDATE_CATEGORY, { vocabularyCategory, setId, oldVocabularyName }),
      group(
        on(ActionType.MANAGE__UPDATING_CATEGORY, () => callbacks.onSaving?.()),
        once(ActionType.MANAGE__UPDATE_CATEGORY_SUCCEEDED, (answer: Answer) =>
          callbacks.onSaveSucceeded(answer.vocabularyCategory),
        ),
        once(ActionType.MANAGE__UPDATE_CATEGORY_FAILED, (failure: Failure) =>
          callbacks.onSaveFailed(failure),
        ),
      ),
    );
  }
}
