/*
 * Shows the end of a game as a result page: a card with the score and labelled figures, and below
 * it the buttons to leave or to play again. The numbers come ready from the caller and go to the
 * card as they are. Nothing is saved or counted here; both buttons only call back.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { GameResultCard } from "@/exercises/stage/GameResultCard";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import type { Layout } from "@/ui-framework/styles/Layout";

/**
 * The label of a row is also its React key, so two rows with the same label would clash.
 */
interface Props {
  layout: Layout;
  title: string;
  /** What went well, of all that was asked. */
  correct: number;
  /**
   * The whole that `correct` is measured against, so both have to count the same thing.
   */
  total: number;
  /** The figures below, each with its label. */
  rows: readonly (readonly [label: string, value: string | number])[];
  /**
   * The caller has to start the new game; this view does not reset anything itself.
   */
  takeAnotherQuiz(): void;
  quit(): void;
}

/** How a game went that gives neither points nor grades to the terms, and the ways on. */
export function AttemptResultView(props: Props) {
  const { layout, title, correct, total, rows, takeAnotherQuiz, quit } = props;
  // Points are switched off on the card because such a game gives none. The rows appear in the
  // order in which they are passed.
  return (
    <View style={styles.page}>
      <ResultPage
        testID="GAME_RESULT"
        layout={layout}
        buttons={
          <>
            <Button testID="QUIT_BTN" size={ButtonSize.X_LARGE} text={strings.Continue} onPress={quit} />
            <Button
              testID="TAKE_ANOTHER_QUIZ_BTN"
              kind="text"
              size={ButtonSize.LARGE}
              text={gameViewStrings.playAgain}
              onPress={takeAnotherQuiz}
            />
          </>
        }
      >
        <GameResultCard screenLayout={layout} title={title} value={correct} total={total} showPoints={false}>
          {rows.map(([label, value]) => (
            <View key={label} style={styles.row}>
              <DefaultText style={styles.label}>{label}</DefaultText>
              <DefaultText style={styles.value}>{value}</DefaultText>
            </View>
          ))}
        </GameResultCard>
      </ResultPage>
    </View>
  );
}

/**
 * Only the label may shrink, so a long one wraps and leaves the value beside it whole.
 */
const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: 16 },
  row: { alignSelf: "stretch", flexDirection: "row", justifyContent: "space-between", gap: 16 },
  label: { flexShrink: 1, color: stage.secondaryText },
  value: { color: stage.text, fontWeight: "700" },
});
