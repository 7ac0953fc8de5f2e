/*
 * Takes fresh counts of the word book into the learning state and reports them to the server when
 * they differ from the last report. A finished synchronisation asks for a count; the counts come
 * back as an event, update the state, and may go on to the server and to the words of today. The
 * text of the last successful report, kept in the global data storage, is what prevents repeats.
 */
import type { PayloadOf } from "@/core/actions/ActionPayloads";
import { ActionType } from "@/core/actions/ActionType";
import { createAction } from "@/core/actions/createAction";
import { analyticsClient } from "@/core/analytics/RemoteLogger";
import { get } from "@/core/config/remoteSettings";
import type { EventBus } from "@/core/events/EventBus";
import { on } from "@/core/events/on";
import type { RootStores } from "@/core/store/RootStores";
import { readTime } from "@/state/learning-info/learnerTime";
import type { LearningStateKeeper } from "./LearningStateKeeper";

export interface LearnedWordStatistics {
  totalLesson: number;
  wordMaster: number;
  totalWord: number;
  lessonMaster: number;
  dayNum: string;
}

type WordCounts = PayloadOf<ActionType.VOCABULARY__ALL_COUNT_FETCH_SUCCEEDED>;

/** Keeps the word book's counts in the learning state and on the server. */
export class WordStatisticsDelegate {
  constructor(
    private readonly eventBus: EventBus,
    private readonly keeper: LearningStateKeeper,
    private readonly rootStore: Pick<RootStores, "globalVarStore" | "networkStore" | "setStore">,
    private readonly setWordsOfToday: (count: number) => void,
  ) {}

  /** Counts anew after each synchronisation that changed the word book. */
  follow(firstSetId?: string, setIdCourse?: string): void {
    // This takes the counts of every such event, also those that were requested elsewhere. It is
    // subscribed before the handler that asks for counts, so no answer to that can be missed.
    this.eventBus.subscribe(on(ActionType.VOCABULARY__ALL_COUNT_FETCH_SUCCEEDED, this.takeCounts));
    this.eventBus.subscribe(
      on(ActionType.SYNC__SYNC_COMPLETED, (payload) => {
        // A synchronisation without a payload, or one that left the library as it was, asks for no
        // count.
        if (!payload?.needUpdateMyLibraryScreen) return;
        const { timeServer, today, shortDays } = this.keeper.state;
        // After a journey east, words of the day before would count once more for the day that began early.
        const dayCurrent = get("hiddenUpdateNumAdded") || shortDays.includes(today) ? "" : today;
        // The current set is looked up at each synchronisation, and `firstSetId` serves only while
        // there is none.
        const setId = this.rootStore.setStore.currentSet?.setId ?? firstSetId;
        const utcOffset = readTime(timeServer)?.utcOffset;
        // Counts reach the server only if they carry `isUpdateStatistic`, which is why it is set
        // here.
        const wanted = { setId, setIdCourse, isUpdateStatistic: true, dayCurrent, utcOffset };
        this.eventBus.publish(createAction(ActionType.VOCABULARY__ALL_COUNT_FETCH, wanted));
      }),
    );
  }

  /** Tells the server, unless it has heard the same of this learner last time. */
  readonly updateStatistic = async (statistics: LearnedWordStatistics): Promise<void> => {
    const { totalLesson, wordMaster, totalWord, lessonMaster, dayNum } = statistics;
    // The learner's id is part of the text, so equal counts of another learner on the same device
    // are still sent. The day is part of it too, so unchanged counts are reported again on a new
    // day.
    const cacheStatistic = [
      this.keeper.userId,
      totalLesson,
      wordMaster,
      totalWord,
      lessonMaster,
      dayNum,
    ].join("|");
    if (this.rootStore.globalVarStore.dataStorage.cacheStatistic === cacheStatistic) return;
    try {
      // The text is stored only after this has succeeded. Stored earlier, a failed request would
      // keep the same counts from being sent again.
      await this.eventBus.request(ActionType.LEARNING__UPDATE_STATISTIC, statistics);
    } catch {
      // The next count tries again.
      return;
    }
    this.eventBus.publish(createAction(ActionType.SAVE_GLOBAL_DATA_STORAGE, { cacheStatistic }));
  };

  /**
   * An arrow function, because it is handed to `on` by itself and would lose `this` as an ordinary
   * method.
   */
  private readonly takeCounts = (counts: WordCounts): void => {
    const { totalCount, masterWord = 0, totalLesson, lessonMaster, wordAddedToday = 0 } = counts;
    const { keeper } = this;
    // This changes the state in memory only; `change` does not write it to the device.
    keeper.change({ totalAddWords: totalCount, totalMasters: masterWord });
    if (keeper.userId) analyticsClient.identify(keeper.userId, { wordMaster: masterWord });
    if (counts.isUpdateStatistic && this.rootStore.networkStore.isConnected) {
      const { day: dayNum } = keeper.state;
      // Nobody waits for the report, and a refused request is caught inside `updateStatistic`.
      void this.updateStatistic({
        totalLesson,
        wordMaster: masterWord,
        totalWord: totalCount,
        lessonMaster,
        dayNum,
      });
    }
    // The count of today is only ever raised. With 5 words known, a count of 7 is passed on, while
    // 5 or 3 changes nothing. Without a record for the day the comparison starts at 0.
    const known = keeper.state.getCurDailyInfo()?.numWords ?? 0;
    if (wordAddedToday > known && !get("hiddenUpdateNumAddedMore")) this.setWordsOfToday(wordAddedToday);
  };
}
