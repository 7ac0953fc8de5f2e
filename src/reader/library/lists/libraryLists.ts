import { LibraryItemType } from "@/core/enums/LibraryItemType";
import { strings } from "@/core/strings/strings";
import { assertExists } from "@/core/utils/assertExists";
import { libraryListStrings } from "../libraryListStrings";
import { ArticleList } from "./ArticleList";
import { AudioBookList } from "./AudioBookList";
import { BookmarkList } from "./BookmarkList";
import { DocumentList } from "./DocumentList";
import type { LibraryListClass } from "./LibraryList";
import { PlayListList } from "./PlayListList";
import { SavedTextList } from "./SavedTextList";

interface LibraryKind {
  getTitle(): string;
  /** Each has a tab of its own when there are several. */
  lists: readonly { getTitle(): string; List: LibraryListClass }[];
}

const one = (getTitle: () => string, List: LibraryListClass): LibraryKind => ({
  getTitle,
  lists: [{ getTitle, List }],
});

/** What the learner keeps, beside word books and clip books. */
const libraryLists: Partial<Record<LibraryItemType, LibraryKind>> = {
  [LibraryItemType.CLIP_BOARD]: one(() => strings.Clipboard, SavedTextList),
  [LibraryItemType.ARTICLE]: {
    getTitle: () => libraryListStrings.articles,
    lists: [
      { getTitle: () => strings.Saved, List: ArticleList },
      { getTitle: () => strings.Bookmarked, List: BookmarkList },
    ],
  },
  [LibraryItemType.DOCUMENT]: one(() => libraryListStrings.documents, DocumentList),
  [LibraryItemType.PLAY_LIST]: one(() => strings.Playlist, PlayListList),
  [LibraryItemType.AUDIO_BOOK]: one(() => libraryListStrings.recordings, AudioBookList),
};

export const getLibraryKind = (type: LibraryItemType): LibraryKind =>
  assertExists(libraryLists[type], `There is no list of ${type}.`);
