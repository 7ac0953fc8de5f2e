/*
 * Lists the games of clipGameTable with an arrow between neighbours, and passes each row its entry
 * from the learner's progress. The order of the table is the order on the screen.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import type { ProgressGameType } from "@/core/enums/ProgressGameType";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { ClipEntries } from "@/video/progress/GameEntry";
import { clipGameTable, findNextGame } from "../clipGameTable";
import { ClipGameRow } from "./ClipGameRow";

interface Props {
  entries: ClipEntries;
  ground?: string;
  showMore?: boolean;
  /**
   * When left out, the rows get no onPress and can only be read.
   */
  selectGame?(type: ProgressGameType): void;
}

/** The games of a clip in the order in which they are played. */
export function ClipGameList({ entries, ground, showMore, selectGame }: Props) {
  // Undefined once all are finished, and then no row is marked. Rows are compared with it by
  // identity, so it must be an object from the table.
  const next = findNextGame(entries);
  const { success, note } = usePalette();
  return (
    <View>
      {clipGameTable.map((game, index) => (
        <View key={game.type}>
          <ClipGameRow
            game={game}
            entry={entries[game.type]}
            ground={ground}
            isNext={game === next}
            showMore={showMore}
            onPress={selectGame && (() => selectGame(game.type))}
          />
          {index < clipGameTable.length - 1 ? (
            <View testID="NEXT_GAME_INDICATOR" aria-hidden style={styles.indicator}>
              <Feather name="arrow-down" size={16} color={entries[game.type]?.isFinish ? success : note} />
            </View>
          ) : null}
        </View>
      ))}
    </View>
  );
}

/**
 * The width is twice the way to the ring's middle: border 2, padding 12 and half of the ring's 56
 * make 42. Change it along with the row's measures.
 */
const styles = StyleSheet.create({
  /** Below the middle of a row's ring. */
  indicator: { width: 84, alignItems: "center", paddingVertical: 2 },
});
