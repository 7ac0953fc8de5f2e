import type { LibraryShelf } from "./LibraryShelf";

const shelves: LibraryShelf[] = [];

/** Features add theirs where the app is put together, in the order of the tabs. */
export const addLibraryShelves = (...added: LibraryShelf[]): void => {
  shelves.push(...added);
};

export const libraryShelves: readonly LibraryShelf[] = shelves;
