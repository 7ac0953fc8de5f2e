import { type ClipGame, clipGameTable } from "../clipGameTable";
import type { ClipEntries } from "./GameEntry";

/** The first game of the clip that is not finished yet. */
export const findNextGame = (entries: ClipEntries): ClipGame | undefined =>
  clipGameTable.find(({ type }) => !entries[type]?.isFinish);
