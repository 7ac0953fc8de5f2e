/*
 * Decides from the native update information whether to show a dialog, and leads to the app store
 * of the platform. The flag in the popup store is what remembers, between calls, that an optional
 * update was already announced.
 */
import { getNativeUpdate } from "@/core/config/getNativeUpdate";
import { Platform } from "@/core/config/Platform";
import { get } from "@/core/config/remoteSettings";
import type { RootStores } from "@/core/store/RootStores";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { openLink } from "@/ui-framework/links/openLink";

/** Tells of a newer version in the store: once per run, or each time when the running one is no longer served. */
export class CheckUpdateDelegate {
  constructor(
    private readonly screen: { dialogDelegate: DialogDelegate; rootStore: Pick<RootStores, "popupStore"> },
  ) {}

  checkUpdateNative = (): void => {
    const { dialogDelegate, rootStore } = this.screen;
    const { popupStore } = rootStore;
    const { isCanUpdate, forceUpdate } = getNativeUpdate();
    if (!isCanUpdate || (popupStore.showPopupUpdated && !forceUpdate)) return;
    // An optional update sets the flag, so the next check returns early. A required one clears it
    // and also passes the condition above, so its dialog comes back with every check.
    popupStore.showPopupUpdated = !forceUpdate;
    const update = {
      testID: "OKAY_BTN",
      text: Platform.isIos ? strings.btnAppStore : strings.btnGoogleStore,
      type: "save" as const,
      // A required update does not dismiss the dialog here, so it is not taken away when the
      // learner goes to the store.
      onPress: () => {
        if (!forceUpdate) dialogDelegate.dismiss();
        this.openStore();
      },
    };
    const later = {
      testID: "CANCEL_BTN",
      text: strings.btnUpdateLater,
      type: "cancel" as const,
      onPress: () => dialogDelegate.dismiss(),
    };
    // Touches outside and the close button are ruled out, which leaves the buttons: both for an
    // optional update, only the one to the store for a required one.
    dialogDelegate.show({
      testID: "UPDATE_DIALOG",
      icon: Images.EGG_MAN_DELETE,
      title: strings.We_have_new_updates,
      message: strings.desc_new_updates,
      closeOnTouchOutside: false,
      hidesCloseButton: true,
      verticalBtn: !forceUpdate,
      buttonList: forceUpdate ? [update] : [update, later],
    });
  };

  openStore = (): void => {
    const address = get(Platform.isIos ? "update_url_ios" : "update_url_android");
    openLink(address).catch((failure) => reportFailure(failure, "App store"));
  };
}
