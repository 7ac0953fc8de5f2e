/*
 * Pairs a shelf with the delegate that was created for it.
 */
import type { LibraryShelf, ShelfDelegate } from "./LibraryShelf";

export interface OpenShelf {
  shelf: LibraryShelf;
  delegate: ShelfDelegate;
}
