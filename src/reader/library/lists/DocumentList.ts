/*
 * Lists the files of the documents folder and opens, adds or deletes them. Each load reads the
 * folder anew and replaces the entries, and a deletion ends with such a load. Failures go to the
 * log and are not shown to the learner.
 */
import { observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { files } from "@/platform/files";
import { showUploadPDF } from "@/state/documents/showUploadPDF";
import type { ShelfScreen } from "@/wordbook/library/LibraryShelf";
import { DOCUMENTS } from "../../pdf/documentFolder";
import { libraryListStrings } from "../libraryListStrings";
import type { LibraryEntry, LibraryList } from "./LibraryList";

/** Documents that were brought into the app. */
export class DocumentList implements LibraryList {
  /**
   * Null until the first listing succeeds. A later failed listing leaves the previous entries in
   * place.
   */
  @observableRef accessor items: readonly LibraryEntry[] | null = null;

  constructor(private readonly screen: ShelfScreen) {
    screen.eventBus.subscribe(on(ActionType.RELOAD_PDF, () => screen.onChanged({ isNew: true })));
  }

  readonly load = (): void => {
    files.list(DOCUMENTS).then(
      (names) =>
        runInAction(() => {
          // The listing arrives asynchronously, so the change is wrapped in a MobX action.
          this.items = names.map(this.toEntry);
        }),
      (failure) => reportFailure(failure, "documents"),
    );
  };

  readonly findFirst = (): Promise<void> => showUploadPDF(this.screen.navigatorDelegate);

  private readonly toEntry = (name: string): LibraryEntry => ({
    key: name,
    title: name.replace(/\.pdf$/i, ""),
    image: Images.DOCUMENT,
    open: () => this.screen.navigatorDelegate.push(ScreenName.PDF_READER_SCREEN, { name }),
    remove: {
      question: libraryListStrings.deleteDocument,
      // The catch comes before the load, so the folder is read again even when deleting failed.
      run: () =>
        void files
          .delete(`${DOCUMENTS}/${name}`)
          .catch((failure) => reportFailure(failure, "document"))
          .then(this.load),
    },
  });
}
