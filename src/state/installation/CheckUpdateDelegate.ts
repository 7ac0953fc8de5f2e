import { getNativeUpdate } from "@/core/config/getNativeUpdate";
import { Platform } from "@/core/config/Platform";
import { get } from "@/core/config/remoteSettings";
import type { ObservablePopupStore } from "@/core/store/ObservablePopupStore";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { reportFailure } from "@/core/utils/reportFailure";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { outlineDialogButton, solidDialogButton } from "@/ui-framework/delegates/dialogButtonStyles";
import { openLink } from "@/ui-framework/links/openLink";

/** Tells of a newer version in the store: once per run, or each time when the running one is no longer served. */
export class CheckUpdateDelegate {
  constructor(
    private readonly dialogDelegate: DialogDelegate,
    private readonly popupStore: ObservablePopupStore,
  ) {}

  checkUpdateNative = (): void => {
    const { isCanUpdate, forceUpdate } = getNativeUpdate();
    if (!isCanUpdate || (this.popupStore.showPopupUpdated && !forceUpdate)) return;
    this.popupStore.showPopupUpdated = !forceUpdate;
    const update = {
      testID: "OKAY_BTN",
      text: Platform.isIos ? strings.btnAppStore : strings.btnGoogleStore,
      styles: solidDialogButton,
      onPress: () => {
        if (!forceUpdate) this.dialogDelegate.dismiss();
        this.openStore();
      },
    };
    const later = {
      testID: "CANCEL_BTN",
      text: strings.btnUpdateLater,
      styles: outlineDialogButton,
      onPress: () => this.dialogDelegate.dismiss(),
    };
    this.dialogDelegate.show({
      testID: "UPDATE_DIALOG",
      icon: Images.EGG_MAN_DELETE,
      title: strings.We_have_new_updates,
      message: strings.desc_new_updates,
      closeOnTouchOutside: false,
      noCloseButtonTop: true,
      verticalBtn: !forceUpdate,
      buttonList: forceUpdate ? [update] : [update, later],
    });
  };

  openStore = (): void => {
    const address = get(Platform.isIos ? "update_url_ios" : "update_url_android");
    openLink(address).catch((failure) => reportFailure(failure, "App store"));
  };
}
