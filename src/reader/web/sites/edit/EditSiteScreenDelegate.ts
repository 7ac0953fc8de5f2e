import { runInAction } from "mobx";
import { checkIsUrlCorrect } from "@/core/text/checkIsUrlCorrect";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import type { TermPictureDelegate } from "@/wordbook/terms/pictures/TermPictureDelegate";
import type { FavoriteSite } from "../FavoriteSite";
import type { ManageFavoriteSiteDelegate } from "../ManageFavoriteSiteDelegate";
import type { ObservableEditSiteScreen } from "./ObservableEditSiteScreen";

export class EditSiteScreenDelegate {
  constructor(
    private readonly model: ObservableEditSiteScreen,
    private readonly manageFavoriteSiteDelegate: ManageFavoriteSiteDelegate,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
    private readonly pictureDelegate: Pick<TermPictureDelegate, "choose">,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
    private readonly onSaved?: () => void,
  ) {}

  readonly edit = (change: Partial<FavoriteSite>): void =>
    runInAction(() => {
      this.model.previewSite = { ...this.model.previewSite, ...change };
      if (change.url !== undefined) this.model.isWrongAddress = false;
    });

  readonly chooseImage = (): void => {
    const { title, alias } = this.model.previewSite;
    this.pictureDelegate.choose(title || alias, `site_${alias}`, (image) => this.edit({ image }));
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
    this.manageFavoriteSiteDelegate.save(changed, isUpdate ? site : undefined, this.end);
  };

  readonly remove = (): void => this.manageFavoriteSiteDelegate.remove(this.model.site, this.end);

  private readonly end: Partial<SaveCallbacks> = {
    onSaveSucceeded: () => {
      this.navigatorDelegate.dismissScreen();
      this.onSaved?.();
    },
    onSaveFailed: (failure) => this.dialogDelegate.showSaveFailedDialog(failure),
  };
}
