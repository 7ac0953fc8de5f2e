import "./WordHuntParams";
import { action, observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { EventBus } from "@/core/events/EventBus";
import type { Hit } from "@/state/word-hunt/Hit";
import type { ObservableWordHuntStore } from "@/state/word-hunt/ObservableWordHuntStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableWordHuntScreen extends ObservableScreen {
  @observable accessor text: string;

  constructor(text: string) {
    super();
    this.text = text;
  }
}

const PAGE_SIZE = 20;
/** Whoever comes without a word sees at once what the screen does. */
const SAMPLE = "hello";

/** Finds where a word or phrase is spoken in videos. */
export class WordHuntScreenDelegate {
  constructor(
    private readonly model: ObservableWordHuntScreen,
    private readonly wordHuntStore: ObservableWordHuntStore,
    private readonly eventBus: EventBus,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  readonly onChangeText = (text: string): void =>
    runInAction(() => {
      this.model.text = text;
    });

  readonly search = action((): void => {
    const text = this.model.text.trim() || SAMPLE;
    const { list } = this.wordHuntStore;
    this.wordHuntStore.text = text;
    list.clear();
    void list.start<string>(async ({ cursor: after = "", listed }) => {
      const params = { text, after, number: PAGE_SIZE };
      const { data } = await this.eventBus.request(ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL, { params });
      const { list: items, total, lastCursor } = data;
      const noMore = items.length === 0 || listed + items.length >= total;
      return { items, noMore, cursor: lastCursor, totalCount: total };
    });
  });

  readonly openHit = (hit: Hit): void =>
    this.navigatorDelegate.push(ScreenName.WORD_HUNT_DETAIL_SCREEN, { text: this.wordHuntStore.text, hit });
}
