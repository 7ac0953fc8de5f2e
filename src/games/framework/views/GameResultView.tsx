/*
 * Shows the score of a play, how many answers were right at the first try, and one of three
 * endings. A play without points says so, a failed save leaves the counts out, and otherwise the
 * due and new counts offer a review that begins with either kind. The screen model supplies what
 * is read, and each touch goes to the delegate.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ReviewPriority } from "@/core/enums/ReviewPriority";
import { formatString } from "@/core/strings/formatString";
import type { SkillGameModel } from "@/exercises/play/SkillGameModel";
import { GameResultCard } from "@/exercises/stage/GameResultCard";
import { GradesNotSaved } from "@/exercises/stage/GradesNotSaved";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import type { Layout } from "@/ui-framework/styles/Layout";
import { DueAndNewCounts } from "../counts/DueAndNewCounts";
import type { SkillGameDelegate } from "../play/SkillGameDelegate";
import { ResultButtons } from "./ResultButtons";

interface Props {
  layout: Layout;
  // biome-ignore lint/suspicious/noExplicitAny: the result is the same for all questions
  screen: SkillGameModel<any>;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  delegate: SkillGameDelegate<any, any, any>;
}

/** How a play went, and the ways on. */
export const GameResultView = observer(function GameResultView({ layout, screen, delegate }: Props) {
  // `saveState` is read through `get()` within the render, where the observer tracks it. Reading
  // it outside would leave the page without the note when saving fails later.
  const { gameStats, result, saveState, counts } = screen;
  // The note with the retry depends on the save state alone, but the text in the card asks for
  // `isPlayNotPoint` first: a play without points whose save failed shows both. Three methods of
  // the delegate are handed over bare, so they must work without being called on it; `quit` is
  // wrapped because it needs its argument.
  return (
    <ResultPage
      testID="GAME_RESULT"
      layout={layout}
      note={saveState.get() === ActivityState.ERROR ? <GradesNotSaved onRetry={delegate.saveGrades} /> : null}
      buttons={
        <ResultButtons
          playAgainID="INCORRECT_BTN"
          playAgain={delegate.restartAndCheckShowResult}
          seeWords={delegate.showReviewGrades}
          goOn={() => delegate.quit(true)}
        />
      }
    >
      <GameResultCard
        screenLayout={layout}
        title={gameViewStrings.wellDone}
        value={gameStats.score}
        total={gameStats.totalScore}
      >
        <DefaultText style={styles.text}>
          {formatString(gameViewStrings.answeredRight, result.rightAtFirstTry, gameStats.total)}
        </DefaultText>
        {gameStats.isPlayNotPoint ? (
          <DefaultText style={styles.text}>{gameViewStrings.noPoints}</DefaultText>
        ) : saveState.get() === ActivityState.ERROR ? null : (
          <DueAndNewCounts
            counts={counts}
            showLeft
            reviewDueFirst={() => delegate.reviewFirst(ReviewPriority.DUE_TERMS_FIRST)}
            reviewNewFirst={() => delegate.reviewFirst(ReviewPriority.NEW_TERMS_FIRST)}
          />
        )}
      </GameResultCard>
    </ResultPage>
  );
});

const styles = StyleSheet.create({
  text: { color: stage.secondaryText, textAlign: "center" },
});
