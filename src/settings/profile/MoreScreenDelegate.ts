import { runInAction } from "mobx";
import { isGuestEmail } from "@/account/guestPasswords";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { analyticsClient, RemoteLogger } from "@/core/analytics/RemoteLogger";
import { baseConstants } from "@/core/config/baseConstants";
import { config } from "@/core/config/config";
import { env } from "@/core/config/env";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { once } from "@/core/events/once";
import { KeyStorage } from "@/core/names/KeyStorage";
import type { Observer } from "@/core/observer/Observer";
import { KeyValueStorage } from "@/core/storage/KeyValueStorage";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { DisplayLanguageSettingsDelegate } from "@/state/settings/DisplayLanguageSettingsDelegate";
import type { ObservableUserStore } from "@/state/user/ObservableUserStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { LinkingDelegate } from "@/ui-framework/delegates/LinkingDelegate";
import type { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import type { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { openWhatsNewPage } from "../whats-new/openWhatsNewPage";
import { MoreScreenIds } from "./MoreScreenIds";
import type { ObservableMoreScreen } from "./ObservableMoreScreen";

export class MoreScreenDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly userStore: ObservableUserStore,
    private readonly observableLightBox: ObservableLightBox,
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
    this.dialogDelegate.showChoiceDialog({
      icon: Images.WONDER,
      title: `${strings.deleteAccount}?`,
      message: strings.areYouSureDeleteAccount,
      buttonList: [
        {
          testID: MoreScreenIds.NO_BTN,
          text: strings.CancelSignout,
          type: "cancel",
          onPress: () => this.dialogDelegate.dismiss(),
        },
        {
          testID: MoreScreenIds.YES_BTN,
          text: strings.delete,
          type: "delete",
          onPress: () => this.closeDialog(this.deleteUser),
        },
      ],
    });

  logOut = (): void => {
    void KeyValueStorage.delete("KEY_SET_DETAIL_TUTORIAL");
    const isGuest = isGuestEmail(this.userStore.existingCurrentUser.email);
    this.dialogDelegate.showChoiceDialog({
      icon: Images.EGG_MAN_DELETE,
      title: `${strings.Log_out}?`,
      message: isGuest ? strings.logOutMessage1 : strings.logOutMessage2,
      closeOnTouchOutside: true,
      verticalBtn: true,
      buttonList: [
        {
          testID: MoreScreenIds.NO_BTN,
          text: isGuest ? strings.Creat_account : strings.Cancel,
          type: isGuest ? "save" : "cancel",
          onPress: () => {
            this.dialogDelegate.dismiss();
            if (isGuest) this.navigatorDelegate.push(ScreenName.SET_UP_ACCOUNT_SCREEN);
          },
        },
        {
          testID: MoreScreenIds.YES_BTN,
          text: strings.Log_out,
          type: isGuest ? "cancel" : "save",
          onPress: () => {
            analyticsClient.identify("guest");
            this.closeDialog(() => this.rootScreenDelegate.setRootToSingleScreen(ScreenName.SIGN_OUT_SCREEN));
          },
        },
      ],
    });
  };

  /** The page does it, once the learner has confirmed it there. */
  private readonly deleteUser = (): void => {
    this.eventBus.pubsub(
      createAction(ActionType.USER__GET_TOKEN),
      group(
        once<{ accessToken: string }>(ActionType.USER__GET_TOKEN_SUCCEEDED, ({ accessToken }) => {
          const query = new URLSearchParams({ token: accessToken });
          void this.linkingDelegate.openLink(`${env.SERVER_URL}/delete-account-kest?${query}`);
        }),
        once<Failure>(ActionType.USER__GET_TOKEN_FAILED, (failure) =>
          this.dialogDelegate.showFailedDialog(failure),
        ),
      ),
    );
  };

  /** What follows may open a dialog or take the screens away, so this one has to be gone. */
  private closeDialog(next: () => void): void {
    this.dialogDelegate.dismiss();
    this.observer.when(() => this.observableLightBox.state === LightBoxState.UNMOUNTED, next);
  }

  private setWhatsNew(isNew: boolean): void {
    runInAction(() => {
      this.observableScreen.isWhatNew = isNew;
    });
  }
}
