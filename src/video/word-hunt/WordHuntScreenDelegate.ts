/*
 * Keeps the typed text in a model and turns it into a paged search, whose results go into the
 * shared word hunt store. The store also keeps the searched text, so opening a hit passes on the
 * word it was found by, not what has been typed since.
 */
import { action, observable, runInAction } from "mobx";
import { ActionType } from "@/core/actions/ActionType";
import { ScreenName } from "@/core/enums/ScreenName";
import type { Hit } from "@/state/word-hunt/WordHuntHit";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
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
  constructor(private readonly screen: OpenScreen<object, ObservableWordHuntScreen>) {}

  readonly onChangeText = (text: string): void =>
    runInAction(() => {
      this.screen.observableScreen.text = text;
    });

  readonly search = action((): void => {
    const { eventBus, observableScreen, rootStore } = this.screen;
    const { wordHuntStore } = rootStore;
    // Spaces alone count as nothing typed. The field itself is left as it is.
    const text = observableScreen.text.trim() || SAMPLE;
    const { list } = wordHuntStore;
    wordHuntStore.text = text;
    // Emptied before the new start, so hits for the word before do not stay in the list.
    list.clear();
    // The callback holds on to text, so later pages ask for the same word even if the field has
    // changed.
    void list.start<string>(async ({ cursor: after = "", listed }) => {
      const params = { text, after, number: PAGE_SIZE };
      const { data } = await eventBus.request(ActionType.API_VIDEO__SEARCH_WORD_HUNT_FULL, { params });
      const { list: items, total, lastCursor } = data;
      // With a total of 45, pages of 20, 20 and 5 give 20, 40 and 45, and the third is the last.
      // An empty page also ends the list, whatever the total says.
      const noMore = items.length === 0 || listed + items.length >= total;
      return { items, noMore, cursor: lastCursor, totalCount: total };
    });
  });

  readonly openHit = (hit: Hit): void => {
    const { navigatorDelegate, rootStore } = this.screen;
    navigatorDelegate.push(ScreenName.WORD_HUNT_DETAIL_SCREEN, { text: rootStore.wordHuntStore.text, hit });
  };
}
