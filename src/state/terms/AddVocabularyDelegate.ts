/*
 * Turns texts, library terms and translations into terms and asks the event bus to store them in
 * the current set. The three methods for a single term build it first and then share one private
 * method, which adds the set id and sends the request. The method for a list sends one request for
 * all its terms instead. Callers never name a set: its id is read from setStore when the request
 * is made.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import type { RootStores } from "@/core/store/RootStores";
import type { Resolved } from "@/core/validator/AbstractResolver";
import { VocabularyBuilder } from "@/database/builders/VocabularyBuilder";
import type { TranslationResolver } from "@/validation/entities";
import { type PublicVocabulary, PublicVocabularyConverter } from "./PublicVocabularyConverter";
import { TranslationConverter } from "./TranslationConverter";

interface TextToAdd {
  /** The term with its extra fields. */
  text: string;
  /** One meaning with its extra fields. */
  meaning: string;
  source: string;
  categoryName: string;
  categoryImage: string | null | undefined;
}

/** `isNew` is false when the meaning joined a term that was there already. */
type Added = PayloadOf<ActionType.VOCABULARY__ADD_SUCCEEDED>;

/** Saves terms into the current set straight from where the learner met them, without a form. */
export class AddVocabularyDelegate {
  private readonly builder = new VocabularyBuilder();
  private readonly publicVocabularyConverter = new PublicVocabularyConverter();
  private readonly translationConverter = new TranslationConverter();

  constructor(private readonly screen: { eventBus: EventBus; rootStore: Pick<RootStores, "setStore"> }) {}

  addVocabularyByText({ text, meaning, source, categoryName, categoryImage }: TextToAdd): Promise<Added> {
    // The meaning goes to the builder as it came, whereas the two converters put it through
    // withPlatform first. An empty image name becomes null here, just as an undefined one does,
    // because of || in place of ??.
    const vocabulary = this.builder.build({
      vocabularyText: text,
      definitions: [{ meaning, source }],
      category: { categoryName, categoryImage: categoryImage || null },
    });
    // Duplicates are checked on every call here, while the next two methods leave that to the
    // caller. keepCategory is not sent either.
    return this.add({ vocabulary, checkDuplicate: true });
  }

  addVocabularyFromPublicVocabulary(term: PublicVocabulary, checkDuplicate: boolean): Promise<Added> {
    // No word book is passed, so the converter falls back on the first category of the term, and
    // on none if it has no categories.
    const vocabulary = this.publicVocabularyConverter.convertToVocabulary(term);
    return this.add({ vocabulary, checkDuplicate, keepCategory: true });
  }

  addVocabularyFromTranslation(
    translation: Resolved<TranslationResolver>,
    checkDuplicate: boolean,
  ): Promise<Added> {
    const vocabulary = this.translationConverter.convertToVocabulary(translation);
    return this.add({ vocabulary, checkDuplicate, keepCategory: true });
  }

  /** Those that the set has already are left out. */
  async addVocabularyFromPublicVocabularyList(terms: readonly PublicVocabulary[]) {
    const { eventBus, rootStore } = this.screen;
    // One request carries the whole list, and an empty list is sent as well.
    return eventBus.request(ActionType.VOCABULARY__ADD_MULTIPLE, {
      vocabularyList: terms.map((term) => this.publicVocabularyConverter.convertToVocabulary(term)),
      setId: rootStore.setStore.existingCurrentSetId,
      ignoreDuplicates: true,
    });
  }

  private async add(request: Omit<PayloadOf<ActionType.VOCABULARY__ADD>, "setId">): Promise<Added> {
    const { eventBus, rootStore } = this.screen;
    const { existingCurrentSetId: setId } = rootStore.setStore;
    // The set id comes after the spread, so it would win over one that slipped in with the
    // request.
    return eventBus.request(ActionType.VOCABULARY__ADD, { ...request, setId });
  }
}
