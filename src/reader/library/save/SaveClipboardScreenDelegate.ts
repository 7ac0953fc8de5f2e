import { observable, runInAction } from "mobx";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import type { SaveClipboardDelegate } from "../SaveClipboardDelegate";
import type { SavedText } from "../SavedText";

export class ObservableSaveClipboardScreen extends ObservableScreen {
  @observable accessor title: string;
  @observable accessor image: string;

  constructor(readonly saved: SavedText) {
    super();
    this.title = saved.title ?? "";
    this.image = saved.image ?? "";
  }
}

/** Gives a saved text its name and picture. */
export class SaveClipboardScreenDelegate {
  private isSaving = false;

  constructor(
    private readonly model: ObservableSaveClipboardScreen,
    private readonly saveClipboardDelegate: Pick<SaveClipboardDelegate, "saveAdd">,
    private readonly pictureDelegate: Pick<TermPictureDelegate, "choose">,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly onSaved: (saved: SavedText) => void = () => showToast(strings.Saved),
  ) {}

  readonly changeTitle = (title: string): void =>
    runInAction(() => {
      this.model.title = title;
    });

  readonly selectImage = (image: string): void =>
    runInAction(() => {
      this.model.image = image;
    });

  readonly choosePhoto = (): void => {
    const { title, saved } = this.model;
    this.pictureDelegate.choose(title.trim(), `saved_text_${saved.id}`, this.selectImage);
  };

  readonly save = (): void => {
    const { title, image, saved } = this.model;
    if (!title.trim() || this.isSaving) return;
    this.isSaving = true;
    const record = { ...saved, title: title.trim(), image, updatedAt: new Date() };
    void this.saveClipboardDelegate.saveAdd(record, {
      onSaveSucceeded: () => {
        this.navigatorDelegate.dismissScreen();
        this.onSaved(record);
      },
      onSaveFailed: (failure) => {
        this.isSaving = false;
        this.dialogDelegate.showSaveFailedDialog(failure);
      },
    });
  };
}
