/**
 * Gives the test ids of the picture search; index 0 becomes "SELECT_IMAGE_0".
 */
export const SelectImageScreenIds = {
  SCREEN: "SELECT_IMAGE_SCREENS",
  IMAGE_BY_INDEX: (index: number) => `SELECT_IMAGE_${index}`,
} as const;
