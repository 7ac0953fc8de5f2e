import type { EventBus } from "@/core/events/EventBus";
import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import type { ObservableSetStore } from "@/state/set/ObservableSetStore";
import type { SaveCallbacks } from "@/ui-framework/delegates/SaveCallbacks";
import { changeSetList } from "../../library/changeSetList";
import type { FavoriteSite } from "./FavoriteSite";
import { getFavoriteSites } from "./getFavoriteSites";

/** The websites that the learner reads, in their own order. Each language has its list. */
export class ManageFavoriteSiteDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly setStore: Pick<ObservableSetStore, "currentSet">,
  ) {}

  getSavedFavoriteSiteList(): readonly FavoriteSite[] {
    return getFavoriteSites(this.setStore.currentSet);
  }

  saveAddAll(sites: readonly FavoriteSite[], callbacks?: Partial<SaveCallbacks>): void {
    this.change(() => sites, callbacks);
  }

  /** Takes the place of the old site, else goes first. */
  save(site: FavoriteSite, old: FavoriteSite | undefined, callbacks?: Partial<SaveCallbacks>): void {
    const isSame = ({ url }: FavoriteSite) => url === (old ?? site).url;
    this.change(
      (sites) => (sites.some(isSame) ? sites.map((own) => (isSame(own) ? site : own)) : [site, ...sites]),
      callbacks,
    );
  }

  remove(site: FavoriteSite, callbacks?: Partial<SaveCallbacks>): void {
    this.change((sites) => sites.filter(({ url }) => url !== site.url), callbacks);
  }

  private change(
    change: (sites: readonly FavoriteSite[]) => readonly FavoriteSite[],
    callbacks?: Partial<SaveCallbacks>,
  ): void {
    const { eventBus, setStore } = this;
    const { SET_SAVED_FAVORITE_SITE } = SetExtraDataName;
    // The first change begins with what the app offered.
    const start = (stored: readonly FavoriteSite[]) =>
      setStore.currentSet?.savedFavoriteSite ? stored : getFavoriteSites(setStore.currentSet);
    changeSetList<FavoriteSite>(
      eventBus,
      setStore,
      SET_SAVED_FAVORITE_SITE,
      (stored) => change(start(stored)),
      callbacks,
    );
  }
}
