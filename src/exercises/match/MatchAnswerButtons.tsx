import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import { HintPointsHeader } from "../stage/HintPointsHeader";
import type { MatchDelegate } from "./MatchDelegate";
import { MatchItemButton } from "./MatchItemButton";
import type { MatchPair } from "./MatchPair";
import type { MatchSide, ObservableMatchGameState } from "./ObservableMatchGameState";

interface Props {
  gameState: ObservableMatchGameState;
  board: Pick<MatchDelegate, "choose" | "onChooseHint">;
}

const LONG_TEXT = 24;

/** Such a column gets more of the width, and the turn smaller type, so that it fits a small screen. */
const hasSentences = (side: MatchSide, pairs: readonly MatchPair[]): boolean =>
  pairs.some((pair) => (pair[side].text ?? "").length > LONG_TEXT);

/** The two columns of a turn, and the way to a hint. */
export const MatchAnswerButtons = observer(function MatchAnswerButtons({ gameState, board }: Props) {
  const { words, hint, checking } = gameState;
  const columns = [
    ["source", words.answerArr],
    ["target", words.descArr],
  ] as const;
  const isCrowded = columns.some(([side, pairs]) => hasSentences(side, pairs));
  return (
    <>
      <View style={styles.columns}>
        {columns.map(([side, pairs]) => (
          <View key={side} style={[styles.column, { flex: hasSentences(side, pairs) ? 3 : 2 }]}>
            {pairs.map((pair) => (
              <MatchItemButton
                key={pair.questionId}
                gameState={gameState}
                side={side}
                pair={pair}
                isCrowded={isCrowded}
                choose={board.choose}
              />
            ))}
          </View>
        ))}
      </View>
      <HintPointsHeader hint={hint} disabled={checking} chooseHint={board.onChooseHint} />
    </>
  );
});

const styles = StyleSheet.create({
  columns: {
    flexDirection: "row",
    gap: 12,
    width: "100%",
    maxWidth: columnWidths.reading,
    alignSelf: "center",
  },
  column: { gap: 12 },
});
