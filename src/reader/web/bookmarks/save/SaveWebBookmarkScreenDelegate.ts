import { runInAction } from "mobx";
import { strings } from "@/core/strings/strings";
import { random } from "@/platform/random";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showToast } from "@/ui-framework/messages/messages";
import type { WebArticleDelegate } from "../../../library/WebArticleDelegate";
import type { WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import type { ObservableSaveWebBookmarkScreen } from "./ObservableSaveWebBookmarkScreen";
import type { SaveBookmarkParams } from "./SaveBookmarkParams";

export class SaveWebBookmarkScreenDelegate {
  constructor(
    private readonly model: ObservableSaveWebBookmarkScreen,
    private readonly page: SaveBookmarkParams,
    private readonly webBookmarkDelegate: Pick<WebBookmarkDelegate, "saveAdd">,
    private readonly webArticleDelegate: Pick<WebArticleDelegate, "saveAdd">,
    private readonly dialogDelegate: Pick<DialogDelegate, "showSaveFailedDialog">,
    private readonly navigatorDelegate: Pick<NavigatorDelegate, "dismissScreen">,
  ) {}

  readonly changeWebBookmarkName = (name: string): void =>
    runInAction(() => {
      this.model.name = name;
    });

  readonly clearSearchInput = (): void => this.changeWebBookmarkName("");

  /** A page without a name of its own goes by its address. */
  readonly save = (): void => {
    const { id, url, image, createdAt, content = "", isArticle, savedSuccess } = this.page;
    const now = new Date();
    const bookmark = {
      id: id ?? random.uuid(),
      title: this.model.name.trim() || url,
      url,
      image,
      createdAt: createdAt ?? now,
      updatedAt: now,
    };
    const callbacks = {
      onSaveSucceeded: () => {
        this.navigatorDelegate.dismissScreen();
        showToast(strings.Saved);
        savedSuccess?.();
      },
      onSaveFailed: (failure: Parameters<DialogDelegate["showSaveFailedDialog"]>[0]) =>
        this.dialogDelegate.showSaveFailedDialog(failure),
    };
    if (isArticle) this.webArticleDelegate.saveAdd({ ...bookmark, content }, callbacks);
    else this.webBookmarkDelegate.saveAdd(bookmark, callbacks);
  };
}
