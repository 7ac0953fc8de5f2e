/*
 * Maps each kind of library item to its title and to the list classes that show it. Entries hold
 * classes and not instances, so a list is created only when a caller has a screen to give it.
 * Callers go through getLibraryKind, which insists that the kind is known.
 */
import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { strings } from "@/core/strings/strings";
import { assertExists } from "@/core/utils/assertExists";
import { libraryListStrings } from "../libraryListStrings";
import { AudioBookListDelegate } from "./AudioBookListDelegate";
import type { LibraryListClass } from "./LibraryList";
import { PDFListDelegate } from "./PDFListDelegate";
import { PlayListList } from "./PlayListList";
import { SavedTextList } from "./SavedTextList";
import { ArticleList, BookmarkList } from "./webPageLists";

/**
 * Titles are functions, so the text is looked up when it is shown and not when this module loads.
 */
interface LibraryKind {
  getTitle(): string;
  /** Each has a tab of its own when there are several. */
  lists: readonly { getTitle(): string; List: LibraryListClass; testID?: string }[];
}

/**
 * For a kind with a single list, the same title serves the kind and its list.
 */
const one = (getTitle: () => string, List: LibraryListClass, testID?: string): LibraryKind => ({
  getTitle,
  lists: [{ getTitle, List, testID }],
});

/** What the learner keeps, beside word books and clip books. */
const libraryLists: Partial<Record<LibraryItemType, LibraryKind>> = {
  [LibraryItemType.CLIP_BOARD]: one(() => strings.Clipboard, SavedTextList, "CLIP_BOARD_LIST"),
  [LibraryItemType.ARTICLE]: {
    getTitle: () => libraryListStrings.articles,
    lists: [
      { getTitle: () => strings.Saved, List: ArticleList, testID: "ARTICLE_LIST" },
      { getTitle: () => strings.Bookmarked, List: BookmarkList, testID: "BOOK_MARK_LIST" },
    ],
  },
  [LibraryItemType.DOCUMENT]: one(() => libraryListStrings.documents, PDFListDelegate),
  [LibraryItemType.PLAY_LIST]: one(() => strings.Playlist, PlayListList),
  [LibraryItemType.AUDIO_BOOK]: one(() => libraryListStrings.recordings, AudioBookListDelegate),
};

/**
 * The table is partial, so a type without an entry fails here with its name in the message.
 */
export const getLibraryKind = (type: LibraryItemType): LibraryKind =>
  assertExists(libraryLists[type], `There is no list of ${type}.`);
