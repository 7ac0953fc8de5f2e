/*
 * Lists the documents in the current user's folder, with loading state and stale answers handled
 * by LoadedList. File names serve as keys, and paths are built from the folder when they are
 * needed. Deleting a document also resets its saved reading place and then reloads the list.
 */
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { Images } from "@/core/theme/Images";
import { files } from "@/platform/files";
import { showUploadPDF } from "@/state/documents/showUploadPDF";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { getDocumentFolder } from "../../pdf/documentFolder";
import { ReadingPlaces } from "../../shared/ReadingPlaces";
import { libraryListStrings } from "../libraryListStrings";
import type { LibraryEntry, LibraryList } from "./LibraryList";
import { LoadedList } from "./LoadedList";

/** Documents that were brought into the app. */
export class PDFListDelegate implements LibraryList {
  /**
   * Holds finished entries and not bare names, so the items getter can hand them out unchanged.
   */
  readonly loading = new LoadedList("documents", () => this.getAllPdfList());
  readonly load = this.loading.load;
  readonly isLocal = true;

  constructor(private readonly screen: ShelfScreen) {
    screen.eventBus.subscribe(on(ActionType.RELOAD_PDF, () => screen.onChanged({ isNew: true })));
  }

  get items(): readonly LibraryEntry[] | null {
    return this.loading.items;
  }

  readonly findFirst = (): Promise<void> => showUploadPDF(this.screen.navigatorDelegate);

  private get places(): ReadingPlaces {
    return new ReadingPlaces(this.screen.rootStore.userStore);
  }

  /**
   * Worked out at each use, so a load after a change of user reads the new user's folder. The id
   * is undefined when there is no current user.
   */
  private get folder(): string {
    return getDocumentFolder(this.screen.rootStore.userStore.currentUser?.userId);
  }

  private async getAllPdfList(): Promise<readonly LibraryEntry[]> {
    return (await files.list(this.folder)).map(this.toEntry);
  }

  /**
   * An arrow field, so it keeps its this when passed to map. "Notes.PDF" gets the title "Notes",
   * while the key and the path keep the full name.
   */
  private readonly toEntry = (name: string): LibraryEntry => ({
    key: name,
    title: name.replace(/\.pdf$/i, ""),
    image: Images.DOCUMENT,
    open: () => this.screen.navigatorDelegate.push(ScreenName.PDF_READER_SCREEN, { name }),
    remove: {
      question: libraryListStrings.deleteDocument,
      // The reading place is reset only if the file was deleted. The catch also covers a failed
      // reset, and the load runs after either outcome.
      run: () =>
        void files
          .delete(`${this.folder}/${name}`)
          // The next document may get its name.
          .then(() => this.places.set(`${this.folder}/${name}`, 0))
          .catch((caught) => this.screen.dialogDelegate.showFailedDialog(toFailure(caught)))
          .then(this.load),
    },
  });
}
