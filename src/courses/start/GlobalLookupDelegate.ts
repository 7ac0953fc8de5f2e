import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Observer } from "@/core/observer/Observer";
import type { LookupRequest, ObservablePopupLookupStore } from "@/core/stores/ObservablePopupLookupStore";
import type { PopupRequest } from "@/dictionary/popup/PopupRequest";
import { display } from "@/platform/display";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { modalStyles } from "@/ui-framework/styles/modalStyles";

/** Between the tapped line and the card. */
const GAP = 21;

/** Opens the look-up for any text of the app: this tab is there as long as somebody is signed in. */
export class GlobalLookupDelegate {
  /** Kept to open the card again once the learner has chosen a word book. */
  private dataGlobalTrans?: LookupRequest;

  constructor(
    private readonly observer: Observer,
    private readonly popupLookupStore: ObservablePopupLookupStore,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  watch(): void {
    const { argsRaw, handleProcessTransText } = this.popupLookupStore;
    this.observer.autorun(() => {
      if (!handleProcessTransText.get()) return;
      const selection = argsRaw.get();
      runInAction(() => handleProcessTransText.set(false));
      if (selection) this.setPosition(selection);
    });
  }

  readonly setPosition = (selection: LookupRequest): void => {
    const { x, y, charHeight, content, context } = selection;
    this.dataGlobalTrans = selection;
    this.showPlayListSelect({
      top: y + charHeight + GAP,
      left: x,
      heightBackgroundPopup: display.getSize().window.height,
      height: charHeight,
      text: content,
      topBackgroundPopup: 100,
      lookUp: true,
      translateParagraph: false,
      hidePopupView: this.hidePopup,
      noOverlay: false,
      context,
      charHeight,
      autoPronunciation: false,
    });
  };

  private showPlayListSelect(args: PopupRequest): void {
    const passedProps = {
      text: args.context,
      args,
      isGlobal: true,
      closePopup: this.hidePopup,
      callBackSelectWb: () => {
        if (this.dataGlobalTrans) this.setPosition(this.dataGlobalTrans);
      },
    };
    this.navigatorDelegate.showLightBox(
      ScreenName.POPUP_LOOK_UP,
      passedProps,
      modalStyles.getLightBoxScreenStyles(),
    );
  }

  private readonly hidePopup = (): void => this.navigatorDelegate.dismissLightBox();
}
