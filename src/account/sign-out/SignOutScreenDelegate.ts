import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import { ScreenState } from "@/core/enums/ScreenState";
import { KeyStorage } from "@/core/names/KeyStorage";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { makeInitialState } from "@/core/store/makeInitialState";
import type { ObservableRootStore } from "@/core/store/ObservableRootStore";
import { restoreLanguage } from "@/state/display-language/DisplayLanguageDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";

/** Empties the stores of what belonged to the learner. They stay in place: screens and reducers hold them. */
function resetState(rootStore: ObservableRootStore): void {
  runInAction(() => rootStore.reset(makeInitialState(rootStore.definitions)));
}

/** The last edit is small: if it takes longer, signing out is more important. */
const EDIT_LIMIT = 1000;

/** Ends the session once every other screen is gone, since they read what is emptied here. */
export class SignOutScreenDelegate {
  readonly hasFailed = observable.box(false);

  constructor(private readonly screen: OpenScreen<{ signsInAgain?: boolean }>) {}

  didAllScreenNameUnmountedExceptSignOutScreen = (): boolean =>
    this.screen.props.observableScreenRegistry.screenList.every(
      ({ screenName, screenState }) =>
        screenName === ScreenName.SIGN_OUT_SCREEN || screenState === ScreenState.UNMOUNTED,
    );

  /** Also what "Try again" does. */
  signOut = async (): Promise<void> => {
    runInAction(() => this.hasFailed.set(false));
    const { currentUser } = this.screen.rootStore.userStore;
    if (currentUser) {
      for (const key of [KeyStorage.KEY_AI, KeyStorage.AI_URL])
        void KeyValueStorage.delete(`${key}_${currentUser.userId}`);
      await this.forgetLastScreen();
    }
    try {
      await this.screen.eventBus.request(ActionType.USER__SIGN_OUT);
    } catch {
      runInAction(() => this.hasFailed.set(true));
      return;
    }
    await this.startAnew();
  };

  private forgetLastScreen(): Promise<void> {
    const settings = { [UserExtraDataName.LATEST_SCREEN]: { screenName: "", time: "" } };
    return new Promise((resolve) => {
      const timer = setTimeout(resolve, EDIT_LIMIT);
      const goOn = () => {
        clearTimeout(timer);
        resolve();
      };
      saveUserSettings(this.screen.eventBus, settings, { isLocal: true }).then(goOn, goOn);
    });
  }

  private async startAnew(): Promise<void> {
    resetState(this.screen.rootStore);
    void restoreLanguage();
    // Nobody is signed in, whatever the answer.
    await this.screen.eventBus.request(ActionType.USER__GET_SESSION).catch(() => {});
    const { navigatorDelegate, passedProps } = this.screen;
    navigatorDelegate.resetTo(
      passedProps.signsInAgain ? ScreenName.SIGN_IN_SCREEN : ScreenName.WELCOME_SCREEN,
    );
  }
}
