/** What the recorder of the speaking games is doing. */
export const STATUS = {
  idle: 0,
  ready: 1,
  listening: 2,
  recording: 3,
  loading: 4,
  completed: 5,
} as const;

/** The longest recording, in seconds. */
export const maxTimeSpeech = 300;

/** Lower than this, a screen has to be sparing with its room. */
export const LOW_SCREEN = 700;
