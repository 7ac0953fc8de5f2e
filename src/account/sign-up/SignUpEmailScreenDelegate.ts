import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { strings } from "@/core/strings/strings";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { RequestDialogs } from "../forms/RequestDialogs";
import { rememberedEmail } from "../sign-in/rememberedEmail";
import { type ObservableSignUpEmailScreen, RESEND_PAUSE } from "./ObservableSignUpEmailScreen";
import { requestSignUpEmail } from "./requestSignUpEmail";

export class SignUpEmailScreenDelegate {
  private timer?: ReturnType<typeof setInterval>;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableSignUpEmailScreen,
    private readonly dialogs: RequestDialogs,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  startCountDown = (): void => {
    this.clearInterval();
    this.timer = setInterval(() => {
      if (this.observableScreen.seconds === 0) this.clearInterval();
      else this.setSeconds(this.observableScreen.seconds - 1);
    }, 1000);
  };

  clearInterval = (): void => clearInterval(this.timer);

  resendEmail = (): void => {
    const { seconds, email } = this.observableScreen;
    if (seconds !== 0) return;
    requestSignUpEmail(this.eventBus, email, {
      onSending: () => this.dialogs.showWaiting(strings.Creating_account_wait),
      onSent: () => {
        this.dialogs.dismiss();
        this.setSeconds(RESEND_PAUSE);
        this.startCountDown();
      },
      onFailed: (failure) => this.dialogs.showFailure(failure),
    });
  };

  backToSignIn = async (): Promise<void> => {
    await rememberedEmail.keep(this.observableScreen.email);
    this.navigatorDelegate.resetTo(ScreenName.SIGN_IN_SCREEN);
  };

  private setSeconds(seconds: number): void {
    runInAction(() => {
      this.observableScreen.seconds = seconds;
    });
  }
}
