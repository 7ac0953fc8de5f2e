/*
 * Turns the places that a page reports into a look-up card, and sends the learner's wishes back to
 * the page. A reported word pauses the reading aloud and opens the card; closing the card clears
 * the mark and lets the reading go on. The look-up mode lives in the model, from where it is sent
 * to the page, and each change of it is saved in the settings.
 */
import { runInAction } from "mobx";
import type { AdapterConstants } from "@/core/enums/AdapterConstants";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import type { PopupLookupDelegate } from "@/dictionary/popup/PopupLookupDelegate";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { saveUserSettings } from "@/state/settings/saveUserSettings";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { isPassage, showLookupCard } from "../../shared/showLookupCard";
import type { PageMessage } from "../bridge/dispatchWebViewMessage";
import type { ObservableReaderSearchScreen } from "../ObservableReaderSearchScreen";
import type { PageConnection } from "../PageConnection";
import type { PageReadAloudDelegate } from "../speaking/PageReadAloudDelegate";

interface Parts {
  page: PageConnection;
  popupDelegate: Pick<PopupLookupDelegate, "showPopup" | "clearData">;
  readAloudDelegate: Pick<PageReadAloudDelegate, "interrupt" | "goOn">;
}

/** Shows the look-up card for the words that the page marks. */
export class PageLookupDelegate {
  constructor(
    private readonly screen: OpenScreen<object, ObservableReaderSearchScreen>,
    private readonly parts: Parts,
  ) {}

  /** A word was touched or selected; without one the card closes. */
  readonly setPosition = (word: PageMessage<AdapterConstants.GET_POSITION>): void => {
    const { model, parts } = this;
    const { x, y, width, height, content, context } = word;
    // A place of 0, 0 stands for no word, and one that is negative both ways is refused too. A
    // word partly scrolled out, such as x = -3 and y = 120, still counts.
    const isPlaced = (x !== 0 || y !== 0) && (x >= 0 || y >= 0);
    // During reading aloud a word opens the card only if popupAudio is set.
    if (model.disable || !isPlaced || !content.trim() || (model.isReadAudio && !model.popupAudio)) {
      this.hidePopupLookup();
      return;
    }
    parts.readAloudDelegate.interrupt();
    const { area } = model;
    // The page measures from its own top, the card from the screen's. With area.top 90, a word at
    // y = 200 that is 20 high lies from 290 to 310; with x = 40 and width 60 its center is 70.
    showLookupCard(model, parts.popupDelegate, {
      text: content,
      context,
      isPassage: isPassage(content, getLearnedLanguage(this.screen)),
      place: { top: area.top + y, bottom: area.top + y + height, center: x + width / 2 },
      area,
    });
  };

  /** Closes the card, and lets the reading aloud go on. */
  readonly hidePopupLookup = (): void => {
    // Without an open card nothing is sent, and a reading that was not interrupted isn't told to
    // go on.
    if (!this.model.popup.args) return;
    this.parts.popupDelegate.clearData();
    this.parts.page.send({ clearHighLight: true });
    this.parts.readAloudDelegate.goOn();
  };

  /**
   * These four only ask. The page moves its mark and reports the new word, which comes back
   * through setPosition.
   */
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
    // Each choice goes out as a pair of opposites, because a flag that is false changes nothing on
    // the page. Sending only active: false would leave look-up switched on.
    const { lookupLink, disable } = this.model;
    this.parts.page.send({ LOOK_UP_LINK: lookupLink, DONT_LOOK_UP_LINK: !lookupLink });
    this.parts.page.send({ active: !disable, deActive: disable });
  }

  private get model(): ObservableReaderSearchScreen {
    return this.screen.observableScreen;
  }

  /**
   * The model changes before sendMode, which reads it. The card is closed first, as it would
   * otherwise stay open over a page that no longer looks anything up.
   */
  private setMode(lookupLink: boolean, disable: boolean): void {
    if (disable) this.hidePopupLookup();
    runInAction(() => {
      this.model.lookupLink = lookupLink;
      this.model.disable = disable;
    });
    this.sendMode();
    // Not awaited: the new mode holds at once, whatever becomes of the saving.
    void saveUserSettings(
      this.screen.eventBus,
      { [UserExtraDataName.LOOK_UP_LINK]: lookupLink, [UserExtraDataName.DISABLE_LOOK_UP]: disable },
      { isLocal: true },
    );
  }
}
