import { observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { ChatWhere } from "@/core/enums/ChatWhere";
import { ScreenName } from "@/core/enums/ScreenName";
import { on } from "@/core/events/on";
import { decodeURICustom } from "@/core/text/decodeURICustom";
import { isWebAddress } from "@/core/text/isWebAddress";
import type { PickedDocument } from "@/platform/documents";
import { openImportDialog, showUploadPDF } from "@/state/documents/showUploadPDF";
import { ChatDelegate } from "@/state/support/ChatDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { openDictionary } from "@/ui-framework/containers/openDictionary";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { WatchedVideoDelegate } from "../../detail/WatchedVideoDelegate";
import { ExploreScreenDelegate } from "../explore/ExploreScreenDelegate";
import { ObservableExploreFeed } from "../explore/ObservableExploreFeed";
import { HomeScreenDelegate } from "../home/HomeScreenDelegate";
import { ObservableHomeFeed } from "../home/ObservableHomeFeed";

/** The document at an address that came from outside the app. Undefined for anything but a file on this device. */
function toDocument(uri: string): PickedDocument | undefined {
  const [, scheme, path] = /^(file|content):\/\/([^?#]+)/i.exec(uri) ?? [];
  if (!scheme || !path) return undefined;
  // The last segment of a content address holds the real path, behind the name of its storage.
  const separator = scheme.toLowerCase() === "content" ? /[/:]/ : "/";
  const name = decodeURICustom(path).split(separator).at(-1);
  return name ? { name, uri } : undefined;
}

/** Where the tab stands among the others. */
const MATERIAL_TAB = 1;

/** The feeds by their position. */
export enum MaterialTab {
  WATCH,
  READ,
}

export class ObservableMaterialScreen extends ObservableScreen {
  readonly home = new ObservableHomeFeed();
  readonly explore = new ObservableExploreFeed(this.home.watchedVideos);
  @observable accessor isAppeared = false;
  @observable accessor tabIndex: MaterialTab;

  constructor(tabIndex: MaterialTab) {
    super();
    this.tabIndex = tabIndex;
  }
}

declare module "@/core/actions/ActionPayloads" {
  interface ActionPayloads {
    /** The address of a document on the device. */
    [ActionType.UPLOAD_PDF]: { data: string };
    /** The address of a web page. */
    [ActionType.OPEN_WEB]: { data: string };
  }
}

/** What the views of the tab are drawn from. */
export type MaterialProps = OpenScreen<object, ObservableMaterialScreen, MaterialScreenDelegate>;

/** Holds the two feeds: each is loaded when it is first shown, and again when the network has been away. */
export class MaterialScreenDelegate {
  readonly home: HomeScreenDelegate;
  readonly explore: ExploreScreenDelegate;
  /** Feeds that have not been loaded since the network was away, or their order has changed. */
  private readonly outdated = new Set<MaterialTab>();
  /** The watched videos may have changed since they were read. The player saves often, so that waits for the tab. */
  private loadWatchFav = true;
  /** By what the server knows to put the feeds in order. */
  private sentInterests = "";
  private sentVideos = 0;

  constructor(private readonly screen: OpenScreen<object, ObservableMaterialScreen>) {
    const { home, explore } = screen.observableScreen;
    this.home = new HomeScreenDelegate(screen, home);
    this.explore = new ExploreScreenDelegate(screen, explore);
  }

  readonly start = (): void => {
    const { eventBus, observer, rootStore } = this.screen;
    const { home } = this;
    const { setStore, userStore } = rootStore;
    observer.reaction(() => rootStore.networkStore.isConnected, this.onConnectionChange);
    eventBus.subscribe(on(ActionType.TASK__FETCH_WATCH, home.preload));
    eventBus.subscribe(on(ActionType.USER__UPLOAD_USER_SUCCEEDED, this.onSettingsSent));
    eventBus.subscribe(on(ActionType.SYNC__SYNC_COMPLETED, this.onVideosSent));
    eventBus.subscribe(on(ActionType.UPLOAD_PDF, ({ data }) => this.receivePdf(data)));
    eventBus.subscribe(on(ActionType.SHOW_VIDEOS, () => this.select(MaterialTab.WATCH)));
    eventBus.subscribe(on(ActionType.OPEN_WEB, ({ data }) => this.receivePage(data)));
    eventBus.subscribe(
      on(
        [
          ActionType.PLAYLIST__FETCH_ALL_SUCCEEDED,
          ActionType.VIDEO__ADD_SUCCEEDED,
          ActionType.VIDEO__EDIT_SUCCEEDED,
          ActionType.SYNC__SYNC_COMPLETED,
        ],
        () => {
          this.loadWatchFav = true;
          this.load();
        },
      ),
    );
    void new WatchedVideoDelegate(eventBus, setStore, userStore).restore();
  };

  readonly onAppear = (): void => this.setAppeared(true);

  readonly onDisappear = (): void => this.setAppeared(false);

  readonly select = (tabIndex: MaterialTab): void => {
    runInAction(() => {
      this.screen.observableScreen.tabIndex = tabIndex;
    });
    this.load();
  };

  readonly navigateToTranslateScreen = (): void => openDictionary(this.screen.navigatorDelegate);

  readonly navigateToMyList = (): void =>
    this.screen.navigatorDelegate.push(ScreenName.VIDEO_MY_LIST_SCREEN, {});

  readonly onClickScan = (): void => this.screen.navigatorDelegate.push(ScreenName.SCAN_READER_SCREEN);

  readonly showUploadPDF = (): void => void showUploadPDF(this.screen.navigatorDelegate);

  readonly chatWithUs = (): void =>
    new ChatDelegate(this.screen).chatWithUs(
      this.screen.observableScreen.tabIndex === MaterialTab.WATCH ? ChatWhere.VIDEO : ChatWhere.READER,
    );

  /** Offers help over the reading feed, unless the learner has asked not to see that again. */
  readonly showChat = (): void => {
    const { navigatorDelegate, observableScreen, rootStore } = this.screen;
    if (!observableScreen.isAppeared || rootStore.globalVarStore.dataStorage.closeChat) return;
    navigatorDelegate.showLightBox(ScreenName.LIGHT_BOX_CHAT_WITH_SCREEN, { where: ChatWhere.READER });
  };

  private receivePdf(address: string): void {
    const pdf = toDocument(address);
    if (!pdf) return;
    this.showReading();
    openImportDialog(this.screen.navigatorDelegate, pdf);
  }

  private receivePage(url: string): void {
    if (!isWebAddress(url)) return;
    this.showReading();
    this.explore.goToSearchFavoriteSite({ url });
  }

  /** What is handed to the tab opens above it, so that is where the learner has to be. */
  private showReading(): void {
    this.select(MaterialTab.READ);
    new RootScreenDelegate(this.screen.rootStore.themeStore).mergeBottomTabsOptions({
      currentTabIndex: MATERIAL_TAB,
    });
  }

  private readonly onConnectionChange = (isConnected: boolean | undefined): void => {
    const { eventBus, observableScreen } = this.screen;
    if (isConnected === false) this.outdated.add(MaterialTab.WATCH).add(MaterialTab.READ);
    else if (observableScreen.isAppeared) eventBus.publish(createAction(ActionType.COIN__GET_HISTORY));
    this.load();
  };

  /** The server puts the feeds in order, once it has heard of another level or other topics. */
  private readonly onSettingsSent = (): void => {
    const { level, favoriteTopic, userFavoriteTopicReader } = this.screen.rootStore.userStore.settings;
    const interests = JSON.stringify([level, favoriteTopic, userFavoriteTopicReader]);
    if (interests !== this.sentInterests) this.loadAgain();
    this.sentInterests = interests;
  };

  /** Watched videos go out after the settings, and move to the end. */
  private readonly onVideosSent = (): void => {
    const { numVideos = 0 } = this.screen.rootStore.learningInfoStore.learningState.getCurDailyInfo() ?? {};
    if (numVideos !== this.sentVideos) this.loadAgain();
    this.sentVideos = numVideos;
  };

  private loadAgain(): void {
    this.outdated.add(MaterialTab.WATCH).add(MaterialTab.READ);
    this.load();
  }

  private setAppeared(isAppeared: boolean): void {
    runInAction(() => {
      this.screen.observableScreen.isAppeared = isAppeared;
    });
    this.load();
  }

  private load(): void {
    const { observableScreen, rootStore } = this.screen;
    const { isAppeared, tabIndex, home, explore } = observableScreen;
    if (!isAppeared) return;
    if (this.loadWatchFav) {
      this.loadWatchFav = false;
      void this.home.loadWatchAndFavoriteVideo();
    }
    const [feed, delegate] = tabIndex === MaterialTab.WATCH ? [home, this.home] : [explore, this.explore];
    const isOutdated = rootStore.networkStore.isConnected !== false && this.outdated.delete(tabIndex);
    if (feed.screenAppearedTimes === 0) delegate.firstGet();
    else if (isOutdated) delegate.refresh();
  }
}
