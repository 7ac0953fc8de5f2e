import type { LibraryShelf } from "./LibraryShelf";

type LoadShelves = () => Promise<readonly LibraryShelf[]>;

const loaders: LoadShelves[] = [];
const shelves: LibraryShelf[] = [];

/** Features add theirs where the app is put together, in the order of the tabs. */
export const addLibraryShelves = (load: LoadShelves): void => {
  loaders.push(load);
};

/** With the screen that shows them: the start does without their code. */
export async function loadLibraryShelves(): Promise<void> {
  const loaded = await Promise.all(loaders.map((load) => load()));
  shelves.splice(0, shelves.length, ...loaded.flat());
}

export const libraryShelves: readonly LibraryShelf[] = shelves;
