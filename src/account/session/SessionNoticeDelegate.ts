import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { BLOCKED } from "@/core/request/handleServerError";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import type { DialogRecord } from "@/ui-framework/dialogs/records/DialogRecord";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { accountStrings } from "../accountStrings";
import { rememberedEmail } from "../sign-in/rememberedEmail";

/** Screens first tell of their own failed request, and close their own dialogs: the notice comes after them. */
const NOTICE_DELAY = 400;

/** Tells what has become of the learner's session, over whichever screen is open. */
export class SessionNoticeDelegate {
  private state: "quiet" | "coming" | "shown" | "leaving" = "quiet";
  private timer?: ReturnType<typeof setTimeout>;

  constructor(
    private readonly stores: Pick<RootStores, "userStore" | "globalVarStore">,
    private readonly dialogDelegate: DialogDelegate,
    private readonly rootScreenDelegate: RootScreenDelegate,
  ) {}

  /** The server no longer takes the token, and only the learner can get another. */
  showQuit(): void {
    if (this.state !== "quiet") return;
    this.state = "coming";
    this.setExpired(true);
    const show = () => {
      if (this.state !== "coming") return;
      this.state = "shown";
      const onClose = () => {
        this.setExpired(false);
        if (this.state === "shown") this.state = "quiet";
      };
      this.show({ testID: "SESSION_EXPIRED_DIALOG", message: strings.tokenExpired, onClose }, this.quit);
    };
    this.timer = setTimeout(() => this.dialogDelegate.dismiss(show), NOTICE_DELAY);
  }

  /** The session has a token again, or has ended: nothing is left to ask for. */
  withdraw(): void {
    clearTimeout(this.timer);
    if (this.state === "shown") this.dialogDelegate.dismiss();
    this.state = "quiet";
    this.setExpired(false);
  }

  showDamage(): void {
    this.showNews("DAMAGED_DIALOG", () => accountStrings.wordBookDamaged);
  }

  /** What fails for a blocked learner is no news to tell, and the sign-out waits until nothing is open. */
  clearWay(): void {
    this.setExpired(true);
    this.dialogDelegate.dismiss();
  }

  showBlocked(): void {
    this.showNews("BLOCKED_DIALOG", () => getFailureMessage({ errorCode: BLOCKED }));
  }

  /** Nothing is left to come back to. */
  leaveDeleted(): void {
    if (this.state === "leaving") return;
    this.state = "leaving";
    this.dialogDelegate.dismiss(() =>
      this.rootScreenDelegate.setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN),
    );
  }

  showDeleted(): void {
    this.showNews("DELETED_DIALOG", () => accountStrings.accountDeleted);
  }

  private showNews(testID: string, getMessage: () => string): void {
    const close = () => this.dialogDelegate.dismiss();
    setTimeout(() => this.show({ testID, message: getMessage() }, close), NOTICE_DELAY);
  }

  /** Unsent changes stay on the device, and go out after the next sign-in. */
  private readonly quit = (): void => {
    if (this.state === "leaving") return;
    this.state = "leaving";
    void rememberedEmail.keep(this.stores.userStore.currentUser?.email ?? "");
    this.dialogDelegate.dismiss(() =>
      this.rootScreenDelegate.setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN, { signsInAgain: true }),
    );
  };

  private show(dialog: DialogRecord, onPress: () => void): void {
    this.dialogDelegate.show({
      ...dialog,
      icon: Images.EGG_MAN_DELETE,
      closeOnTouchOutside: false,
      hidesCloseButton: true,
      buttonList: [{ testID: "OKAY_BTN", text: strings.Ok, type: "save" as const, onPress }],
    });
  }

  private setExpired(isTokenExpired: boolean): void {
    runInAction(() => {
      this.stores.globalVarStore.data.isTokenExpired = isTokenExpired;
    });
  }
}
