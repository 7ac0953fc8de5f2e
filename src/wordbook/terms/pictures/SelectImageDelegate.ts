import { observable } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import { CodedError } from "@/core/utils/CodedError";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableSelectImage extends ObservableScreen {
  /** The text that pictures are looked for with. */
  @observable accessor term: string;
  /** The addresses of the pictures found so far. */
  readonly photosFromStore = new PagedList<string>((address) => address);

  constructor(term: string) {
    super();
    this.term = term.trim();
  }
}

export interface SelectImageParams {
  /** "giphy" for moving pictures. */
  type: "giphy" | "internet";
  term: string;
  /** Gets the address of the chosen picture. */
  setAvatar(address: string): void;
}

const GIFS_PER_PAGE = 20;

/** Finds pictures for a term on the web, or moving ones. */
export class SelectImageDelegate {
  constructor(private readonly screen: OpenScreen<SelectImageParams, ObservableSelectImage>) {}

  readonly search = (): void => {
    const { term, photosFromStore } = this.screen.observableScreen;
    if (!term) return;
    photosFromStore.clear();
    void photosFromStore.start(async ({ listed }) => {
      const items = await this.fetchAddresses(term, listed);
      // Neither service says when it has no more: the search ends when it brings nothing new.
      return { items, noMore: items.every((address) => photosFromStore.byKey?.has(address)) };
    });
  };

  private async fetchAddresses(text: string, listed: number): Promise<readonly string[]> {
    const { eventBus, passedProps, rootStore } = this.screen;
    // The web search would answer that there are no pictures.
    if (rootStore.networkStore.isConnected === false)
      throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR, "There is no connection.");
    if (passedProps.type === "internet")
      return eventBus.request(ActionType.IMAGE__SEARCH_GOOGLE_IMAGES, { text, start: listed });
    // The service has no pages: it gives a longer list.
    const start = listed + GIFS_PER_PAGE;
    const gifs = await eventBus.request(ActionType.IMAGE__SEARCH_GIPHY_IMAGES, { text, start });
    return gifs.flatMap(({ images }) => images?.original?.url || []);
  }
}
