import { config } from "@/core/config/config";

const { styles } = config;

/** The colours that are the same in both themes, also for style sheets. Those that follow the theme come from `usePalette`. */
export const paint = {
  /** Buttons, selection and large text. */
  accent: styles.primaryColor,
  /** Text and signs on `accent`, on pictures and on whatever is dark. */
  white: styles.white,
  black: styles.black,
  /** Text and signs on `marker`, `waiting`, `assistant` and other light grounds. */
  ink: styles.light.highEmphasis,
  /** The marked word, stars, and what stands out on a dark ground. */
  marker: styles.warningSmooth,
  /** The stages of lessons and games. */
  night: styles.bgPrimaryColor,
  /** Behind videos. Faded, it is the veil over pictures and pages. */
  shade: styles.grayDarkest,
  toast: styles.grayDark,

  /** Under white text: right, done. */
  right: styles.successGreen,
  /** Under white text: wrong, delete. */
  wrong: styles.failRed,
  /** Under white text: begun. */
  begun: styles.begunBrown,
  /** Rings and bars that are full. */
  full: styles.successLime,
  /** The streak, and what is half right. */
  orange: styles.warningExtreme,
  /** Something new, or due. */
  waiting: styles.dueOrange,
  /** The goal of the day. */
  goal: styles.secondaryPistachio,
  challenge: styles.challengeGreen,
  count: styles.countGreen,
  assistant: styles.aiGreen,

  disabled: styles.disabled,
  faintLine: styles.faintLine,
} as const;
