import { runInAction } from "mobx";
import type { AdapterConstants } from "@/core/enums/AdapterConstants";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { cutWords } from "@/core/text/cutWords";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { PageMessage } from "../bridge/dispatchWebViewMessage";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { PageConnection } from "../PageConnection";
import type { PageReadAloudDelegate } from "../speaking/PageReadAloudDelegate";

const CARD_HEIGHT = 216;
const GAP = 8;
/** More words are translated as a passage. */
const MOST_LOOKED_UP = 3;

interface Parts {
  eventBus: Pick<EventBus, "request">;
  page: PageConnection;
  popupDelegate: Pick<PopupLookupDelegate, "showPopup" | "clearData">;
  readAloudDelegate: Pick<PageReadAloudDelegate, "interrupt" | "goOn">;
  getLanguage(): string;
}

/** Shows the look-up card for the words that the page marks. */
export class PageLookupDelegate {
  constructor(
    private readonly model: ObservableReaderSearchScreen,
    private readonly parts: Parts,
  ) {}

  /** A word was touched or selected; without one the card closes. */
  readonly setPosition = (word: PageMessage<AdapterConstants.GET_POSITION>): void => {
    const { model, parts } = this;
    const { x, y, width, height, content, context } = word;
    const isPlaced = (x !== 0 || y !== 0) && (x >= 0 || y >= 0);
    if (model.disable || !isPlaced || !content.trim() || (model.isReadAudio && !model.popupAudio)) {
      this.hidePopupLookup();
      return;
    }
    parts.readAloudDelegate.interrupt();
    const { observableLearningTimer: timer, area } = model;
    timer.totalInputSeconds = timer.seconds;
    const isPassage = cutWords(content, parts.getLanguage()).length > MOST_LOOKED_UP;
    const bottom = area.top + y + height;
    const isBelow = bottom + GAP + CARD_HEIGHT <= area.top + area.height;
    const request = {
      top: isBelow ? bottom + GAP : Math.max(area.top + y - GAP - CARD_HEIGHT, 0),
      left: x + width / 2,
      charHeight: height,
      text: content,
      context: isPassage ? content : context,
      lookUp: !isPassage,
      translateParagraph: isPassage,
      // The next word can be touched at once.
      noOverlay: true,
      autoPronunciation: model.autoPronunciation && !model.isReadAudio,
    };
    parts.popupDelegate.showPopup(request, content);
    // The page knows where its words stand, and needs no guess about them.
    runInAction(() => {
      model.popup.args = request;
    });
  };

  /** Closes the card, and lets the reading aloud go on. */
  readonly hidePopupLookup = (): void => {
    if (!this.model.popup.args) return;
    this.parts.popupDelegate.clearData();
    this.parts.page.send({ clearHighLight: true });
    this.parts.readAloudDelegate.goOn();
  };

  readonly clickPrev = (): void => this.parts.page.send({ prev: true });
  readonly clickNext = (): void => this.parts.page.send({ next: true });
  readonly clickSelectPrev = (): void => this.parts.page.send({ selectPrev: true });
  readonly clickSelectNext = (): void => this.parts.page.send({ selectNext: true });

  /** No look-up: the page is only read. */
  readonly clickDisable = (): void => this.setMode(false, true);
  /** Links lead on, everything else is looked up. */
  readonly dontLookUpLink = (): void => this.setMode(false, false);
  readonly clickEnable = (): void => this.setMode(true, false);

  /** A page that has just loaded knows nothing of the choice. */
  sendMode(): void {
    const { lookupLink, disable } = this.model;
    this.parts.page.send({ LOOK_UP_LINK: lookupLink, DONT_LOOK_UP_LINK: !lookupLink });
    this.parts.page.send({ active: !disable, deActive: disable });
  }

  private setMode(lookupLink: boolean, disable: boolean): void {
    if (disable) this.hidePopupLookup();
    runInAction(() => {
      this.model.lookupLink = lookupLink;
      this.model.disable = disable;
    });
    this.sendMode();
    void saveUserSettings(
      this.parts.eventBus,
      { [UserExtraDataName.LOOK_UP_LINK]: lookupLink, [UserExtraDataName.DISABLE_LOOK_UP]: disable },
      { isLocal: true },
    );
  }
}
