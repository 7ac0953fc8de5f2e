/*
 * Carries out what the rows and buttons of the profile tab ask for, and writes the news dot and
 * developer mode to its model. Stores, event bus, dialogs and navigator all come from the one
 * screen it is given. Logging out and deleting differ in their order: unsent changes are sent
 * before the question about logging out, while deletion asks first and then opens a web page.
 */
import { runInAction } from "mobx";
import { isGuestEmail } from "@/account/guestPasswords";
import { UnsentChangesDelegate } from "@/account/sign-out/UnsentChangesDelegate";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { analyticsClient, RemoteLogger } from "@/core/analytics/RemoteLogger";
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { joinSentences } from "@/core/strings/joinSentences";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { CodedError } from "@/core/utils/CodedError";
import { developerMode } from "@/state/settings/developerMode";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { settingsStrings } from "../settingsStrings";
import { SynchronizerScreenDelegate } from "../synchronizer/SynchronizerScreenDelegate";
import { openWhatsNewPage } from "../whats-new/openWhatsNewPage";
import { readNews } from "../whats-new/readNews";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";
import { SyncProgress } from "./SyncProgress";

const IDIOM_SAMPLE =
  "I was over the moon when they offered me the job, but after a week of burning the midnight oil I felt under the weather, so I decided to call it a day, take the bull by the horns and tell my boss that it was not my cup of tea at all.";

export class MoreScreenDelegate {
  readonly syncProgress: SyncProgress;
  /**
   * True while logOut is sending, so that a second press does not start a second round and a
   * second dialog.
   */
  private isSendingChanges = false;

  constructor(private readonly screen: OpenScreen<object, ObservableMoreScreen>) {
    this.syncProgress = new SyncProgress(screen);
  }

  /**
   * The press starts the round and gets nothing back; syncProgress brings the state to the button
   * through the stores.
   */
  triggerSync = (): void => new SynchronizerScreenDelegate(this.screen).triggerSync();

  chatWithUs = (): void => new ChatDelegate(this.screen).chatWithUs(ChatWhere.PROFILE);

  checkWhatsNew = async (): Promise<void> => {
    // A failed check counts as not up to date, and the negation turns that into a dot: a rejection
    // gives false, and false gives an isWhatNew of true.
    this.setWhatsNew(!(await readNews.isUpToDate().catch(() => false)));
  };

  checkDeveloperMode = async (): Promise<void> => {
    this.screen.observableScreen.isDevMob = await developerMode.isOn();
  };

  /** Who asks for it need not wait until the app would ask. */
  rateThisApp = (): void =>
    this.screen.navigatorDelegate.showModal(ScreenName.RATING_SCREEN, { momentFrom: "profile" });

  /**
   * The sample is English, which from has to match; a text in another language needs another code
   * there.
   */
  navigateToAiIdiomExplain = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.AI_IDIOM_SCREEN, {
      text: IDIOM_SAMPLE,
      from: "en",
      to: "vi",
    });

  /**
   * The dot goes out at once, without asking readNews; that is done when the tab next appears.
   */
  navigateToWhatsNewHistoryScreen = (): void => {
    RemoteLogger.logEvent("kest_whatsnew_click");
    openWhatsNewPage(this.screen.navigatorDelegate);
    this.setWhatsNew(false);
  };

  /** The makers' page about learning with the browser extension. */
  openExtensionPage = (): void => {
    const { linkWendLandingPageFromSettingEn, linkWendLandingPageFromSettingVi } = config.links;
    // Vietnamese has its own page, and every other display language gets the English one.
    const isVietnamese = getLanguage() === DisplayLanguage.VI;
    this.screen.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
      link: isVietnamese ? linkWendLandingPageFromSettingVi : linkWendLandingPageFromSettingEn,
      screenTitle: "Tovi",
    });
  };

  showDeletePopup = (): void =>
    this.screen.dialogDelegate.confirm({
      icon: Images.WONDER,
      title: settingsStrings.askToDelete,
      message: strings.areYouSureDeleteAccount,
      refusal: strings.CancelSignout,
      refusalID: "NO_BTN",
      answer: strings.delete,
      answerID: "YES_BTN",
      isDestructive: true,
      onConfirm: this.deleteUser,
    });

  logOut = async (): Promise<void> => {
    if (this.isSendingChanges) return;
    this.isSendingChanges = true;
    // Sending comes before the question, because its result, a warning or undefined, becomes part
    // of the message.
    const warning = await new UnsentChangesDelegate(this.screen).sendAll();
    // Cleared before the dialog opens, so that a learner who refuses can press the button again.
    this.isSendingChanges = false;
    this.askToLogOut(warning);
  };

  private askToLogOut(warning?: string): void {
    void KeyValueStorage.delete("KEY_SET_DETAIL_TUTORIAL");
    const { dialogDelegate, navigatorDelegate, rootStore } = this.screen;
    // Decides between two dialogs. For a guest the warning is joined to the usual message, and
    // refusing leads to setting up an account. For others the warning takes the place of the usual
    // message, and refusing has no action of its own.
    const isGuest = isGuestEmail(rootStore.userStore.existingCurrentUser.email);
    dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      title: settingsStrings.askToLogOut,
      verticalBtn: true,
      // What the message advises is what stands out.
      ...(isGuest
        ? {
            message: joinSentences(strings.logOutMessage1, warning),
            refusal: strings.Create_account,
            refusalID: "CREATE_ACCOUNT_BTN",
            onRefuse: () => navigatorDelegate.push(ScreenName.SET_UP_ACCOUNT_SCREEN),
            isDestructive: true,
            isDiscouraged: true,
          }
        : {
            message: warning ?? strings.logOutMessage2,
            refusal: strings.CancelSignout,
            refusalID: "NO_BTN",
          }),
      answer: strings.Log_out,
      answerID: "YES_BTN",
      // Changes the identity for analytics, then makes the sign-out screen the single root. No
      // session is ended in this method itself.
      onConfirm: () => {
        analyticsClient.identify("guest");
        new RootScreenDelegate(rootStore.themeStore).setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN);
      },
    });
  }

  /** The page does it, once the learner has confirmed it there. */
  private readonly deleteUser = async (): Promise<void> => {
    const { dialogDelegate, eventBus, rootStore } = this.screen;
    try {
      // Thrown inside the try, so that being offline ends in the same dialog as a failed request.
      // A connection that is not known passes and is left to the request.
      if (rootStore.networkStore.isConnected === false)
        throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR);
      const { accessToken } = await eventBus.request(ActionType.USER__GET_TOKEN);
      // Without it the page would not know whose account is meant.
      if (!accessToken) throw new CodedError(ErrorCode.GENERAL__UNKNOWN_ERROR, "The session has no token.");
      // URLSearchParams encodes the values, so a token with a plus sign or an ampersand arrives
      // whole.
      const query = new URLSearchParams({ token: accessToken, lang: getLanguage() });
      void new LinkingDelegate(dialogDelegate).openLink(`${env.SERVER_URL}/delete-account-kest?${query}`);
    } catch (caught) {
      dialogDelegate.showFailedDialog(toFailure(caught));
    }
  };

  private setWhatsNew(isNew: boolean): void {
    // checkWhatsNew gets here after an await, outside any action, and MobX wants changes to
    // observables made inside one.
    runInAction(() => {
      this.screen.observableScreen.isWhatNew = isNew;
    });
  }
}
