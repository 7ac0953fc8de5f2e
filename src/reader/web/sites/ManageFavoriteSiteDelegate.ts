import { SetExtraDataName } from "@/core/names/SetExtraDataName";
import { changeSetList, type ListScreen } from "../../library/changeSetList";
import { type FavoriteSite, getFavoriteSites } from "./getFavoriteSites";

/** The websites that the learner reads, in their own order. Each language has its list. */
export class ManageFavoriteSiteDelegate {
  constructor(private readonly screen: ListScreen) {}

  getSavedFavoriteSiteList(): readonly FavoriteSite[] {
    return getFavoriteSites(this.screen.rootStore.setStore.currentSet);
  }

  saveAddAll(sites: readonly FavoriteSite[]): Promise<void> {
    return this.change(() => sites);
  }

  /** Takes the place of the old site, else goes first. */
  save(site: FavoriteSite, old?: FavoriteSite): Promise<void> {
    const isSame = ({ url }: FavoriteSite) => url === (old ?? site).url;
    return this.change((sites) =>
      sites.some(isSame) ? sites.map((own) => (isSame(own) ? site : own)) : [site, ...sites],
    );
  }

  remove(site: FavoriteSite): Promise<void> {
    return this.change((sites) => sites.filter(({ url }) => url !== site.url));
  }

  private change(change: (sites: readonly FavoriteSite[]) => readonly FavoriteSite[]): Promise<void> {
    return changeSetList(
      this.screen,
      SetExtraDataName.SET_SAVED_FAVORITE_SITE,
      change,
      getFavoriteSites(undefined),
    );
  }
}
