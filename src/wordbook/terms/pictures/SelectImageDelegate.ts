import { observable } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ErrorCode } from "@/core/enums/ErrorCode";
import type { EventBus } from "@/core/events/EventBus";
import type { ObservableNetworkStore } from "@/core/store/ObservableNetworkStore";
import { CodedError } from "@/core/utils/CodedError";
import { PagedList } from "@/ui-framework/lists/PagedList";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableSelectImage extends ObservableScreen {
  /** The text that pictures are looked for with. */
  @observable accessor term: string;
  /** The addresses of the pictures found so far. */
  readonly photosFromStore = new PagedList<string>((address) => address);

  constructor(term: string) {
    super();
    this.term = term;
  }
}

const GIFS_PER_PAGE = 20;

/** Finds pictures for a term on the web, or moving ones. */
export class SelectImageDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly model: ObservableSelectImage,
    private readonly networkStore: Pick<ObservableNetworkStore, "isConnected">,
    private readonly type: "giphy" | "internet",
  ) {}

  readonly search = (): void => {
    const { term, photosFromStore } = this.model;
    photosFromStore.clear();
    void photosFromStore.start(async ({ listed }) => {
      const items = await this.fetchAddresses(term, listed);
      // Neither service says when it has no more: the search ends when it brings nothing new.
      return { items, noMore: items.every((address) => photosFromStore.byKey?.has(address)) };
    });
  };

  private async fetchAddresses(text: string, listed: number): Promise<readonly string[]> {
    // The web search would answer that there are no pictures.
    if (this.networkStore.isConnected === false)
      throw new CodedError(ErrorCode.GENERAL__NETWORK_ERROR, "There is no connection.");
    if (this.type === "internet")
      return this.eventBus.request(ActionType.IMAGE__SEARCH_GOOGLE_IMAGES, { text, start: listed });
    // The service has no pages: it gives a longer list.
    const start = listed + GIFS_PER_PAGE;
    const gifs = await this.eventBus.request(ActionType.IMAGE__SEARCH_GIPHY_IMAGES, { text, start });
    return gifs.flatMap(({ images }) => images?.original?.url || []);
  }
}
