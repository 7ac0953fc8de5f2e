import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import { normalizeText } from "@/core/text/normalizeText";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";

const toKey = (term: string, meaning: string) => `${normalizeText(term)}\n${normalizeText(meaning)}`;

/** What the word book has already, as far as a screen has seen: a term counts with its meaning. */
export class AddedWords {
  private readonly keys = observable.set<string>();

  constructor(private readonly eventBus: EventBus) {}

  /** Marks what is added while the screen is open, wherever that happens. */
  autoCheckExist(): void {
    this.eventBus.subscribe(
      on(ActionType.VOCABULARY__ADD_SUCCEEDED, ({ vocabulary }) => this.note([vocabulary])),
    );
    this.eventBus.subscribe(
      on(ActionType.VOCABULARY__ADD_MULTIPLE_SUCCEEDED, (answer) => this.note(answer.vocabularyList)),
    );
  }

  /** Marks what a word book holds. Without an answer nothing is marked. */
  async load(setId: string, categoryName: string): Promise<void> {
    try {
      const { vocabularyList } = await this.eventBus.request(ActionType.VOCABULARY__ALL_FETCH, {
        setId,
        categoryNames: [categoryName],
      });
      this.note(vocabularyList);
    } catch {
      // Adding a word again does no harm.
    }
  }

  has(term: string, meaning: string): boolean {
    return this.keys.has(toKey(term, meaning));
  }

  hasVocabulary({ vocabularyTerm, definitions }: ObservableVocabulary): boolean {
    return definitions.every(({ plainMeaning }) => this.has(vocabularyTerm, plainMeaning));
  }

  private note(terms: readonly SavedTerm[]): void {
    runInAction(() => {
      for (const { vocabularyTerm, definitions } of terms.map((term) => new ObservableVocabulary(term)))
        for (const { plainMeaning } of definitions) this.keys.add(toKey(vocabularyTerm, plainMeaning));
    });
  }
}
