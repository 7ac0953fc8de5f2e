import type { ClipEntries } from "@/video/progress/GameEntry";
import { type ClipGame, clipGameTable } from "../clipGameTable";

/** The first game of the clip that is not finished yet, other than the one that was just played. */
export const findNextGame = (entries: ClipEntries, played?: ClipGame): ClipGame | undefined =>
  clipGameTable.find((game) => game !== played && !entries[game.type]?.isFinish);
