export const constants = {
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

/** The reader's speed value for the normal rate. */
export const MAX_SPEED_AUDIO = 1000;
