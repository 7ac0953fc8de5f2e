import { get } from "@/core/config/remoteSettings";
import type { PlayedTerm } from "@/state/terms/ReviewRequests";

/** The points of a term once it has been played, whatever came of it. */
export const addChallengePoint = ({ challengePoint = 0 }: Pick<PlayedTerm, "challengePoint">): number =>
  challengePoint + get("challengePointInGame");
