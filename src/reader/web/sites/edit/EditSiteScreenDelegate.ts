/*
 * Holds the state of the site edit screen and the actions behind its controls. Edits and chosen
 * pictures all go through edit into a copy of the site, while the original stays as it was passed.
 * Saving checks and completes that copy, then writes it to the learner's list; removing asks
 * first. Both end in leaveAfter, which closes the screen once the list is stored, or reports the
 * failure and stays.
 */
import { observable, observableRef, runInAction } from "mobx";
import { createElement } from "react";
import { toFailure } from "@/core/actions/toFailure";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { random } from "@/platform/random";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import { webReaderStrings } from "../../webReaderStrings";
import { checkIsUrlCorrect } from "../checkIsUrlCorrect";
import type { FavoriteSite } from "../getFavoriteSites";
import { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";
import { SiteTemplates } from "./SiteTemplates";

export class ObservableEditSiteScreen extends ObservableScreen {
  /** As the learner has changed it. */
  @observableRef accessor previewSite: FavoriteSite;
  /**
   * Set by save when the address does not pass the check, and reset by the next change of the
   * address.
   */
  @observable accessor isWrongAddress = false;

  /**
   * The site stays the original for the whole edit: save and remove find the list entry by its
   * address, which the edited copy may no longer have.
   */
  constructor(
    readonly site: FavoriteSite,
    readonly isUpdate: boolean,
  ) {
    super();
    this.previewSite = site;
  }
}

export interface EditSiteParams {
  site: FavoriteSite;
  /** The site is in the learner's list already. */
  isUpdate: boolean;
  /**
   * Runs after a successful save or removal, when this screen has already been dismissed. The
   * screen for adding sites uses it to close itself as well.
   */
  onSaved?(): void;
}

export class EditSiteScreenDelegate {
  private readonly manageFavoriteSiteDelegate: ManageFavoriteSiteDelegate;

  constructor(private readonly screen: OpenScreen<EditSiteParams, ObservableEditSiteScreen>) {
    this.manageFavoriteSiteDelegate = new ManageFavoriteSiteDelegate(screen);
  }

  readonly edit = (change: Partial<FavoriteSite>): void =>
    runInAction(() => {
      const { observableScreen } = this.screen;
      // A new object is needed, since the field is observed by reference and a change inside the
      // old one would go unnoticed.
      observableScreen.previewSite = { ...observableScreen.previewSite, ...change };
      // A new title or picture leaves the error standing, because the address is still the wrong
      // one.
      if (change.url !== undefined) observableScreen.isWrongAddress = false;
    });

  readonly chooseImage = (): void => {
    const { navigatorDelegate, observableScreen } = this.screen;
    const pictureDelegate = new TermPictureDelegate(this.screen);
    const { title, url } = observableScreen.previewSite;
    // A picture that arrives goes into the edited copy like any other change and is not stored
    // before save.
    const setImage = (image: string) => this.edit({ image });
    navigatorDelegate.showActionMenu({
      testID: "SITE_PICTURE_MENU",
      title: strings.Image,
      items: [
        {
          testID: "LIBRARY_BTN",
          text: strings.Choose_existing_image,
          icon: "image",
          // An upload takes the place of the one of the same name, and sites share their aliases.
          onPress: () => void pictureDelegate.choosePhoto(`site_${random.uuid()}`, setImage),
        },
        {
          testID: "TEMPLATE_BTN",
          text: strings.Choose_Wend_template_image,
          icon: "grid",
          onPress: this.chooseTemplate,
        },
        {
          testID: "INTERNET_BTN",
          text: strings.Choose_from_Internet,
          icon: "globe",
          // Searches by the title, or by the address while the title is empty.
          onPress: () => pictureDelegate.search(title || url || "", "internet", setImage),
        },
      ],
    });
  };

  readonly save = (): void => {
    const { previewSite, site, isUpdate } = this.screen.observableScreen;
    const typed = (previewSite.url ?? "").trim();
    // Small letters are used for the check alone, since its pattern knows just a lowercase "http".
    // The address is stored as typed, as capitals in a path can matter.
    if (!checkIsUrlCorrect(typed.toLowerCase())) {
      runInAction(() => {
        this.screen.observableScreen.isWrongAddress = true;
      });
      return;
    }
    // An address without a scheme gets https, which new URL below needs, as it throws on a bare
    // host name.
    const url = /^https?:\/\//i.test(typed) ? typed : `https://${typed}`;
    // A title of nothing but blanks counts as none, and the host name takes its place.
    const title = previewSite.title?.trim() || new URL(url).hostname;
    const changed = { ...previewSite, title, url, updatedAt: new Date() };
    // With the original given, its entry is replaced even if the address was changed. For a new
    // site the new address is looked for instead: an entry that has it is replaced, otherwise the
    // site goes first.
    void this.leaveAfter(this.manageFavoriteSiteDelegate.save(changed, isUpdate ? site : undefined));
  };

  readonly remove = (): void => {
    // Uses the original, so an address edited but not saved does not keep the entry from being
    // found.
    const { site } = this.screen.observableScreen;
    this.screen.dialogDelegate.confirm({
      message: formatString(webReaderStrings.deleteSite, site.title || site.url || ""),
      answer: strings.Delete_website,
      refusal: strings.cancel,
      isDestructive: true,
      onConfirm: () => void this.leaveAfter(this.manageFavoriteSiteDelegate.remove(site)),
    });
  };

  private readonly chooseTemplate = (): void => {
    const { dialogDelegate } = this.screen;
    const onChoose = (alias: string) => {
      // Both fields change in one step, so a picture chosen earlier does not stay beside the new
      // template.
      this.edit({ alias, image: "" });
      dialogDelegate.dismiss();
    };
    dialogDelegate.showChoiceDialog({
      title: strings.Choose_Wend_template_image,
      mainElem: createElement(SiteTemplates, { onChoose }),
      closeOnTouchOutside: true,
    });
  };

  /**
   * Takes a change that is already under way. If it fails, the screen stays open with the edits
   * intact, so the learner can try again.
   */
  private async leaveAfter(saving: Promise<void>): Promise<void> {
    const { navigatorDelegate, dialogDelegate, passedProps } = this.screen;
    try {
      await saving;
    } catch (caught) {
      dialogDelegate.showSaveFailedDialog(toFailure(caught));
      return;
    }
    // This screen has to go first: onSaved may dismiss the screen below it, as it does when a site
    // is being added.
    navigatorDelegate.dismissScreen();
    passedProps.onSaved?.();
  }
}
