import type { ShelfDelegate, ShelfItem, ShelfScreen } from "@/wordbook/library/LibraryShelf";

/** A thing in the learner's library, with what can be done to it. */
export interface LibraryEntry extends ShelfItem {
  note?: string;
  /** Things with the same heading stand together. */
  heading?: string;
  /** Changes its name, and what else the learner gave it. */
  edit?: { text: string; run(): void };
  remove?: { question: string; run(): void };
}

/** All things of one kind. A shelf of the library shows the first of them, a screen of its own all. */
export interface LibraryList extends ShelfDelegate {
  readonly items: readonly LibraryEntry[] | null;
  /** Adds another one, where that is not the same as finding the first. */
  add?(): void;
  /** Nobody sees it any more. */
  close?(): void;
}

export type LibraryListClass = new (screen: ShelfScreen) => LibraryList;
