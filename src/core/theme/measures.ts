/** Reached by position: `spacing[4]` is 16, the margin of pages and cards. */
export const spacing = [0, 4, 8, 12, 16, 24, 32, 48, 64] as const;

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

/** The margin beside texts, forms and dialogs, by the width of the window. */
export function getPageMargin(width: number): number {
  if (width >= 992) return 196;
  if (width >= 768) return 106;
  return width >= 576 ? 56 : 16;
}
