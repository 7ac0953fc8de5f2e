import { runInAction } from "mobx";
import { isGuestEmail } from "@/account/guestPasswords";
import { UnsentChangesDelegate } from "@/account/sign-out/UnsentChangesDelegate";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { analyticsClient, RemoteLogger } from "@/core/analytics/RemoteLogger";
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { DisplayLanguage } from "@/core/enums/DisplayLanguage";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { getLanguage } from "@/core/strings/currentLanguage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { CodedError } from "@/core/utils/CodedError";
import { developerMode } from "@/state/settings/developerMode";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { openDictionary } from "@/ui-framework/containers/openDictionary";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { openWhatsNewPage } from "../whats-new/openWhatsNewPage";
import { readNews } from "../whats-new/readNews";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

const IDIOM_SAMPLE =
  "I was over the moon when they offered me the job, but after a week of burning the midnight oil I felt under the weather, so I decided to call it a day, take the bull by the horns and tell my boss that it was not my cup of tea at all.";

export class MoreScreenDelegate {
  private readonly unsentChangesDelegate: UnsentChangesDelegate;

  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: ObservableUserStore,
    private readonly observableScreen: ObservableMoreScreen,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly linkingDelegate: LinkingDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {
    this.unsentChangesDelegate = new UnsentChangesDelegate(eventBus, dialogDelegate);
  }

  checkWhatsNew = async (): Promise<void> => {
    this.setWhatsNew(!(await readNews.isUpToDate().catch(() => false)));
  };

  checkDeveloperMode = async (): Promise<void> => {
    this.observableScreen.isDevMob = await developerMode.isOn();
  };

  goDic = (): void => openDictionary(this.navigatorDelegate);

  /** Who asks for it need not wait until the app would ask. */
  rateThisApp = (): void =>
    this.navigatorDelegate.showModal(ScreenName.RATING_SCREEN, { momentFrom: "profile" });

  navigateToAiIdiomExplain = (): void =>
    this.navigatorDelegate.push(ScreenName.AI_IDIOM_SCREEN, { text: IDIOM_SAMPLE, from: "en", to: "vi" });

  navigateToWhatsNewHistoryScreen = (): void => {
    RemoteLogger.logEvent("kest_whatsnew_click");
    openWhatsNewPage(this.navigatorDelegate);
    this.setWhatsNew(false);
  };

  /** The makers' page about learning with the browser extension. */
  openExtensionPage = (): void => {
    const { linkWendLandingPageFromSettingEn, linkWendLandingPageFromSettingVi } = config.links;
    const isVietnamese = getLanguage() === DisplayLanguage.VI;
    this.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
      link: isVietnamese ? linkWendLandingPageFromSettingVi : linkWendLandingPageFromSettingEn,
      screenTitle: "Tovi",
    });
  };

  showDeletePopup = (): void =>
    this.dialogDelegate.confirm({
      icon: Images.WONDER,
      title: `${strings.deleteAccount}?`,
      message: strings.areYouSureDeleteAccount,
      refusal: strings.CancelSignout,
      refusalID: "NO_BTN",
      answer: strings.delete,
      answerID: "YES_BTN",
      isDestructive: true,
      onConfirm: this.deleteUser,
    });

  logOut = (): Promise<void> => this.unsentChangesDelegate.sendBefore(this.askToLogOut);

  private readonly askToLogOut = (warning?: string): void => {
    void KeyValueStorage.delete("KEY_SET_DETAIL_TUTORIAL");
    const isGuest = isGuestEmail(this.userStore.existingCurrentUser.email);
    this.dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      title: `${strings.Log_out}?`,
      message: isGuest
        ? `${strings.logOutMessage1} ${warning ?? ""}`.trim()
        : (warning ?? strings.logOutMessage2),
      verticalBtn: true,
      refusal: strings.CancelSignout,
      refusalID: "NO_BTN",
      answer: strings.Log_out,
      answerID: "YES_BTN",
      onConfirm: () => {
        analyticsClient.identify("guest");
        this.rootScreenDelegate.setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN);
      },
    });
  };

  /** The page does it, once the learner has confirmed it there. */
  private readonly deleteUser = async (): Promise<void> => {
    try {
      const { accessToken } = await this.eventBus.request(ActionType.USER__GET_TOKEN);
      // Without it the page would not know whose account is meant.
      if (!accessToken) throw new CodedError(ErrorCode.GENERAL__UNKNOWN_ERROR, "The session has no token.");
      const query = new URLSearchParams({ token: accessToken });
      void this.linkingDelegate.openLink(`${env.SERVER_URL}/delete-account-kest?${query}`);
    } catch (caught) {
      this.dialogDelegate.showFailedDialog(toFailure(caught));
    }
  };

  private setWhatsNew(isNew: boolean): void {
    runInAction(() => {
      this.observableScreen.isWhatNew = isNew;
    });
  }
}
