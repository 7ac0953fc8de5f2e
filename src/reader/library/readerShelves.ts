/*
 * Builds the reader's shelves for the Practice tab out of the same lists that the library screens
 * use. `createShelf` looks up the kind of a type, and `create` makes its first list for a given
 * screen and passes on its items, loading and search. An optional `arrange` function reshapes the
 * items on their way to the shelf.
 */
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { ScreenName } from "@/core/enums/ScreenName";
import { Images } from "@/core/theme/Images";
import type { LibraryShelf, ShelfDelegate, ShelfItem, ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { textReaderStrings } from "../text/textReaderStrings";
import type { LibraryList } from "./lists/LibraryList";
import { getLibraryKind } from "./lists/libraryLists";

/** The first things of a list, on the Practice tab. */
function createShelf(
  type: LibraryItemType,
  arrange: (items: readonly ShelfItem[], list: LibraryList, screen: ShelfScreen) => readonly ShelfItem[] = (
    items,
  ) => items,
): LibraryShelf {
  const { getTitle, lists } = getLibraryKind(type);
  return {
    type,
    getTitle,
    create(screen): ShelfDelegate {
      // Only the first list of a kind feeds the shelf, so each kind used here needs at least one.
      const list = new lists[0]!.List(screen);
      return {
        // A getter keeps the items live: a plain property would freeze what the list held at
        // creation.
        get items() {
          // Null or empty items skip `arrange`. Two texts become three cards with the paste card
          // in front, while no texts stay an empty list.
          return list.items?.length ? arrange(list.items, list, screen) : list.items;
        },
        loading: list.loading,
        isLocal: list.isLocal,
        load: list.load,
        findFirst: list.findFirst,
      };
    },
  };
}

export const readerShelves: readonly LibraryShelf[] = [
  createShelf(LibraryItemType.PLAY_LIST),
  createShelf(LibraryItemType.DOCUMENT),
  createShelf(LibraryItemType.CLIP_BOARD, (items, list) => [
    { key: "new", title: textReaderStrings.paste, image: Images.CLIP_BOARD, open: list.findFirst },
    ...items,
  ]),
  // The list shows what is playing, and stops it.
  createShelf(LibraryItemType.AUDIO_BOOK, (items, _list, { navigatorDelegate }) =>
    items.map((item) => ({
      ...item,
      // Replaces only the action of each copied item; its title and picture stay.
      open: () =>
        navigatorDelegate.push(ScreenName.MY_LIBRARY_LIST_SCREEN, { type: LibraryItemType.AUDIO_BOOK }),
    })),
  ),
  createShelf(LibraryItemType.ARTICLE),
];
