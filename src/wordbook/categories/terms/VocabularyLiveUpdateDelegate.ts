/*
 * Applies edits of terms, heard on the event bus, to the list a screen holds, so that it need not
 * be read anew. Each edited term is first tested against the set, filter and word book that
 * `getListed` reports at that moment. It is then replaced in place, taken out, or put back at its
 * remembered position. Nothing is heard until `autoUpdateEditedVocabulary` has been called, and
 * each edit runs in one MobX action, so that list, selection and count change together.
 */
import { runInAction } from "mobx";
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { baseConstants } from "@/core/config/baseConstants";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import { mergeList } from "@/core/utils/mergeList";
import { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { bookChanges } from "../../library/bookChanges";
import type { ObservableVocabularyListState } from "./ObservableVocabularyListState";
import { listsStatus, type VocabularyFilter } from "./vocabularyFilters";

type Edited = PayloadOf<ActionType.VOCABULARY__EDIT_SUCCEEDED>;

export interface ListedTerms {
  setId: string | undefined;
  /** Absent: terms of any status and word book may be listed. */
  filter?: VocabularyFilter;
  categoryName?: string;
}

const EDITS = [
  ActionType.VOCABULARY__EDIT_SUCCEEDED,
  ActionType.VOCABULARY__EDIT_CATEGORY_SUCCEEDED,
] as const;

/** The changes that a list of terms cannot follow without being read anew. */
export const changesToReloadFor = bookChanges.filter((type) => !EDITS.some((edit) => edit === type));

/**
 * The fallback also covers an empty name, so a term without a word book is compared as one of the
 * default book.
 */
const getBook = ({ category }: Pick<SavedTerm, "category">) =>
  category?.categoryName || baseConstants.defaultCategoryName;

/** Keeps a list up to date when one of its terms is edited, on whatever screen. */
export class VocabularyLiveUpdateDelegate {
  /** Terms that left the list, to be put back where they were when the learner undoes it. */
  private readonly left = new Map<string, number>();

  constructor(
    private readonly eventBus: EventBus,
    private readonly state: ObservableVocabularyListState,
    private readonly getListed: () => ListedTerms,
  ) {}

  autoUpdateEditedVocabulary(): void {
    this.eventBus.subscribe(on([...EDITS], (edited) => runInAction(() => this.update(edited))));
  }

  private update(edited: Edited): void {
    const { vocabularyList, selection } = this.state;
    const { vocabularyId } = edited.vocabulary;
    if (!vocabularyList) return;
    const isListed = vocabularyList.has(vocabularyId);
    if (!this.belongs(edited)) {
      // The mark goes even if the term is not in the list, since select-all can mark terms whose
      // page has not been loaded.
      selection.delete(vocabularyId);
      if (!isListed) return;
      // The place must be read before the deletion: in a, b, c, losing b stores 1.
      this.left.set(vocabularyId, [...vocabularyList.keys()].indexOf(vocabularyId));
      vocabularyList.delete(vocabularyId);
      this.state.totalCount = Math.max(this.state.totalCount - 1, 0);
      return;
    }
    const term = new ObservableVocabulary(edited.vocabulary);
    if (isListed) {
      // The selection keeps a status per term, which would go stale if only the list were updated.
      if (selection.has(vocabularyId)) selection.set(vocabularyId, term.vocabularyStatus);
      vocabularyList.set(vocabularyId, term);
      return;
    }
    // Without a remembered place the term never left through this delegate, and its position is
    // unknown.
    const place = this.left.get(vocabularyId);
    if (place === undefined) return;
    this.left.delete(vocabularyId);
    const entries = [...vocabularyList];
    // A map adds new keys at its end, so the list is rebuilt: b with place 1 turns a, c into a, b,
    // c.
    entries.splice(place, 0, [vocabularyId, term]);
    this.state.byKey = mergeList(null, entries);
    this.state.totalCount++;
  }

  private belongs({ vocabulary, setId }: Edited): boolean {
    const listed = this.getListed();
    // An edit that names no set passes the first test, whichever set is listed.
    return (
      (setId === undefined || setId === listed.setId) &&
      (listed.filter === undefined || listsStatus(listed.filter, vocabulary.vocabularyStatus)) &&
      (listed.categoryName === undefined || getBook(vocabulary) === listed.categoryName)
    );
  }
}
