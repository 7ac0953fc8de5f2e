import { runInAction } from "mobx";
import type { Observer } from "@/core/observer/Observer";
import type { ObservableNetworkStore } from "@/core/stores/ObservableNetworkStore";
import type { ExploreScreenDelegate } from "../explore/ExploreScreenDelegate";
import type { HomeScreenDelegate } from "../home/HomeScreenDelegate";
import { MaterialTab, type ObservableMaterialScreen } from "./ObservableMaterialScreen";

/** Holds the two feeds: each is loaded when it is first shown, and again when the network has been away. */
export class MaterialScreenDelegate {
  /** Feeds that have not been loaded since the network was away. */
  private readonly outdated = new Set<MaterialTab>();

  constructor(
    private readonly model: ObservableMaterialScreen,
    private readonly networkStore: Pick<ObservableNetworkStore, "isConnected">,
    private readonly observer: Observer,
    readonly home: HomeScreenDelegate,
    readonly explore: ExploreScreenDelegate,
  ) {}

  readonly start = (): void => {
    this.observer.reaction(
      () => this.networkStore.isConnected,
      (isConnected) => {
        if (isConnected === false) this.outdated.add(MaterialTab.WATCH).add(MaterialTab.READ);
        else this.load();
      },
    );
  };

  readonly onAppear = (): void => this.setAppeared(true);

  readonly onDisappear = (): void => this.setAppeared(false);

  readonly select = (tabIndex: MaterialTab): void => {
    runInAction(() => {
      this.model.tabIndex = tabIndex;
    });
    this.load();
  };

  private setAppeared(isAppeared: boolean): void {
    runInAction(() => {
      this.model.isAppeared = isAppeared;
    });
    this.load();
  }

  private load(): void {
    const { isAppeared, tabIndex, home, explore } = this.model;
    if (!isAppeared) return;
    const [feed, delegate] = tabIndex === MaterialTab.WATCH ? [home, this.home] : [explore, this.explore];
    const isOutdated = this.networkStore.isConnected !== false && this.outdated.delete(tabIndex);
    if (feed.screenAppearedTimes === 0) delegate.firstGet();
    else if (isOutdated) delegate.refresh();
  }
}
