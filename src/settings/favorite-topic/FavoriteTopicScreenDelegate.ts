import { compareStructural, observableRef, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { get } from "@/core/config/remoteSettings";
import type { EventBus } from "@/core/events/EventBus";
import { UserExtraDataName } from "@/core/names/UserExtraDataName";
import { favorite } from "@/core/tables/favorite";
import type { ObservableCategoryStore } from "@/state/category/ObservableCategoryStore";
import type { SettingSaveDelegate } from "@/state/settings/SettingSaveDelegate";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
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
  constructor(
    private readonly eventBus: EventBus,
    private readonly observableScreen: ObservableFavoriteTopicScreen,
    private readonly categoryStore: Pick<ObservableCategoryStore, "categoryList">,
    private readonly settingSaveDelegate: SettingSaveDelegate,
    private readonly navigatorDelegate: NavigatorDelegate,
    /** What is stored now. */
    private readonly opening: readonly string[],
    private readonly goBack?: (topics: string[]) => void,
  ) {}

  /** A learner who has none yet starts with the first ones. */
  init = (): void => {
    if (this.categoryStore.categoryList.length === 0)
      this.eventBus.publish(createAction(ActionType.GO_CATEGORY__FETCH));
    if (this.observableScreen.favoriteTopic.length > 0) return;
    this.tick(
      this.getAllTopic()
        .slice(0, FIRST_TICKS)
        .map(({ id }) => id),
    );
  };

  /** Until the content service has named its topics, those that the app knows. */
  getAllTopic = (): readonly Topic[] => {
    const { categoryList } = this.categoryStore;
    return categoryList.length > 0
      ? categoryList.map(({ id, display_name }) => ({ id, name: display_name }))
      : favorite;
  };

  setFavoriteTopic = (id: string): void => {
    const { favoriteTopic } = this.observableScreen;
    this.tick(
      favoriteTopic.includes(id) ? favoriteTopic.filter((other) => other !== id) : [...favoriteTopic, id],
    );
  };

  /** Leaving is saving. */
  save = (): void => {
    if (this.isChanged) this.store();
    else this.navigatorDelegate.dismissScreen();
  };

  /** The screen that asked goes on with the answer, and need not wait until it is stored. */
  done = (): void => {
    const topics = [...this.observableScreen.favoriteTopic];
    this.save();
    this.goBack?.(topics);
  };

  private get isChanged(): boolean {
    return !compareStructural([...this.observableScreen.favoriteTopic], [...this.opening]);
  }

  private store(): void {
    const { favoriteTopic, isSelectTopic } = this.observableScreen;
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
      this.observableScreen.favoriteTopic = favoriteTopic;
    });
  }
}
