import { observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import type { Observer } from "@/core/observer/Observer";
import { toOneSpelling } from "@/core/text/toOneSpelling";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import { bookChanges } from "../../library/bookChanges";

/** Which of the words on a screen the current set has, in whichever word book and with whatever meaning. */
export class AddedWords {
  @observableRef private accessor existingVocabularyTerms: ReadonlySet<string> = new Set();

  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSetId">,
  ) {}

  /** Follows the shown words, the current set, and what is added or deleted anywhere in the app. */
  autoCheckExist(observer: Observer, getTerms: () => readonly string[]): void {
    const check = () => void this.check(getTerms(), this.setStore.currentSetId);
    observer.autorun(check);
    for (const type of bookChanges) this.eventBus.subscribe(on(type, check));
  }

  has(term: string): boolean {
    return this.existingVocabularyTerms.has(toOneSpelling(term));
  }

  private async check(termList: readonly string[], setId: string | undefined): Promise<void> {
    if (!setId || termList.length === 0) return;
    try {
      const answer = await this.eventBus.request(ActionType.VOCABULARY__CHECK_MULTIPLE, { termList, setId });
      runInAction(() => {
        this.existingVocabularyTerms = new Set(answer.existingVocabularyTerms);
      });
    } catch {
      // Adding a word again does no harm.
    }
  }
}
