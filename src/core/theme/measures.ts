export const corners = {
  dialog: 3,
  thumbnail: 4,
  cover: 8,
  field: 12,
  card: 16,
  lessonCard: 20,
  sheet: 24,
  /** Buttons: fully round. */
  full: 9999,
} as const;

/** The least that a finger finds; smaller controls reach beyond their edges. */
export const TOUCH_TARGET = 44;

export const buttonHeights = { xLarge: 52, large: 46, normal: 36, small: 26, xSmall: 22 } as const;

/** Shadows of the light theme. In the dark one, lighter surfaces take their place. */
export const elevation = {
  page: {},
  card: { boxShadow: "0 6px 18px rgba(28, 33, 56, 0.06)" },
  floating: { boxShadow: "0 16px 40px rgba(28, 33, 56, 0.2)" },
} as const;

/** From this width on there is room for two columns: tablets, and browsers. */
export const WIDE = 768;

export const isWide = (width: number): boolean => width >= WIDE;

/** For phones, lying phones, tablets, and wider windows. */
export type FourSizes = readonly [number, number, number, number];

export function pickByWidth(width: number, values: FourSizes): number {
  if (width < 576) return values[0];
  if (width < WIDE) return values[1];
  return width < 992 ? values[2] : values[3];
}

const defaultHorizontalMarginByBreakpoints: FourSizes = [16, 56, 106, 196];

/** The margin beside texts, forms and dialogs. */
export const getPageMargin = (width: number): number =>
  pickByWidth(width, defaultHorizontalMarginByBreakpoints);

/** The margin beside feeds and lists, which take the whole width. */
export const getListMargin = (width: number): number => (isWide(width) ? 32 : 16);

/** The most that a column takes of a wide window. */
export const columnWidths = {
  /** Buttons, fields and dialogs. */
  form: 480,
  /** Text, questions and sheets. */
  reading: 640,
  /** Two halves beside each other. */
  wide: 960,
} as const;
