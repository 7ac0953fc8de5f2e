import { runInAction } from "mobx";
import { isGuestEmail } from "@/account/guestPasswords";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { analyticsClient, RemoteLogger } from "@/core/analytics/RemoteLogger";
import { baseConstants } from "@/core/config/baseConstants";
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { KeyStorage } from "@/core/names/KeyStorage";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { CodedError } from "@/core/utils/CodedError";
import { DisplayLanguageSettingsDelegate } from "@/state/settings/DisplayLanguageSettingsDelegate";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { openWhatsNewPage } from "../whats-new/openWhatsNewPage";
import { MoreScreenIds } from "./MoreScreenIds";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

export class MoreScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly userStore: ObservableUserStore,
    private readonly observableScreen: ObservableMoreScreen,
    private readonly rootScreenDelegate: RootScreenDelegate,
    private readonly dialogDelegate: DialogDelegate,
    private readonly linkingDelegate: LinkingDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  checkWhatsNew = async (): Promise<void> => {
    const seen = await KeyValueStorage.getString(KeyStorage.KEY_WHAT_NEW).catch(() => undefined);
    this.setWhatsNew(seen !== baseConstants.version);
  };

  navigateToWhatsNewHistoryScreen = (): void => {
    RemoteLogger.logEvent("kest_whatsnew_click");
    openWhatsNewPage(this.navigatorDelegate);
    void KeyValueStorage.saveString(KeyStorage.KEY_WHAT_NEW, baseConstants.version);
    this.setWhatsNew(false);
  };

  /** The makers' page about learning with the browser extension. */
  openExtensionPage = (): void => {
    const { linkWendLandingPageFromSettingEn, linkWendLandingPageFromSettingVi } = config.links;
    const isEnglish = new DisplayLanguageSettingsDelegate(this.userStore).isEnglish();
    this.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, {
      link: isEnglish ? linkWendLandingPageFromSettingEn : linkWendLandingPageFromSettingVi,
      screenTitle: "Tovi",
    });
  };

  showDeletePopup = (): void =>
    this.dialogDelegate.confirm({
      icon: Images.WONDER,
      title: `${strings.deleteAccount}?`,
      message: strings.areYouSureDeleteAccount,
      refusal: strings.CancelSignout,
      refusalID: MoreScreenIds.NO_BTN,
      answer: strings.delete,
      answerID: MoreScreenIds.YES_BTN,
      isDestructive: true,
      onConfirm: this.deleteUser,
    });

  logOut = (): void => {
    void KeyValueStorage.delete("KEY_SET_DETAIL_TUTORIAL");
    const isGuest = isGuestEmail(this.userStore.existingCurrentUser.email);
    this.dialogDelegate.confirm({
      icon: Images.EGG_MAN_DELETE,
      title: `${strings.Log_out}?`,
      message: isGuest ? strings.logOutMessage1 : strings.logOutMessage2,
      verticalBtn: true,
      refusal: isGuest ? strings.Creat_account : strings.Cancel,
      refusalID: MoreScreenIds.NO_BTN,
      onRefuse: () => {
        if (isGuest) this.navigatorDelegate.push(ScreenName.SET_UP_ACCOUNT_SCREEN);
      },
      answer: strings.Log_out,
      answerID: MoreScreenIds.YES_BTN,
      isDiscouraged: isGuest,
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
