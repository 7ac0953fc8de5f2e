import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { AddSetDelegate } from "@/state/set/AddSetDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { OfferedLanguage } from "@/ui-framework/language-picker/LanguagePicker";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { setStrings } from "../setStrings";

export class CreateFirstSetScreenDelegate {
  @observable accessor isSaving = false;

  constructor(
    private readonly addSetDelegate: AddSetDelegate,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly dialogDelegate: DialogDelegate,
  ) {}

  readonly handleLanguageSelect = (language: OfferedLanguage): void => {
    this.setSaving(true);
    this.addSetDelegate.saveAdd(language, {
      onSaveSucceeded: () => this.rootScreenDelegate.setRootToTabBasedScreen(),
      onSaveFailed: (failure) => {
        this.setSaving(false);
        this.dialogDelegate.showSaveFailedDialog(failure);
      },
    });
  };

  readonly showConfirmLogout = (): void =>
    this.dialogDelegate.confirm({
      title: strings.logOut,
      message: setStrings.logOut,
      refusalID: "NO_BTN",
      answer: strings.logOut,
      answerID: "YES_BTN",
      isDiscouraged: true,
      onConfirm: () => this.rootScreenDelegate.setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN),
    });

  private setSaving(isSaving: boolean): void {
    runInAction(() => {
      this.isSaving = isSaving;
    });
  }
}
