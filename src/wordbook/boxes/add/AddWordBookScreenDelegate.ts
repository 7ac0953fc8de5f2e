/*
 * Holds the state of the word book form and saves it. Edits go into the model at once, and `save`
 * turns them into a new word book or an update, depending on whether the model has an old name.
 * Success closes the screen and then informs the caller; failure leaves the form open with its
 * contents.
 */
import { observable, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { nameWordBook } from "@/core/strings/nameWordBook";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { coverImages } from "../../coverImages";
import { AddWordBookDelegate } from "../../library/AddWordBookDelegate";
import { TermPictureDelegate } from "../../terms/pictures/TermPictureDelegate";

export class ObservableAddWordBookScreen extends ObservableScreen {
  @observable accessor categoryName = "";
  /** A built-in cover by its id, or the address of a picture. */
  @observable accessor categoryImage = coverImages[0]?.id ?? "";
  @observable accessor isSaving = false;
  /** Another word book has the name. */
  @observable accessor isNameTaken = false;
  /** Of the word book that is edited. Absent: one is created. */
  readonly oldName: string | undefined;

  constructor(category?: { categoryName: string; categoryImage: string | null }) {
    super();
    this.oldName = category?.categoryName;
    if (!category) return;
    // The field shows the name as learners read it, while `oldName` keeps the stored one for
    // finding the word book.
    this.categoryName = nameWordBook(category.categoryName);
    this.categoryImage = category.categoryImage ?? "";
  }
}

export interface AddWordBookParams {
  /** The word book to edit. Absent: one is created. */
  category?: Pick<ObservableCategory, "categoryName" | "categoryImage">;
  /** Gets the saved word book once this screen has closed. */
  finishCreateCategory?(categoryName: string, categoryImage: string): void;
  onClose?(): void;
}

/** Creates a word book, or gives one another name and cover. */
export class AddWordBookScreenDelegate {
  private readonly model: ObservableAddWordBookScreen;
  private readonly pictures: TermPictureDelegate;

  constructor(private readonly screen: OpenScreen<AddWordBookParams, ObservableAddWordBookScreen>) {
    this.model = screen.observableScreen;
    this.pictures = new TermPictureDelegate(screen);
  }

  readonly onChangeName = (name: string): void =>
    runInAction(() => {
      this.model.categoryName = name;
      // The complaint was about the former name and goes with the first change to it.
      this.model.isNameTaken = false;
    });

  readonly selectImage = (image: string): void =>
    runInAction(() => {
      this.model.categoryImage = image;
    });

  readonly choosePicture = (): void => {
    const name = this.model.categoryName.trim();
    // The time in the key keeps pictures chosen at different moments apart. The result arrives
    // through `selectImage`, just as a built-in cover does.
    this.pictures.choose(name, `word_book_${Date.now()}`, this.selectImage);
  };

  readonly save = async (): Promise<void> => {
    const { model } = this;
    const { dialogDelegate, passedProps, rootStore } = this.screen;
    const { currentSetId } = rootStore.setStore;
    const { oldName } = model;
    const typed = model.categoryName.trim();
    // The name that is stored may be another one than learners read.
    const categoryName = oldName !== undefined && typed === nameWordBook(oldName) ? oldName : typed;
    const book = { categoryName, categoryImage: model.categoryImage || null };
    // Covers blank names and a second press. It holds because nothing is awaited between this
    // check and `setSaving(true)`.
    if (!book.categoryName || model.isSaving) return;
    // Without a current set there is nowhere to save to, so the learner gets the general error and
    // the form stays usable.
    if (!currentSetId) {
      dialogDelegate.showSaveFailedDialog({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
      return;
    }
    this.setSaving(true);
    const books = new AddWordBookDelegate(this.screen);
    try {
      if (oldName === undefined) await books.saveAdd(currentSetId, book);
      else await books.update(currentSetId, oldName, book);
    } catch (caught) {
      const failure = toFailure(caught);
      // A taken name is shown at the field, where it can be corrected; other failures open a
      // dialog.
      const isNameTaken = failure.errorCode === ErrorCode.CATEGORY__ALREADY_EXISTS;
      this.setSaving(false, isNameTaken);
      if (!isNameTaken) dialogDelegate.showSaveFailedDialog(failure);
      return;
    }
    // `isSaving` stays true after success, so a press while the screen is closing saves nothing
    // more. Closing comes first, so the caller can go on to navigate from the screen below.
    this.close();
    passedProps.finishCreateCategory?.(book.categoryName, book.categoryImage ?? "");
  };

  readonly close = (): void => {
    // Also reached after a successful save, so `onClose` does not tell whether anything was saved.
    this.screen.navigatorDelegate.dismissScreen();
    this.screen.passedProps.onClose?.();
  };

  /**
   * Leaving out the second argument clears the flag for a taken name, which is what the start of a
   * save relies on.
   */
  private setSaving(isSaving: boolean, isNameTaken = false): void {
    runInAction(() => {
      this.model.isSaving = isSaving;
      this.model.isNameTaken = isNameTaken;
    });
  }
}
