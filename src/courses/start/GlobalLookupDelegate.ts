import { runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { LookupRequest } from "@/core/store/ObservablePopupLookupStore";
import type { PopupRequest } from "@/dictionary/popup/PopupRequest";
import { preloadLookup } from "@/dictionary/preloadLookup";
import { display } from "@/platform/display";
import type { ScreenTools } from "@/ui-framework/containers/OpenScreen";

/** Between the tapped line and the card. */
const GAP = 21;
/** Only the touch is known: so far to each side its word may reach. */
const REACH = 64;

/** Opens the look-up for any text of the app: this tab is there as long as somebody is signed in. */
export class GlobalLookupDelegate {
  constructor(private readonly screen: ScreenTools) {}

  watch(): void {
    const { observer, rootStore } = this.screen;
    const { argsRaw, handleProcessTransText } = rootStore.popupLookupStore;
    observer.autorun(() => {
      // What a broken connection has left out comes with the next one.
      if (rootStore.networkStore.isConnected !== false) void preloadLookup(this.screen);
    });
    observer.autorun(() => {
      if (!handleProcessTransText.get()) return;
      const selection = argsRaw.get();
      runInAction(() => handleProcessTransText.set(false));
      if (selection) this.setPosition(selection);
    });
  }

  readonly setPosition = (selection: LookupRequest): void => {
    const { x, y, charHeight, content, context, index, translation } = selection;
    const { languageCode, explainedIn, showFullTrans } = selection;
    this.showPlayListSelect({
      top: y + charHeight + GAP,
      left: x,
      uncovered: [{ top: y - charHeight, bottom: y + charHeight, left: x - REACH, right: x + REACH }],
      heightBackgroundPopup: display.getSize().window.height,
      height: charHeight,
      text: content,
      languageCode,
      explainedIn,
      topBackgroundPopup: 100,
      lookUp: true,
      translateParagraph: false,
      hidePopupView: this.hidePopup,
      noOverlay: false,
      context,
      start: index,
      translation,
      charHeight,
      autoPronunciation: false,
      showFullTrans,
    });
  };

  private showPlayListSelect(args: PopupRequest): void {
    this.screen.navigatorDelegate.showLightBox(ScreenName.POPUP_LOOK_UP, {
      args,
      closePopup: this.hidePopup,
    });
  }

  private readonly hidePopup = (): void => this.screen.navigatorDelegate.dismissLightBox();
}
