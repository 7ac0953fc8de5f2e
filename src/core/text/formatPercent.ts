/** A whole percentage, written as all three display languages do: "25%". */
export const formatPercent = (percent: number): string => `${Math.round(percent)}%`;
