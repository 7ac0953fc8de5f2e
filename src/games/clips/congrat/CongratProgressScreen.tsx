/*
 * Draws the end of a clip game with one of three bodies: the list of games once showScore is set,
 * a consolation when the play earned no points, or else the cup with the gained points and a
 * saying. The buttons below follow from nextGame and showScore and call the delegate. The delegate
 * writes to the observable model, and that redraws this view. Without a play the cup stays silent
 * under a general title.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { formatNumber } from "@/core/strings/formatNumber";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { GameStage } from "@/exercises/stage/GameStage";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ResultPage } from "@/ui-framework/controls/ResultPage";
import type { Layout } from "@/ui-framework/styles/Layout";
import type { ClipEntries } from "@/video/progress/GameEntry";
import { clipGameTable, findNextGame } from "../clipGameTable";
import { clipStrings } from "../clipStrings";
import type { ObservableClipGameScreen } from "../frame/ObservableClipGameScreen";
import { ClipGameList } from "../progress/ClipGameList";
import type { CongratScreenDelegate, ObservableCongratScreen } from "./CongratScreenDelegate";
import { CupStar } from "./CupStar";
import { getResultType } from "./ResultType";

/**
 * The literal types let the compiler check that each key exists in clipStrings.
 */
const QUOTES = ["quote1", "quote2", "quote3"] as const;

/** A saying of those who speak the learner's language. */
function Quote() {
  // Drawn in the state's initializer, so the saying stays the same through later renders.
  // Math.random stays below 1, so the index is 0 to 2: 0.7 gives 2.1 and thus the third key.
  const [key] = useState(() => QUOTES[Math.floor(Math.random() * QUOTES.length)] ?? "quote1");
  return (
    <View style={styles.quote}>
      <DefaultText kind="note" numberOfLines={2} style={styles.saying}>
        {clipStrings[key]}
      </DefaultText>
      <DefaultText kind="note" style={styles.saying}>{`- ${clipStrings.proverb} -`}</DefaultText>
    </View>
  );
}

interface Props {
  layout: Layout;
  /**
   * This view reads nextGame and showScore but not show, so whoever places it decides when it
   * appears.
   */
  observableScreen: ObservableCongratScreen;
  /**
   * Its handlers are handed to the buttons without a call around them. That works because they are
   * arrow functions kept in fields; as plain methods they would lose their this.
   */
  screenDelegate: CongratScreenDelegate;
  /** The play that has ended. */
  play?: ObservableClipGameScreen;
  /**
   * Needed for the score alone: it decides between the titles for games left and for all done, and
   * fills the list.
   */
  entries: ClipEntries;
}

/**
 * Both texts get the name, the lines done and the total in the same order, so their placeholders
 * have to agree on it.
 */
const getTitle = ({ game, isComplete, done, total }: ObservableClipGameScreen) =>
  formatString(isComplete ? clipStrings.finished : clipStrings.partlyDone, game.getName(), done, total);

/** The end of a clip game: what was reached, and what comes next. */
export const CongratProgressScreen = observer(function CongratProgressScreen(props: Props) {
  const { layout, observableScreen, screenDelegate, play, entries } = props;
  // What this play adds to the points paid before: 300 reached with 200 paid shows +100 XP, and
  // nothing is shown at zero or below. The cup is rated by the whole play.point instead, so 450 of
  // 10 lines at 50 points is a share of 0.9 and "EXCELLENT." even if all of it was paid earlier.
  const point = play ? play.point - play.paidPoint : 0;
  // While showScore is false, the main button leads to the next game or, without one, to the
  // score. Once it is true, the main button remains only if there is a next game; otherwise Quit
  // becomes the solid one.
  const { nextGame, showScore } = observableScreen;
  /** Every line was skipped, or none was right: there is nothing to celebrate. */
  const unplayed = play?.point === 0 ? play.game : undefined;
  // Undefined without a next game, and also for a type that the table lacks; the buttons treat
  // both alike.
  const next = clipGameTable.find(({ type }) => type === nextGame);
  return (
    <GameStage
      topBarID="CONGRAT_PROGRESS_GAME_SCREEN_TOP_BAR"
      layout={layout}
      top={<StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={screenDelegate.quit} />}
    >
      <ResultPage
        testID="CONGRAT_PROGRESS_GAME_SCREEN"
        layout={layout}
        buttons={
          <>
            {next || !showScore ? (
              <Button
                testID="CONGRAT_NEXT_BTN"
                size={ButtonSize.X_LARGE}
                text={next ? formatString(clipStrings.next, next.getName()) : clipStrings.seeScore}
                onPress={screenDelegate._onDone}
              />
            ) : null}
            {unplayed && !showScore ? (
              <Button
                testID="BACK_TO_GAME_BTN"
                kind="tinted"
                size={ButtonSize.LARGE}
                text={formatString(clipStrings.backTo, unplayed.getName())}
                onPress={() => screenDelegate.backTo(unplayed.type)}
              />
            ) : next && !showScore ? (
              <Button
                testID="SEE_SCORE_BTN"
                kind="tinted"
                size={ButtonSize.LARGE}
                text={clipStrings.seeScore}
                onPress={screenDelegate.back}
              />
            ) : null}
            <Button
              testID="QUIT_BTN"
              kind={next || !showScore ? "text" : "solid"}
              size={ButtonSize.LARGE}
              text={strings.Quit}
              onPress={screenDelegate.quit}
            />
          </>
        }
      >
        {showScore ? (
          <View testID="CLIP_SCORE" style={styles.part}>
            <DefaultText kind="title" role="heading" style={styles.title}>
              {findNextGame(entries) ? clipStrings.yourGames : clipStrings.allDone}
            </DefaultText>
            <ClipGameList entries={entries} ground={stage.control} />
          </View>
        ) : unplayed ? (
          <View style={styles.part}>
            <DefaultText kind="display" role="heading" style={styles.title}>
              {formatString(
                play?.done === 0 ? clipStrings.nothingDone : clipStrings.nothingRight,
                unplayed.getName(),
              )}
            </DefaultText>
            <DefaultText style={styles.title}>{clipStrings.comeBack}</DefaultText>
          </View>
        ) : (
          <View style={styles.part}>
            <CupStar resultType={play && getResultType(play.point, play.total * play.game.point)} />
            <DefaultText kind="display" role="heading" style={styles.title}>
              {play ? getTitle(play) : clipStrings.yourGames}
            </DefaultText>
            {point > 0 ? (
              <DefaultText kind="title" style={styles.points}>{`+${formatNumber(point)} XP`}</DefaultText>
            ) : null}
            <Quote />
          </View>
        )}
      </ResultPage>
    </GameStage>
  );
});

/**
 * The quote is narrower than the part around it, so alignSelf has to centre the box; textAlign
 * centres just the words inside.
 */
const styles = StyleSheet.create({
  part: { gap: 12 },
  title: { color: stage.text, textAlign: "center" },
  points: { color: stage.accent, textAlign: "center" },
  quote: { width: "83%", alignSelf: "center", gap: 4 },
  saying: { color: stage.secondaryText, textAlign: "center" },
});
