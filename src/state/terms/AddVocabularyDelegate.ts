import { ActionType } from "@/core/actions/ActionType";
import type { Failure } from "@/core/actions/Failure";
import { toFailure } from "@/core/actions/toFailure";
import type { EventBus } from "@/core/events/EventBus";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import type { TranslationResolver } from "@/validation/entities";
import type { ObservableSetStore } from "../set/ObservableSetStore";
import { type PublicVocabulary, PublicVocabularyConverter } from "./PublicVocabularyConverter";
import type { SavedTerm } from "./SavedTerm";
import { TranslationConverter } from "./TranslationConverter";

export interface AddCallbacks {
  onAdding?(): void;
  /** `isNew` is false when the meaning joined a term that was there already. */
  onAddSucceeded(answer: { vocabulary: SavedTerm; isNew: boolean }): void;
  onAddFailed(failure: Failure): void;
}

interface AddAllCallbacks {
  onAddingAll?(): void;
  onAddAllSucceeded(answer: { vocabularyList: readonly SavedTerm[] }): void;
  onAddAllFailed(failure: Failure): void;
}

/** Saves terms into the current set straight from where the learner met them, without a form. */
export class AddVocabularyDelegate {
  private readonly builder = new VocabularyBuilder();
  private readonly publicVocabularyConverter = new PublicVocabularyConverter();
  private readonly translationConverter = new TranslationConverter();

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "existingCurrentSetId">,
    /** `keepCategory`: the word books that are named here are for new terms only. */
    private readonly options: { keepCategory?: boolean } = {},
  ) {}

  /** Both texts with their extra fields. */
  addVocabularyByText(
    vocabularyText: string,
    meaning: string,
    source: string,
    categoryName: string,
    categoryImage: string | null,
    checkDuplicate: boolean,
    callbacks: AddCallbacks,
  ): void {
    const vocabulary = this.builder.build({
      vocabularyText,
      definitions: [{ meaning, source }],
      category: { categoryName, categoryImage },
    });
    this.add(vocabulary, checkDuplicate, callbacks);
  }

  addVocabularyFromPublicVocabulary(
    term: PublicVocabulary,
    categoryName: string | undefined,
    checkDuplicate: boolean,
    callbacks: AddCallbacks,
  ): void {
    const vocabulary = this.publicVocabularyConverter.convertToVocabulary(term, categoryName);
    this.add(vocabulary, checkDuplicate, callbacks);
  }

  addVocabularyFromPublicVocabularyList(
    terms: readonly PublicVocabulary[],
    categoryName: string | undefined,
    ignoreDuplicates: boolean,
    callbacks: AddAllCallbacks,
  ): void {
    const vocabularyList = terms.map((term) =>
      this.publicVocabularyConverter.convertToVocabulary(term, categoryName),
    );
    const { existingCurrentSetId: setId } = this.setStore;
    const onProgress = () => callbacks.onAddingAll?.();
    this.eventBus
      .request(
        ActionType.VOCABULARY__ADD_MULTIPLE,
        { vocabularyList, setId, ignoreDuplicates },
        { onProgress },
      )
      .then(callbacks.onAddAllSucceeded, (caught) => callbacks.onAddAllFailed(toFailure(caught)));
  }

  addVocabularyFromTranslation(
    translation: Resolved<TranslationResolver>,
    checkDuplicate: boolean,
    callbacks: AddCallbacks,
    categoryName?: string,
  ): void {
    const vocabulary = this.translationConverter.convertToVocabulary(translation, categoryName);
    this.add(vocabulary, checkDuplicate, callbacks);
  }

  private add(vocabulary: SavedTerm, checkDuplicate: boolean, callbacks: AddCallbacks): void {
    const { existingCurrentSetId: setId } = this.setStore;
    const onProgress = () => callbacks.onAdding?.();
    this.eventBus
      .request(
        ActionType.VOCABULARY__ADD,
        { vocabulary, setId, checkDuplicate, ...this.options },
        { onProgress },
      )
      .then(callbacks.onAddSucceeded, (caught) => callbacks.onAddFailed(toFailure(caught)));
  }
}
