/*
 * Holds the state of the picture selector and the actions on it. A search stores its text, drops
 * the old choice and starts the paged list, whose pages are requested over the event bus. Taps
 * replace the set of selected ids, and the chosen pictures are computed from that set and the
 * loaded items. On Done these are uploaded, and the resulting addresses go to the opener after the
 * screen is dismissed.
 */
import { computed, observable, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { toFailure } from "@/core/actions/toFailure";
import { env } from "@/core/config/env";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { FoundImage, ImageSearch } from "./ImageSearchSaga";
import { imageStrings } from "./imageStrings";

export class ObservableImageSelectorScreen extends ObservableScreen {
  @observable accessor input: string;
  readonly images = new PagedList<FoundImage>(({ id }) => String(id));
  /**
   * Only the reference is observed, so the set must be replaced, not changed in place; the
   * read-only type guards this.
   */
  @observableRef accessor selectedIds: ReadonlySet<number> = new Set();

  constructor(input = "") {
    super();
    this.input = input;
  }

  /**
   * Follows the order of the list, not of the taps, and gives nothing while no items are loaded.
   */
  @computed get selectedImages(): readonly FoundImage[] {
    return (this.images.items ?? []).filter(({ id }) => this.selectedIds.has(id));
  }
}

export interface ImageSelectorParams {
  /** To search for at once. */
  text?: string;
  /** Called with the addresses of the chosen pictures, once the screen has closed. */
  uploadImages(urls: readonly string[]): void;
}

const PROVIDER = { link: env.IMAGE_PROVIDER_URL, screenTitle: "Pixabay" };

/** Finds pictures, and hands copies of the chosen ones to the screen that asked for them. */
export class ImageSelectorScreenDelegate {
  /**
   * The trimmed text of the latest search, or undefined before the first.
   */
  private searched: string | undefined;

  private readonly model: ObservableImageSelectorScreen;

  constructor(private readonly screen: OpenScreen<ImageSelectorParams, ObservableImageSelectorScreen>) {
    this.model = screen.observableScreen;
  }

  readonly onChangeInput = (text: string): void =>
    runInAction(() => {
      this.model.input = text;
    });

  /** A new search for the typed text. What was picked stays while the text is the same. */
  readonly resetSearch = (): void => {
    // Trimmed for the comparison, so that an added space at either end does not count as a new
    // text and cost the learner the choice.
    const q = this.model.input.trim();
    const { images } = this.model;
    if (!q) return;
    if (q === this.searched) {
      // Submitting the same text again serves as a retry after a failure; otherwise it changes
      // nothing.
      if (images.fetchState === ActivityState.ERROR) void images.retry();
      return;
    }
    // Set before the answer arrives, so a second submit during loading does not start the search
    // twice.
    this.searched = q;
    const list: ImageSearch = { q, image_type: "all", safesearch: true };
    runInAction(() => {
      // The old ids belong to the former results and would otherwise still count as selected if a
      // picture turned up again.
      this.model.selectedIds = new Set();
    });
    images.clear();
    // `index` is passed on as the offset of the page, and the saga turns it into the server's page
    // number.
    void images.start(async ({ index }) => {
      const page = await this.screen.eventBus.request(ActionType.IMAGE__SEARCH_IMAGES, {
        list,
        offset: index,
      });
      return { items: page.images, noMore: page.noMore };
    });
  };

  readonly toggleSelect = (id: number): void =>
    runInAction(() => {
      // Works on a copy, as a change inside the old set would go unnoticed.
      const selected = new Set(this.model.selectedIds);
      if (!selected.delete(id)) selected.add(id);
      this.model.selectedIds = selected;
    });

  readonly uploadImages = async (): Promise<void> => {
    const { eventBus, dialogDelegate, navigatorDelegate, passedProps } = this.screen;
    const images = this.model.selectedImages;
    // With nothing chosen the screen just closes, and the opener is not called.
    if (images.length === 0) {
      navigatorDelegate.dismissScreen();
      return;
    }
    try {
      const { urls } = await eventBus.request(
        ActionType.IMAGE__UPLOAD_IMAGES,
        { images },
        { onProgress: () => dialogDelegate.showWaiting(imageStrings.processing) },
      );
      // The waiting dialog ends first, then the screen closes, and only then does the opener get
      // the addresses, so it can navigate without this screen on top.
      dialogDelegate.endWaiting(() => {
        navigatorDelegate.dismissScreen();
        passedProps.uploadImages(urls);
      });
    } catch (caught) {
      // The screen stays open with its selection, so Done can be pressed again.
      dialogDelegate.endWaiting(() => dialogDelegate.showFailedDialog(toFailure(caught)));
    }
  };

  readonly showPixabayWebsite = (): void =>
    this.screen.navigatorDelegate.showModal(ScreenName.BROWSER_SCREEN, PROVIDER);
}
