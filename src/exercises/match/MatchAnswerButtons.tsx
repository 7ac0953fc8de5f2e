import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { columnWidths } from "@/core/theme/measures";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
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

const GAP = 12;
/** What a lying phone has above and below the columns, and where they keep less apart. */
const LOW = { others: 138, gap: 6 };

/** The two columns of a turn, and the way to a hint. Pairs that have to be scrolled for would cost time. */
export const MatchAnswerButtons = observer(function MatchAnswerButtons({ gameState, board }: Props) {
  const { words, hint, checking } = gameState;
  const columns = [
    ["source", words.answerArr],
    ["target", words.descArr],
  ] as const;
  const isCrowded = columns.some(([side, pairs]) => hasSentences(side, pairs));
  const { height } = useWindowDimensions();
  const isLow = isLowScreen({ height });
  const minHeight = isLow ? (height - LOW.others) / words.answerArr.length - LOW.gap : undefined;
  const gap = isLow ? LOW.gap : GAP;
  return (
    <View style={isLow ? styles.low : styles.board}>
      <View style={[styles.columns, isLow ? styles.fill : undefined]}>
        {columns.map(([side, pairs]) => (
          <View key={side} style={{ gap, flex: hasSentences(side, pairs) ? 3 : 2 }}>
            {pairs.map((pair) => (
              <MatchItemButton
                key={pair.questionId}
                gameState={gameState}
                side={side}
                pair={pair}
                isCrowded={isCrowded}
                minHeight={minHeight && Math.min(minHeight, 56)}
                choose={board.choose}
              />
            ))}
          </View>
        ))}
      </View>
      <HintPointsHeader hint={hint} disabled={checking} chooseHint={board.onChooseHint} />
    </View>
  );
});

const styles = StyleSheet.create({
  board: { flexGrow: 1, gap: 16 },
  low: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: GAP },
  fill: { flex: 1 },
  columns: {
    flexDirection: "row",
    gap: GAP,
    width: "100%",
    maxWidth: columnWidths.reading,
    alignSelf: "center",
    marginVertical: "auto",
  },
});
