/*
 * Draws the open turn of a match game as two columns of buttons, with the hint below them. Both
 * columns are made of pairs, and `side` tells a button which half of its pair it stands for. A tap
 * goes to `board.choose`, and the hint can't be chosen while an answer is being checked.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { HintPointsHeader } from "../framework/views/HintPointsHeader";
import type { MatchDelegate } from "./MatchDelegate";
import { MatchItemButton } from "./MatchItemButton";
import type { ObservableMatchGameState } from "./ObservableMatchGameState";

interface Props {
  theme: Theme;
  gameState: ObservableMatchGameState;
  board: Pick<MatchDelegate, "choose" | "onChooseHint">;
}

/** The two columns of a turn, and the way to a hint. */
export const MatchAnswerButtons = observer(function MatchAnswerButtons({ theme, gameState, board }: Props) {
  const { words, hint, checking } = gameState;
  // A pair stands in both columns, each with an order of its own, so `questionId` is a unique key
  // only within one column. `as const` keeps the sides as the literals "source" and "target";
  // without it they would widen to string.
  const columns = [
    ["source", words.answerArr],
    ["target", words.descArr],
  ] as const;
  return (
    <>
      <View style={styles.columns}>
        {columns.map(([side, pairs]) => (
          <View key={side} style={styles.column}>
            {pairs.map((pair) => (
              <MatchItemButton
                key={pair.questionId}
                theme={theme}
                gameState={gameState}
                side={side}
                pair={pair}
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
  columns: { flexDirection: "row", gap: 12, width: "100%", maxWidth: 720, alignSelf: "center" },
  column: { flex: 1, gap: 12 },
});
