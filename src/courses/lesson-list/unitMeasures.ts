/** The ring around a unit's picture. */
export const RING = 136;
export const UNIT_MARGIN = 8;
/** How far the middle of a unit is from the edge of the path. */
export const UNIT_CENTER = UNIT_MARGIN + RING / 2;
