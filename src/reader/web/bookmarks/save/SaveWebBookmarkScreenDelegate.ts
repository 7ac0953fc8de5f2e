import { observable, runInAction } from "mobx";
import { strings } from "@/core/strings/strings";
import { random } from "@/platform/random";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { showSnackBar, showToast } from "@/ui-framework/messages/messages";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { WebArticleDelegate } from "../../../library/WebArticleDelegate";
import type { WebBookmarkDelegate } from "../../../library/WebBookmarkDelegate";
import { webReaderStrings } from "../../webReaderStrings";
import type { SaveBookmarkParams } from "./SaveBookmarkParams";

export class ObservableSaveWebBookmarkScreen extends ObservableScreen {
  @observable accessor name: string;

  constructor(name: string) {
    super();
    this.name = name;
  }
}

export class SaveWebBookmarkScreenDelegate {
  /** Who presses twice still saves one bookmark. */
  private readonly newId = random.uuid();

  constructor(
    private readonly model: ObservableSaveWebBookmarkScreen,
    private readonly page: SaveBookmarkParams,
    private readonly webBookmarkDelegate: Pick<WebBookmarkDelegate, "saveAdd" | "staysOnDevice">,
    private readonly webArticleDelegate: Pick<WebArticleDelegate, "saveAdd" | "staysOnDevice">,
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
      id: id ?? this.newId,
      title: this.model.name.trim() || url,
      url,
      image,
      createdAt: createdAt ?? now,
      updatedAt: now,
    };
    const callbacks = {
      onSaveSucceeded: () => {
        this.navigatorDelegate.dismissScreen();
        const { staysOnDevice } = isArticle ? this.webArticleDelegate : this.webBookmarkDelegate;
        if (staysOnDevice) showSnackBar({ text: webReaderStrings.savedHere });
        else showToast(strings.Saved);
        savedSuccess?.();
      },
      onSaveFailed: (failure: Parameters<DialogDelegate["showSaveFailedDialog"]>[0]) =>
        this.dialogDelegate.showSaveFailedDialog(failure),
    };
    if (isArticle) this.webArticleDelegate.saveAdd({ ...bookmark, content }, callbacks);
    else this.webBookmarkDelegate.saveAdd(bookmark, callbacks);
  };
}
