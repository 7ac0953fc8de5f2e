import { runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ActivityState } from "@/core/enums/ActivityState";
import { LightBoxState } from "@/core/enums/LightBoxState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import { group } from "@/core/events/group";
import { on } from "@/core/events/on";
import { once } from "@/core/events/once";
import type { Observer } from "@/core/observer/Observer";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import type { Failure } from "@/ui-framework/delegates/getFailureMessage";
import type { ObservableLightBox } from "@/ui-framework/models/ObservableLightBox";
import type { FoundImage, ImageSearch } from "./ImageSearchSaga";
import { imageStrings } from "./imageStrings";
import type { ObservableImageSelectorScreen } from "./ObservableImageSelectorScreen";

const PROVIDER = { link: "https://pixabay.com", screenTitle: "Pixabay" };

/** Finds pictures, and hands copies of the chosen ones to the screen that asked for them. */
export class ImageSelectorScreenDelegate {
  private list: ImageSearch | undefined;
  private page = 0;

  constructor(
    private readonly eventBus: EventBus,
    private readonly observer: Observer,
    private readonly observableLightBox: ObservableLightBox,
    private readonly model: ObservableImageSelectorScreen,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onUploaded: (urls: readonly string[]) => void,
  ) {}

  readonly onChangeInput = (text: string): void =>
    runInAction(() => {
      this.model.input = text;
    });

  /** A new search for the typed text. */
  readonly resetSearch = (): void => {
    const q = this.model.input.trim();
    if (!q) return;
    this.list = { q, image_type: "all", safesearch: true };
    this.page = 0;
    runInAction(() => {
      this.model.images = null;
      this.model.noMore = false;
      this.model.selectedIds = new Set();
    });
    this.fetchPage(this.list);
  };

  readonly pullRefresh = (): void => {
    runInAction(() => {
      this.model.isRefreshing = true;
    });
    this.resetSearch();
  };

  /** The next page, when there is one and none is on its way. */
  readonly search = (): void => {
    const { noMore, searchState } = this.model;
    if (this.list && !noMore && searchState === ActivityState.INACTIVE) this.fetchPage(this.list);
  };

  readonly toggleSelect = (id: number): void =>
    runInAction(() => {
      const selected = new Set(this.model.selectedIds);
      if (!selected.delete(id)) selected.add(id);
      this.model.selectedIds = selected;
    });

  readonly uploadImages = (): void => {
    const images = this.model.selectedImages;
    if (images.length === 0) {
      this.navigatorDelegate.dismissScreen();
      return;
    }
    this.eventBus.pubsub(
      createAction(ActionType.IMAGE__UPLOAD_IMAGES, { images }),
      group(
        on(ActionType.IMAGE__UPLOADING_IMAGES, () =>
          this.dialogDelegate.show({ message: imageStrings.processing }),
        ),
        once(ActionType.IMAGE__UPLOAD_IMAGES_SUCCEEDED, ({ urls }: { urls: readonly string[] }) =>
          this.afterDialog(() => {
            this.navigatorDelegate.dismissScreen();
            this.onUploaded(urls);
          }),
        ),
        once(ActionType.IMAGE__UPLOAD_IMAGES_FAILED, (failure: Failure) =>
          this.afterDialog(() => this.dialogDelegate.showFailedDialog(failure)),
        ),
      ),
    );
  };

  readonly showPixabayWebsite = (): void =>
    this.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, PROVIDER);

  private afterDialog(then: () => void): void {
    this.dialogDelegate.dismiss();
    this.observer.when(() => this.observableLightBox.state === LightBoxState.UNMOUNTED, then);
  }

  private fetchPage(list: ImageSearch): void {
    const setState = (state: ActivityState) =>
      runInAction(() => {
        this.model.searchState = state;
        if (state !== ActivityState.ACTIVE) this.model.isRefreshing = false;
      });
    setState(ActivityState.ACTIVE);
    this.eventBus.pubsub(
      createAction(ActionType.IMAGE__SEARCH_IMAGES, { list, offset: this.page }),
      group(
        once(
          ActionType.IMAGE__SEARCH_IMAGES_SUCCEEDED,
          ({ images, noMore }: { images: readonly FoundImage[]; noMore: boolean }) => {
            if (list !== this.list) return;
            this.page++;
            runInAction(() => {
              const known = this.model.images ?? [];
              const knownIds = new Set(known.map(({ id }) => id));
              this.model.images = [...known, ...images.filter(({ id }) => !knownIds.has(id))];
              this.model.noMore = noMore;
            });
            setState(ActivityState.INACTIVE);
          },
        ),
        once(ActionType.IMAGE__SEARCH_IMAGES_FAILED, () => {
          if (list === this.list) setState(ActivityState.ERROR);
        }),
      ),
    );
  }
}
