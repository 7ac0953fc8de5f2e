import { observable, runInAction } from "mobx";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { ObservableCategory } from "@/state/terms/ObservableCategory";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { coverImages } from "../../coverImages";
import type { AddWordBookDelegate, SaveBookCallbacks } from "../../library/AddWordBookDelegate";
import type { TermPictureDelegate } from "../../terms/pictures/TermPictureDelegate";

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
    this.categoryName = category.categoryName;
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
  constructor(
    private readonly model: ObservableAddWordBookScreen,
    private readonly setStore: Pick<ObservableSetStore, "currentSetId">,
    private readonly addCategoryDelegate: AddWordBookDelegate,
    private readonly pictures: TermPictureDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly params: AddWordBookParams,
  ) {}

  readonly onChangeName = (name: string): void =>
    runInAction(() => {
      this.model.categoryName = name;
      this.model.isNameTaken = false;
    });

  readonly selectImage = (image: string): void =>
    runInAction(() => {
      this.model.categoryImage = image;
    });

  readonly choosePicture = (): void => {
    const name = this.model.categoryName.trim();
    this.pictures.choose(name, `word_book_${Date.now()}`, this.selectImage);
  };

  readonly save = (): void => {
    const { model } = this;
    const name = model.categoryName.trim();
    const { currentSetId } = this.setStore;
    if (!name || model.isSaving) return;
    if (!currentSetId) {
      this.dialogDelegate.showSaveFailedDialog({ errorCode: ErrorCode.GENERAL__UNKNOWN_ERROR });
      return;
    }
    this.setSaving(true);
    const image = model.categoryImage || null;
    const callbacks: SaveBookCallbacks = {
      onSaveSucceeded: ({ categoryName, categoryImage }) => {
        this.close();
        this.params.finishCreateCategory?.(categoryName, categoryImage ?? "");
      },
      onSaveFailed: (failure) => {
        const isNameTaken = failure.errorCode === ErrorCode.CATEGORY__ALREADY_EXISTS;
        this.setSaving(false, isNameTaken);
        if (!isNameTaken) this.dialogDelegate.showSaveFailedDialog(failure);
      },
    };
    if (model.oldName === undefined) this.addCategoryDelegate.saveAdd(currentSetId, name, image, callbacks);
    else this.addCategoryDelegate.update(currentSetId, name, image, model.oldName, callbacks);
  };

  readonly close = (): void => {
    this.navigatorDelegate.dismissScreen();
    this.params.onClose?.();
  };

  private setSaving(isSaving: boolean, isNameTaken = false): void {
    runInAction(() => {
      this.model.isSaving = isSaving;
      this.model.isNameTaken = isNameTaken;
    });
  }
}
