/**
 * Fixed ids of the screen and its top bar, typed as literals.
 */
export const MaterialScreenIds = {
  SCREEN: "MATERIAL_SCREEN",
  TOP_BAR: "MATERIAL_SCREEN_TOP_BAR",
} as const;
