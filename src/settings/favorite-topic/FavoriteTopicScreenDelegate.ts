import { compareStructural, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { get } from "@/core/config/remoteSettings";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { favorite } from "@/core/tables/favorite";
import { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableFavoriteTopicScreen extends ObservableScreen {
  /** The ids of the ticked topics, in the order in which they were ticked. */
  @observableRef accessor favoriteTopic: readonly string[];

  constructor(
    favoriteTopic: readonly string[],
    /** Asked by another screen, which waits for the answer. */
    readonly isSelectTopic: boolean,
  ) {
    super();
    this.favoriteTopic = favoriteTopic;
  }
}

const FIRST_TICKS = 3;

export interface Topic {
  id: string;
  name: string;
}

export class FavoriteTopicScreenDelegate {
  /** What is stored now, if anything: who wants no topic has answered as well. */
  private readonly opening: readonly string[] | undefined;
  private readonly settingSaveDelegate: SettingSaveDelegate;

  constructor(
    private readonly screen: OpenScreen<{ goBack?(topics: string[]): void }, ObservableFavoriteTopicScreen>,
  ) {
    this.opening = screen.rootStore.userStore.currentUser?.getSetting(UserExtraDataName.USER_FAVORITE_TOPIC);
    this.settingSaveDelegate = new SettingSaveDelegate(screen);
  }

  /** A learner who has not answered yet starts with the first ones: these have videos of their level. */
  init = (): void => {
    const { eventBus, observableScreen, observer, rootStore } = this.screen;
    const { categoryStore } = rootStore;
    if (categoryStore.categoryList.length === 0)
      eventBus.publish(createAction(ActionType.GO_CATEGORY__FETCH));
    if (this.opening) return;
    observer.when(
      () => categoryStore.categoryList.length > 0,
      () => {
        if (observableScreen.favoriteTopic.length === 0)
          this.tick(categoryStore.categoryList.slice(0, FIRST_TICKS).map(({ id }) => id));
      },
    );
  };

  /** Until the content service has named its topics, those that the app knows. */
  getAllTopic = (): readonly Topic[] => {
    const { categoryList } = this.screen.rootStore.categoryStore;
    return categoryList.length > 0
      ? categoryList.map(({ id, display_name }) => ({ id, name: display_name }))
      : favorite;
  };

  setFavoriteTopic = (id: string): void => {
    const { favoriteTopic } = this.screen.observableScreen;
    this.tick(
      favoriteTopic.includes(id) ? favoriteTopic.filter((other) => other !== id) : [...favoriteTopic, id],
    );
  };

  /** Leaving is saving. */
  save = (): void => {
    if (this.isChanged) this.store();
    else this.screen.navigatorDelegate.dismissScreen();
  };

  /** The screen that asked goes on with the answer, and need not wait until it is stored. */
  done = (): void => {
    const topics = [...this.screen.observableScreen.favoriteTopic];
    this.save();
    this.screen.passedProps.goBack?.(topics);
  };

  private get isChanged(): boolean {
    return !compareStructural([...this.screen.observableScreen.favoriteTopic], this.opening);
  }

  private store(): void {
    const { favoriteTopic, isSelectTopic } = this.screen.observableScreen;
    const names = this.getAllTopic()
      .filter(({ id }) => favoriteTopic.includes(id))
      .map(({ name }) => name);
    const where = isSelectTopic ? "onboarding" : "profile";
    for (const topic of get("detailTopic") ? names : [names])
      RemoteLogger.logEvent("kest_choose_topic", { where, topic });
    void this.settingSaveDelegate.saveAndLeave({
      [UserExtraDataName.USER_FAVORITE_TOPIC]: [...favoriteTopic],
    });
  }

  private tick(favoriteTopic: readonly string[]): void {
    runInAction(() => {
      this.screen.observableScreen.favoriteTopic = favoriteTopic;
    });
  }
}
