/**
 * Holds rates from half to one and a half, ascending, as literals.
 */
export const RATES = [0.5, 0.75, 1, 1.25, 1.5] as const;
