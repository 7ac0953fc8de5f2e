/*
 * Holds the list from which a video was opened, and turns the word statistics of that video into
 * chart bars and a sorted word list. Both statistics fields start as null and are filled from
 * outside once the answer is there; the derived values then follow. Until that moment the counts
 * read as 0, so the charts have no bars.
 */
import { computed, observableRef } from "mobx";
import { isRecord } from "@/core/utils/isRecord";
import type { ObservableVideoSet } from "@/state/video/ObservableVideoSet";
import type { VideoStatistic } from "../catalogue/VideoApi";
import type { VideoInfoParams } from "./VideoInfoParams";

export interface ChartBar<Label> {
  label: Label;
  count: number;
  /** Of all that the chart counts, from 0 to 100. */
  percent: number;
}

/** One bar for each count, under the label of the same place; no bars where nothing was counted. */
function getChartData<Label>(counts: readonly number[], labels: readonly Label[]): ChartBar<Label>[] {
  const total = counts.reduce((sum, count) => sum + count, 0);
  // A zero total would make each percent 0 / 0, which is NaN.
  if (total === 0) return [];
  return labels.map((label, index) => {
    const count = counts[index] ?? 0;
    // Counts of 3 and 1 give 75 and 25; nothing is rounded.
    return { label, count, percent: (100 * count) / total };
  });
}

const CLASSIFY_TYPES = ["noun", "verb", "adjective", "adverb", "other"] as const;
/**
 * Paired with the labels below by place, so level1 is shown as "everyday" and level5 as "rare";
 * both lists must keep the same order.
 */
const FREQUENCY_LEVELS = ["level1", "level2", "level3", "level4", "level5"] as const;
const FREQUENCY_LABELS = ["everyday", "common", "lessCommon", "uncommon", "rare"] as const;

/** The list from which a video was opened, and what its words are like. */
export class ObservableVideoInfoListState {
  @observableRef accessor videoList: readonly ObservableVideoSet[];
  @observableRef accessor wordsInfo: VideoStatistic["wordsInfo"] | null = null;
  @observableRef accessor statisticData: VideoStatistic["statisticData"] | null = null;
  readonly playName: string;
  readonly isPlayList: boolean;
  readonly isPlayListLoop: boolean;
  readonly isPlayListShuffle: boolean;

  constructor(params: VideoInfoParams) {
    // Maps and arrays both have values(), so either form is copied into a new array.
    this.videoList = [...(params.moreLikeThis?.values() ?? [])];
    this.playName = params.playName ?? "";
    this.isPlayList = params.isPlayList ?? false;
    this.isPlayListLoop = params.isPlayListLoop ?? false;
    this.isPlayListShuffle = params.isPlayListShuffle ?? false;
  }

  get differentWords(): number {
    return this.getCount("total");
  }

  @computed get getClassifyAndFrequentData() {
    const count = (names: readonly string[]) => names.map((name) => this.getCount(name));
    return {
      classifyData: getChartData(count(CLASSIFY_TYPES), CLASSIFY_TYPES),
      frequentData: getChartData(count(FREQUENCY_LEVELS), FREQUENCY_LABELS),
    };
  }

  /** The rarest first: those are the ones to learn. */
  @computed get words(): readonly string[] {
    const { wordsInfo } = this;
    if (!isRecord(wordsInfo)) return [];
    const getLevel = (word: string) => Number(wordsInfo[word]?.level) || 0;
    // With ajar at 5, run at 1 and bask at 5 the order is ajar, bask, run; a word without a level
    // counts as 0.
    return Object.keys(wordsInfo).sort(
      (first, second) => getLevel(second) - getLevel(first) || first.localeCompare(second),
    );
  }

  private getCount(name: string): number {
    // A missing or non-numeric count becomes 0, and a negative one is raised to 0.
    return Math.max(Number(this.statisticData?.statistic?.[name]) || 0, 0);
  }
}
