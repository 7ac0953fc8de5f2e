/*
 * Shows a skill game in one of four phases: start, review of the terms, play, and result. The
 * phase is not stored here but derived from `screen.gameState` on each render, so nothing in this
 * code switches it directly. Touches go to the delegate, and the observers draw again when the
 * state they read changes. Every phase gets the same props and takes what it needs from them.
 */
import { observer } from "mobx-react-lite";
import { useCallback } from "react";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import type { SkillGameModel } from "@/exercises/play/SkillGameModel";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { GameStatus } from "@/exercises/stage/GameStatus";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { getGame } from "@/state/games/gameTable";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { Screen } from "@/ui-framework/containers/Screen";
import { TouchRest } from "@/ui-framework/controls/TouchRest";
import { Transition } from "@/ui-framework/controls/Transition";
import type { SkillGame } from "../play/SkillGame";
import type { SkillGameDelegate } from "../play/SkillGameDelegate";
import { AfterAnswerNote } from "./AfterAnswerNote";
import { GameResultView } from "./GameResultView";
import { GameStartScreen } from "./GameStartScreen";
import { ReviewMainViewWord } from "./ReviewMainViewWord";

/** Who taps quickly through the cards or the notes must not answer a question with the last touch. */
const REST = 1000;

interface Props {
  /**
   * Gives what differs between games: the view that draws a question, the rules and, if there is
   * one, the settings screen.
   */
  game: SkillGame;
  // biome-ignore lint/suspicious/noExplicitAny: only the game's own view reads the questions
  screen: SkillGameModel<any>;
  // biome-ignore lint/suspicious/noExplicitAny: as above
  delegate: SkillGameDelegate<any, any, any>;
  /**
   * Used by the start alone, to open the settings.
   */
  navigatorDelegate: NavigatorDelegate;
}

/** The screen of a skill game, from its start to its result. */
export const SkillGameScreen = observer(function SkillGameScreen(props: Props) {
  const { screen } = props;
  const { currentQuestion, isReview, showResult } = screen.gameState;
  // The order counts: a result wins over a review, and a review over a question that is already
  // set. The start is what remains when none of them holds. The four components are defined at
  // module level, so a phase keeps its state until another one takes its place.
  const Phase = showResult ? Result : isReview ? Review : currentQuestion ? Play : Start;
  return (
    <Screen testID={screen.screenName} observableScreen={screen} useSafeAreaView style={styles.screen}>
      <Phase {...props} />
    </Screen>
  );
});

/**
 * The second button gets a handler only when the game names a settings screen. The detail settings
 * serve several modes and are therefore told which one by `typeGame`; other settings screens are
 * pushed without parameters.
 */
const Start = observer(function Start({ game, screen, delegate, navigatorDelegate }: Props) {
  const { settingsScreen, rules } = game;
  const { getName, getDescription, icon } = getGame(rules.screenName);
  return (
    <GameStartScreen
      screenLayout={screen.screenLayout}
      name={getName()}
      description={getDescription()}
      icon={icon}
      selectedCategoryNames={screen.selectedCategoryNames}
      selectCategory={delegate.selectCategory}
      back={() => delegate.quit()}
      playNow={delegate.startGame}
      onBtn2={
        settingsScreen
          ? () =>
              settingsScreen === ScreenName.GAME_DETAIL_SETTINGS_SCREEN
                ? navigatorDelegate.push(settingsScreen, { typeGame: rules.mode })
                : navigatorDelegate.push(settingsScreen)
          : undefined
      }
      textBtn2={strings.Settings}
    />
  );
});

const Review = observer(function Review({ screen, delegate }: Props) {
  const { screenLayout, gameState } = screen;
  // Kept the same between renders for as long as the delegate is the same. It hands `done` on, by
  // which the card learns that the speech has ended.
  const speak = useCallback(
    (vocabulary: ObservableVocabulary, done: () => void) => delegate.speakVocabulary(vocabulary, done),
    [delegate],
  );
  // `stopSpeaking`, `editVocab` and `goPlayGame` are handed over as bare functions, so they must
  // work without being called on the delegate. `stopSpeaking` should also stay the same function,
  // because the cards run it as an effect's cleanup whenever it changes.
  return (
    <GameStage
      screenName={screen.screenName}
      layout={screenLayout}
      top={<StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={() => delegate.quit()} />}
    >
      <ReviewMainViewWord
        screenLayout={screenLayout}
        vocabularyList={gameState.vocabularyList}
        onSpeak={speak}
        onStopSpeak={delegate.stopSpeaking}
        editVocab={delegate.editVocab}
        playGame={delegate.goPlayGame}
      />
    </GameStage>
  );
});

/**
 * Draws the question with the game's own view, and over it either the note on the answered term or
 * a `TouchRest`. As the two take turns, closing the note mounts a fresh rest of 1000 ms.
 */
const Play = observer(function Play({ game, screen, delegate }: Props) {
  const { screenLayout, gameState, gameStats } = screen;
  const { playView: PlayView, rules } = game;

  // A question without a `vocabularyId` is taken to be named after its term: questionId "a" alone
  // looks for term "a", while questionId "1" with vocabularyId "b" looks for "b". With no question
  // at all both are undefined, and reading them does not throw.
  const { questionId, vocabularyId: askedId = questionId } = gameState.currentQuestion ?? {};
  // Undefined when the term is not in the list, and passed to the note like that.
  const asked = gameState.vocabularyList.find(({ vocabularyId }) => vocabularyId === askedId);
  // The question's id is the step of both the stage and the transition, so two questions in a row
  // need different ids to count as a change.
  return (
    <GameStage
      step={questionId}
      screenName={screen.screenName}
      layout={screenLayout}
      top={
        <>
          <StageButton
            testID="PAUSE_BTN"
            icon="pause"
            label={gameViewStrings.pause}
            onPress={delegate.pause}
          />
          <GameProgress
            done={gameStats.indexQuestion}
            total={gameStats.total}
            isAnswered={gameState.checking}
          />
        </>
      }
    >
      {delegate.hasCountdown ? <TimeBar state={gameState} onLeave={delegate.pause} /> : null}
      <GameStatus stats={gameStats} hearts={config[rules.section].heart} />
      <View style={styles.play}>
        <Transition step={questionId} isLeaving={gameState.shouldRunFadeOutAnimation}>
          <PlayView screen={screen} delegate={delegate} layout={screenLayout} />
        </Transition>
        {gameState.showNoteAfter ? (
          <AfterAnswerNote
            layout={screenLayout}
            vocabulary={asked}
            onSpeak={(vocabulary) => delegate.speakVocabulary(vocabulary)}
            onClose={delegate.closeNote}
          />
        ) : (
          <TouchRest duration={REST} />
        )}
      </View>
    </GameStage>
  );
});

/**
 * Closing from here passes `true` to `quit`, unlike closing from the start or the review, which
 * pass nothing.
 */
const Result = observer(function Result({ screen, delegate }: Props) {
  return (
    <GameStage
      screenName={screen.screenName}
      layout={screen.screenLayout}
      top={
        <StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={() => delegate.quit(true)} />
      }
    >
      <GameResultView layout={screen.screenLayout} screen={screen} delegate={delegate} />
    </GameStage>
  );
});

const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground },
  play: { flex: 1 },
});
