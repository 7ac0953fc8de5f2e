import { get } from "@/core/config/remoteSettings";

/** How a score from 0 to 100 is shown and commented. The highest band comes first. */
export const getScoreBand = (score: number) =>
  get("dataColorsSpeakGame").find(({ point }) => score >= 100 * point);
