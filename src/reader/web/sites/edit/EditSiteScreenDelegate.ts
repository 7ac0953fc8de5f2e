import { observable, observableRef, runInAction } from "mobx";
import { createElement } from "react";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { random } from "@/platform/random";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ActionMenuDelegate } from "@/ui-framework/delegates/ActionMenuDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import { webReaderStrings } from "../../webReaderStrings";
import { checkIsUrlCorrect } from "../checkIsUrlCorrect";
import type { FavoriteSite } from "../FavoriteSite";
import type { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";
import { SiteTemplates } from "./SiteTemplates";

export class ObservableEditSiteScreen extends ObservableScreen {
  /** As the learner has changed it. */
  @observableRef accessor previewSite: FavoriteSite;
  @observable accessor isWrongAddress = false;

  constructor(
    readonly site: FavoriteSite,
    readonly isUpdate: boolean,
  ) {
    super();
    this.previewSite = site;
  }
}

interface Parts {
  manageFavoriteSiteDelegate: Pick<ManageFavoriteSiteDelegate, "save" | "remove">;
  dialogDelegate: Pick<DialogDelegate, "confirm" | "showChoiceDialog" | "dismiss" | "showSaveFailedDialog">;
  actionMenuDelegate: Pick<ActionMenuDelegate, "show">;
  pictureDelegate: Pick<TermPictureDelegate, "search" | "choosePhoto">;
  navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">;
  onSaved?(): void;
}

export class EditSiteScreenDelegate {
  constructor(
    private readonly model: ObservableEditSiteScreen,
    private readonly parts: Parts,
  ) {}

  readonly edit = (change: Partial<FavoriteSite>): void =>
    runInAction(() => {
      this.model.previewSite = { ...this.model.previewSite, ...change };
      if (change.url !== undefined) this.model.isWrongAddress = false;
    });

  readonly chooseImage = (): void => {
    const { actionMenuDelegate, pictureDelegate } = this.parts;
    const { title, url } = this.model.previewSite;
    const setImage = (image: string) => this.edit({ image });
    actionMenuDelegate.show({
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
          onPress: () => pictureDelegate.search(title || url || "", "internet", setImage),
        },
      ],
    });
  };

  readonly save = (): void => {
    const { previewSite, site, isUpdate } = this.model;
    const typed = (previewSite.url ?? "").trim();
    if (!checkIsUrlCorrect(typed.toLowerCase())) {
      runInAction(() => {
        this.model.isWrongAddress = true;
      });
      return;
    }
    const url = /^https?:\/\//i.test(typed) ? typed : `https://${typed}`;
    const title = previewSite.title?.trim() || new URL(url).hostname;
    const changed = { ...previewSite, title, url, updatedAt: new Date() };
    this.parts.manageFavoriteSiteDelegate.save(changed, isUpdate ? site : undefined, this.end);
  };

  readonly remove = (): void => {
    const { site } = this.model;
    this.parts.dialogDelegate.confirm({
      message: formatString(webReaderStrings.deleteSite, site.title || site.url || ""),
      answer: strings.Delete_website,
      refusal: strings.cancel,
      isDestructive: true,
      onConfirm: () => this.parts.manageFavoriteSiteDelegate.remove(site, this.end),
    });
  };

  private readonly chooseTemplate = (): void => {
    const { dialogDelegate } = this.parts;
    const onChoose = (alias: string) => {
      this.edit({ alias, image: "" });
      dialogDelegate.dismiss();
    };
    dialogDelegate.showChoiceDialog({
      title: strings.Choose_Wend_template_image,
      mainElem: createElement(SiteTemplates, { onChoose }),
      closeOnTouchOutside: true,
    });
  };

  private readonly end: Partial<SaveCallbacks> = {
    onSaveSucceeded: () => {
      this.parts.navigatorDelegate.dismissScreen();
      this.parts.onSaved?.();
    },
    onSaveFailed: (failure) => this.parts.dialogDelegate.showSaveFailedDialog(failure),
  };
}
