import { observable, runInAction } from "mobx";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import { strings } from "@/core/strings/strings";
import type { AddSetDelegate } from "@/state/set/AddSetDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import type { Language } from "../LanguagePicker";
import { setStrings } from "../setStrings";
import { CreateFirstSetScreenIds } from "./CreateFirstSetScreenIds";

export class CreateFirstSetScreenDelegate {
  @observable accessor isSaving = false;

  constructor(
    private readonly observer: Observer,
    private readonly observableLightBox: ObservableLightBox,
    private readonly addSetDelegate: AddSetDelegate,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly dialogDelegate: DialogDelegate,
  ) {}

  readonly handleLanguageSelect = (language: Language): void => {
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
    this.dialogDelegate.showChoiceDialog({
      title: strings.logOut,
      message: setStrings.logOut,
      closeOnTouchOutside: true,
      buttonList: [
        {
          testID: CreateFirstSetScreenIds.YES_BTN,
          text: strings.logOut,
          type: "cancel",
          onPress: this.logOut,
        },
        {
          testID: CreateFirstSetScreenIds.NO_BTN,
          text: strings.Cancel,
          type: "save",
          onPress: () => this.dialogDelegate.dismiss(),
        },
      ],
    });

  private readonly logOut = (): void => {
    this.dialogDelegate.dismiss();
    this.observer.when(
      () => this.observableLightBox.state === LightBoxState.UNMOUNTED,
      () => this.rootScreenDelegate.setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN),
    );
  };

  private setSaving(isSaving: boolean): void {
    runInAction(() => {
      this.isSaving = isSaving;
    });
  }
}
