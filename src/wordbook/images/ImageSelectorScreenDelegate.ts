import { computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { env } from "@/core/config/env";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { DialogDelegate } from "@/ui-framework/delegates/DialogDelegate";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FoundImage, ImageSearch } from "./ImageSearchSaga";
import { imageStrings } from "./imageStrings";

export class ObservableImageSelectorScreen extends ObservableScreen {
  @observable accessor input: string;
  readonly images = new PagedList<FoundImage>(({ id }) => String(id));
  @observableRef accessor selectedIds: ReadonlySet<number> = new Set();

  constructor(input = "") {
    super();
    this.input = input;
  }

  @computed get selectedImages(): readonly FoundImage[] {
    return (this.images.items ?? []).filter(({ id }) => this.selectedIds.has(id));
  }
}

const PROVIDER = { link: env.IMAGE_PROVIDER_URL, screenTitle: "Pixabay" };

/** Finds pictures, and hands copies of the chosen ones to the screen that asked for them. */
export class ImageSelectorScreenDelegate {
  private searched: string | undefined;

  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableImageSelectorScreen,
    private readonly dialogDelegate: DialogDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly onUploaded: (urls: readonly string[]) => void,
  ) {}

  readonly onChangeInput = (text: string): void =>
    runInAction(() => {
      this.model.input = text;
    });

  /** A new search for the typed text. What was picked stays while the text is the same. */
  readonly resetSearch = (): void => {
    const q = this.model.input.trim();
    const { images } = this.model;
    if (!q) return;
    if (q === this.searched) {
      if (images.fetchState === ActivityState.ERROR) void images.retry();
      return;
    }
    this.searched = q;
    const list: ImageSearch = { q, image_type: "all", safesearch: true };
    runInAction(() => {
      this.model.selectedIds = new Set();
    });
    images.clear();
    void images.start(async ({ index }) => {
      const page = await this.eventBus.request(ActionType.IMAGE__SEARCH_IMAGES, { list, offset: index });
      return { items: page.images, noMore: page.noMore };
    });
  };

  readonly toggleSelect = (id: number): void =>
    runInAction(() => {
      const selected = new Set(this.model.selectedIds);
      if (!selected.delete(id)) selected.add(id);
      this.model.selectedIds = selected;
    });

  readonly uploadImages = async (): Promise<void> => {
    const images = this.model.selectedImages;
    if (images.length === 0) {
      this.navigatorDelegate.dismissScreen();
      return;
    }
    try {
      const { urls } = await this.eventBus.request(
        ActionType.IMAGE__UPLOAD_IMAGES,
        { images },
        { onProgress: () => this.dialogDelegate.showWaiting(imageStrings.processing) },
      );
      this.dialogDelegate.endWaiting(() => {
        this.navigatorDelegate.dismissScreen();
        this.onUploaded(urls);
      });
    } catch (caught) {
      this.dialogDelegate.endWaiting(() => this.dialogDelegate.showFailedDialog(toFailure(caught)));
    }
  };

  readonly showPixabayWebsite = (): void =>
    this.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, PROVIDER);
}
