/*
 * Switches developer mode on and off and copies the coin error log. Switching on takes a typed
 * code: the field is cleared, the dialog opens, the field writes into the model, and checkCode
 * compares the result when the user confirms. Switching off takes a confirmation but no code. Both
 * ways end in setDeveloperMode, which keeps the model and the saved state in step.
 */
import { observable, runInAction } from "mobx";
import type { ReactElement } from "react";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import { clipboard } from "@/platform/clipboard";
import { developerMode } from "@/state/settings/developerMode";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { showSnackBar, showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { settingsStrings } from "../settingsStrings";

/** Copies a text, and says so when it is done. */
async function copyClipboard(text: string, notice: string): Promise<void> {
  if (!text) return;
  try {
    // The notice waits for this, so it isn't shown for a copy that failed.
    await clipboard.setText(text);
    showToast(notice);
  } catch (failure) {
    reportFailure(failure, "clipboard");
  }
}

export class ObservableInfoSettingScreen extends ObservableScreen {
  /** Developer mode. */
  @observable accessor isDevMob = false;
  /** What was typed to switch it on. */
  @observable accessor codeDevMod = "";
}

/** Developer mode takes updates that are still being tried out. It belongs to this device. */
export class InfoSettingScreenDelegate {
  constructor(
    private readonly screen: OpenScreen<object, ObservableInfoSettingScreen>,
    /** A build without one lets nobody in. */
    private readonly accessCode: string | undefined,
  ) {}

  get isForDevelopers(): boolean {
    // An empty code counts as none, just as in checkCode.
    return Boolean(this.accessCode);
  }

  initCheckRegisterDev = async (): Promise<void> => {
    const isOn = await developerMode.isOn();
    // The code after an `await` runs outside the earlier action, so the change needs its own.
    runInAction(() => {
      this.screen.observableScreen.isDevMob = isOn;
    });
  };

  /** `field` writes what is typed into the screen's model. */
  inputCodeToOpenDevMode = (field: ReactElement): void => {
    // Clears what an earlier attempt left behind, and must come before the dialog shows the field.
    runInAction(() => {
      this.screen.observableScreen.codeDevMod = "";
    });
    this.screen.dialogDelegate.confirm({
      title: strings.Add_code_to_pass,
      mainElem: field,
      closeOnTouchOutside: false,
      refusalID: "CLOSE_DIALOG_BTN",
      answer: strings.Ok,
      onConfirm: this.checkCode,
    });
  };

  onConfirmDev = (): void => {
    this.screen.dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      message: strings.set_dev_title_remove,
      refusalID: "CLOSE_DIALOG_BTN",
      answer: strings.remove,
      onConfirm: () => this.setDeveloperMode(false),
    });
  };

  /** For a report to the makers. */
  showCoinError = async (): Promise<void> => {
    const log = await KeyValueStorage.getObject(KeyStorage.LOG_COIN_ERROR);
    // With no log saved, nothing is copied and no notice appears.
    if (log !== undefined) await copyClipboard(JSON.stringify(log), strings.copied);
  };

  private readonly checkCode = (): void => {
    // The first test matters when there is no code: with "" as the code and nothing typed, the
    // comparison alone would be true.
    if (this.accessCode && this.screen.observableScreen.codeDevMod === this.accessCode)
      this.setDeveloperMode(true);
    else showSnackBar({ text: settingsStrings.codeNotFound });
  };

  /**
   * The model changes at once, so the page doesn't wait for the save that follows.
   */
  private setDeveloperMode(isOn: boolean): void {
    runInAction(() => {
      this.screen.observableScreen.isDevMob = isOn;
    });
    void developerMode.set(isOn);
  }
}
