/*
 * Saves the language picked by a learner without one and then replaces the root with the tabs, or
 * sends the learner to sign out once that is confirmed. The isSaving flag links it to the view,
 * which disables its rows meanwhile.
 */
import { observable, runInAction } from "mobx";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";
import type { OfferedLanguage } from "@/ui-framework/language-picker/LanguagePicker";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { setStrings } from "../setStrings";

export class CreateFirstSetScreenDelegate {
  @observable accessor isSaving = false;

  private readonly rootScreenDelegate: RootScreenDelegate;

  constructor(private readonly screen: ScreenTools) {
    this.rootScreenDelegate = new RootScreenDelegate(screen.rootStore.themeStore);
  }

  readonly handleLanguageSelect = async (language: OfferedLanguage): Promise<void> => {
    this.setSaving(true);
    try {
      await new AddSetDelegate(this.screen).saveAdd(language);
    } catch (caught) {
      // Only a failure frees the rows for another try. After a success isSaving stays true, so no
      // second language can be tapped while the tabs take over.
      this.setSaving(false);
      this.screen.dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    this.rootScreenDelegate.setRootToTabBasedScreen();
  };

  readonly showConfirmLogout = (): void =>
    this.screen.dialogDelegate.confirm({
      title: strings.logOut,
      message: setStrings.logOut,
      refusalID: "NO_BTN",
      answer: strings.logOut,
      answerID: "YES_BTN",
      isDiscouraged: true,
      onConfirm: () => this.rootScreenDelegate.setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN),
    });

  private setSaving(isSaving: boolean): void {
    // After an await the code no longer runs inside an action, so each change of the flag is
    // wrapped in one.
    runInAction(() => {
      this.isSaving = isSaving;
    });
  }
}
