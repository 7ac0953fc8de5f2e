import { runInAction } from "mobx";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { AddWordBookDelegate } from "../../library/AddWordBookDelegate";
import type { TermPictureDelegate } from "../../terms/pictures/TermPictureDelegate";
import type { ObservableAddWordBookScreen } from "./ObservableAddWordBookScreen";

export interface AddWordBookParams {
  /** Gets the new word book once this screen has closed. */
  finishCreateWb?(categoryName: string, categoryImage: string): void;
  onClose?(): void;
}

/** Creates a word book in the current set. */
export class AddWordBookScreenDelegate {
  constructor(
    private readonly model: ObservableAddWordBookScreen,
    private readonly setStore: Pick<ObservableSetStore, "currentSetId">,
    private readonly addWordBookDelegate: AddWordBookDelegate,
    private readonly pictures: TermPictureDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly params: AddWordBookParams,
  ) {}

  readonly onChangeName = (name: string): void =>
    runInAction(() => {
      this.model.categoryName = name;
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
    if (!name || !currentSetId || model.isSaving) return;
    this.setSaving(true);
    this.addWordBookDelegate.saveAdd(currentSetId, name, model.categoryImage, {
      onSaveSucceeded: ({ categoryName, categoryImage }) => {
        this.close();
        this.params.finishCreateWb?.(categoryName, categoryImage ?? "");
      },
      onSaveFailed: (failure) => {
        this.setSaving(false);
        this.dialogDelegate.showSaveFailedDialog(failure);
      },
    });
  };

  readonly close = (): void => {
    this.navigatorDelegate.dismissScreen();
    this.params.onClose?.();
  };

  private setSaving(isSaving: boolean): void {
    runInAction(() => {
      this.model.isSaving = isSaving;
    });
  }
}
