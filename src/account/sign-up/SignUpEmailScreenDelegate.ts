/*
 * Runs the page that waits for a sign-up mail. The seconds left live in the observable model: an
 * interval lowers them, and a resend goes out only once they are at zero. A resend that succeeds
 * puts them back to 5 and starts the interval anew, while one that fails leaves them at zero, so
 * that it can be tried again at once.
 */
import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { rememberedEmail } from "../sign-in/rememberedEmail";

/** Seconds after which a missing e-mail may be sent again. */
const RESEND_PAUSE = 5;

export class ObservableSignUpEmailScreen extends ObservableScreen {
  @observable accessor seconds = RESEND_PAUSE;

  constructor(readonly email: string) {
    super();
  }
}

export class SignUpEmailScreenDelegate {
  private readonly dialogs: RequestDialogs;
  private timer?: ReturnType<typeof setInterval>;

  constructor(private readonly screen: OpenScreen<object, ObservableSignUpEmailScreen>) {
    this.dialogs = new RequestDialogs(screen.dialogDelegate);
  }

  /**
   * Goes on from the seconds in the model and does not reset them. From 5, five ticks lead to 0,
   * and the sixth finds 0 and ends the interval.
   */
  startCountDown = (): void => {
    this.clearInterval();
    this.timer = setInterval(() => {
      const { seconds } = this.screen.observableScreen;
      if (seconds === 0) this.clearInterval();
      else this.setSeconds(seconds - 1);
    }, 1000);
  };

  /**
   * The inner call is the global function, as a member would need `this.`. Clearing before any
   * start does nothing.
   */
  clearInterval = (): void => clearInterval(this.timer);

  resendEmail = async (): Promise<void> => {
    const { eventBus, observableScreen } = this.screen;
    const { seconds, email } = observableScreen;
    if (seconds !== 0) return;
    const onProgress = () => this.dialogs.showWaiting(strings.Creating_account_wait);
    try {
      await eventBus.request(ActionType.USER__SIGN_UP_SEND_EMAIL, { email }, { onProgress });
    } catch (caught) {
      return this.dialogs.showFailure(toFailure(caught));
    }
    this.dialogs.dismiss();
    this.setSeconds(RESEND_PAUSE);
    this.startCountDown();
  };

  backToSignIn = async (): Promise<void> => {
    await rememberedEmail.keep(this.screen.observableScreen.email);
    this.screen.navigatorDelegate.resetTo(ScreenName.SIGN_IN_SCREEN);
  };

  /** The form lies below, with what was typed. */
  changeAddress = (): void => this.screen.navigatorDelegate.dismissScreen();

  private setSeconds(seconds: number): void {
    // Interval ticks and code after an `await` run outside any MobX action, so the change needs
    // one of its own.
    runInAction(() => {
      this.screen.observableScreen.seconds = seconds;
    });
  }
}
