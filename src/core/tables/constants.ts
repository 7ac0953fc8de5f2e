/*
 * Gathers fixed values such as screen names, viewing states, duration ranges, page sizes and audio
 * settings. The big table reuses the small ones above it, so a status number is changed in one
 * place.
 */
import { AdapterConstants } from "../enums/AdapterConstants";

export const screensName = { VIDEO: "video", GAME: "game" } as const;

export const trendingType = "daily";

const statusList = { new: 0, watching: 1, watched: 2 } as const;

/**
 * The entries of `durList` differ in shape: the first has no `arr` and the last holds a single
 * number, so a reader must allow for both.
 */
export const constants = {
  screensName,
  trendingType,
  statusList,
  viewingStatus: [
    { key: "WatchedVideos", status: statusList.watched },
    { key: "WatchingVideos", status: statusList.watching },
    { key: "New", status: statusList.new },
  ],
  durList: [
    { id: 1, name: "All", isSelected: true },
    { id: 2, arr: [0, 5] },
    { id: 3, arr: [5, 15] },
    { id: 4, arr: [15, 30] },
    { id: 5, arr: [30] },
  ],
  NUMBER_GET_FIRST_ITEM: 20,
  NUMBER_GET_MORE_ITEM: 10,
} as const;

export const blankFunction = (): void => {};

/** The reader's speed value for the normal rate. */
export const MAX_SPEED_AUDIO = 1000;

export const NUMBER_MILE_STONE_AUDIO = 4;

/** Messages exchanged with the reader's web page. */
export const ADAPTER_CONSTANTS = { ...AdapterConstants, GET_ERROR: "GET_ERROR" } as const;
