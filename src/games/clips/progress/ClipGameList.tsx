import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import type { Theme } from "@/core/enums/Theme";
import { clipGameTable } from "../clipGameTable";
import { findNextGame } from "../frame/findNextGame";
import type { ClipEntries } from "../frame/GameEntry";
import { ClipGameRow } from "./ClipGameRow";

interface Props {
  theme: Theme;
  entries: ClipEntries;
  ground?: string;
  selectGame?(type: ProgressGameType): void;
}

/** The games of a clip in the order in which they are played. */
export function ClipGameList({ theme, entries, ground, selectGame }: Props) {
  const next = findNextGame(entries);
  return clipGameTable.map((game) => (
    <ClipGameRow
      key={game.type}
      theme={theme}
      game={game}
      entry={entries[game.type]}
      ground={ground}
      isNext={game === next}
      onPress={selectGame && (() => selectGame(game.type))}
    />
  ));
}
