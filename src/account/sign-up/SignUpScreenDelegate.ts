import { computed, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { rejectField } from "@/ui-framework/forms/rejectField";
import { accountStrings } from "../accountStrings";
import { isEmail } from "../forms/checkCredentials";
import { ObservableSignInScreen } from "../sign-in/ObservableSignInScreen";
import type { SignInScreenDelegate } from "../sign-in/SignInScreenDelegate";

export class ObservableSignUpScreen extends ObservableSignInScreen {
  /** Keyboards like to add a blank after a completed address. */
  @computed get address(): string {
    return this.email.get().trim();
  }

  @computed get isValid(): boolean {
    return isEmail(this.address);
  }
}

export class SignUpScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableSignUpScreen,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
    readonly signInScreenDelegate: SignInScreenDelegate,
    /** Opened from the sign-in screen, which still lies below. */
    private readonly isBack: boolean,
  ) {}

  submit = async (): Promise<void> => {
    const { observableScreen } = this;
    const { email, address, isValid, isBusy } = observableScreen;
    if (isBusy) return;
    if (!isValid) {
      email.reject(() => (address ? accountStrings.emailIncomplete : accountStrings.emailMissing));
      email.focus();
      return;
    }
    this.setBusy(true);
    try {
      await this.eventBus.request(ActionType.USER__SIGN_UP_SEND_EMAIL, { email: address });
    } catch (caught) {
      this.setBusy(false);
      const failure = toFailure(caught);
      const isOfField = rejectField(failure, {
        [ErrorCode.USER__EMAIL_ALREADY_REGISTERED]: email,
        [ErrorCode.USER__INVALID_EMAIL]: email,
      });
      if (!isOfField) this.dialogs.showFailure(failure);
      return;
    }
    this.setBusy(false);
    this.navigatorDelegate.push(ScreenName.SIGN_UP_EMAIL_SCREEN, { email: address });
  };

  openSignIn = (): void => {
    if (this.isBack) this.navigatorDelegate.dismissScreen();
    else this.navigatorDelegate.push(ScreenName.SIGN_IN_SCREEN);
  };

  private setBusy(isBusy: boolean): void {
    runInAction(() => {
      this.observableScreen.isBusy = isBusy;
    });
  }
}
