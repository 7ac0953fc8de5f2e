import { observable, observableRef, runInAction } from "mobx";
import { baseConstants } from "@/core/config/baseConstants";
import { get, loadRemoteFavoritedSite } from "@/core/config/remoteSettings";
import { ScreenName } from "@/core/enums/ScreenName";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { type LinkPreview, searchInfo } from "../../../article/searchInfo";
import { checkIsUrlCorrect } from "../checkIsUrlCorrect";
import type { FavoriteSite } from "../getFavoriteSites";

export class ObservableCreateSiteScreen extends ObservableScreen {
  @observable accessor searchInput = "";
  @observableRef accessor suggestSites: readonly FavoriteSite[] = [];
  /** The site whose address was typed. */
  @observableRef accessor previewSite: FavoriteSite | null = null;
  /** False once something was entered that is no address. */
  @observable accessor isMatchUrl = true;
}

const cutScheme = (address: string) => address.replace(/^https?:\/\//i, "");

/** Finds a site worth keeping: one that the app suggests, or any whose address is typed. */
export class CreateSiteScreenDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableCreateSiteScreen>) {}

  /** Shows at once what the app knows, then what the content service offers for the language. */
  readonly load = (): void => {
    this.filter();
    void loadRemoteFavoritedSite(this.languageCode, this.filter);
  };

  readonly onChangeText = (text: string): void => {
    runInAction(() => {
      this.screen.observableScreen.searchInput = text;
      this.screen.observableScreen.previewSite = null;
      this.screen.observableScreen.isMatchUrl = true;
    });
    this.filter();
  };

  readonly handleInputEnded = async (): Promise<void> => {
    const typed = this.screen.observableScreen.searchInput.trim();
    if (!typed) return;
    const isAddress = checkIsUrlCorrect(typed.toLowerCase());
    runInAction(() => {
      this.screen.observableScreen.isMatchUrl = isAddress;
    });
    if (!isAddress) return;
    // Only the name of a site is the same in small letters, not the path behind it.
    const url = new URL(/^https?:\/\//i.test(typed) ? typed : `https://${typed}`).href;
    this.setInfo(url, {});
    const preview = await searchInfo(url);
    // The answer of an earlier address comes too late.
    if (this.screen.observableScreen.previewSite?.url === url) this.setInfo(url, preview);
  };

  readonly goToEdit = (site: FavoriteSite): void =>
    this.screen.navigatorDelegate.push(ScreenName.EDIT_SITE_SCREEN, {
      site,
      isUpdate: false,
      onSaved: () => this.screen.navigatorDelegate.dismissScreen(),
    });

  readonly navigateToWebSearch = (site: FavoriteSite): void =>
    this.screen.navigatorDelegate.push(ScreenName.READER_SEARCH_SCREEN, { site });

  private get languageCode(): string {
    return getLearnedLanguage(this.screen).toLowerCase();
  }

  /** A site that tells nothing about itself is known by its address. */
  private setInfo(url: string, { siteName, title, images, favicons }: LinkPreview): void {
    const now = new Date();
    runInAction(() => {
      this.screen.observableScreen.previewSite = {
        alias: "a",
        title: siteName || title || new URL(url).hostname.replace(/^www\./, ""),
        image: images?.[0] ?? favicons?.[0] ?? "",
        url,
        createdAt: now,
        updatedAt: now,
      };
    });
  }

  private readonly filter = (): void => {
    const now = new Date();
    const text = cutScheme(this.screen.observableScreen.searchInput.trim()).toLowerCase();
    const known = [...(get("favoriteSite")[this.languageCode] ?? []), ...baseConstants.favoriteSiteDefault];
    const sites = new Map(known.map((site) => [site.url, { ...site, createdAt: now, updatedAt: now }]));
    runInAction(() => {
      this.screen.observableScreen.suggestSites = [...sites.values()].filter(({ url, title }) =>
        [cutScheme(url), title].some((name) => name.toLowerCase().includes(text)),
      );
    });
  };
}
