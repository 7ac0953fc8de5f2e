/*
 * Draws the mix game, whose questions change their look from one to the next. The play view reads
 * the current question from the game state and picks a clip, the speaking view or a clue with an
 * answer area below or beside it. Within that area the mode of the question decides between
 * buttons, letters and a text field. Input goes to the delegate, which changes the state, and the
 * observers draw the result.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { ScreenName } from "@/core/enums/ScreenName";
import { columnWidths, corners } from "@/core/theme/measures";
import type { TermClipDelegate } from "@/exercises/clips/TermClipDelegate";
import { LetterBoard } from "@/exercises/letters/LetterBoard";
import { SpeakScreen } from "@/exercises/speaking/question/SpeakScreen";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { stage } from "@/exercises/stage/stage";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import { defineSkillGame } from "../framework/play/defineSkillGame";
import type { SkillGameParams } from "../framework/play/SkillGameParams";
import { ClueCard } from "../framework/views/ClueCard";
import { MultiAnswerButtons } from "../multi/MultiAnswerButtons";
import { type MixGameScreenDelegate, mixGame, type ObservableMixGameScreen } from "./MixGameScreenDelegate";

/**
 * Merges into the shared interface, so that opening this screen by its name is checked against
 * SkillGameParams.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MIX_GAME_SCREEN]: SkillGameParams;
  }
}

interface Props {
  screen: ObservableMixGameScreen;
  delegate: MixGameScreenDelegate;
}

/**
 * Covers the three written kinds. Spoken questions have a view of their own and never get this far
 * in the play view.
 */
const Answer = observer(function Answer({ screen, delegate }: Props) {
  const { gameState } = screen;
  const { currentQuestion, checking, showCorrectAnswer } = gameState;
  switch (currentQuestion?.mode) {
    case ModeMixGame.MULTIPLE_CHOICE:
      return <MultiAnswerButtons gameState={gameState} onAnswerPressed={delegate.handleSelectAnswer} />;
    case ModeMixGame.WORD_CONSTRUCTOR:
      // The letters placed are kept in the game state; submitLetters takes no argument and reads
      // the result from there.
      return (
        <LetterBoard
          gameState={gameState}
          letters={delegate.wordConstructorDelegate}
          onSubmit={delegate.submitLetters}
        />
      );
    case ModeMixGame.FILL_IN_THE_BLANK:
      // While an answer is being checked the field is locked and skipping is off, so one question
      // can't be answered twice. SkipBtn gets undefined whenever skipping isn't possible.
      return (
        <>
          <TermAnswerInput
            // The next question starts with an empty field, also when it is the same.
            key={`${currentQuestion.questionId} ${delegate.getCurFalse()}`}
            testID="ANSWER_INPUT"
            textCorrect={currentQuestion.vocabularyTerm}
            langCode={delegate.languageCode}
            isLocked={checking}
            autoFocus={delegate.settings.autoShowKeyboard}
            marksMistakes={delegate.settings.highlightOnError}
            synonyms={currentQuestion.answersMore}
            onType={delegate.type}
            onSubmit={delegate.submitText}
          />
          {showCorrectAnswer ? <RightAnswer text={currentQuestion.vocabularyTerm} /> : null}
          <SkipBtn skip={delegate.canSkip && !checking ? delegate.skip : undefined} />
        </>
      );
    // Reached without a question, or with a kind that isn't answered here.
    default:
      return null;
  }
});

/** The scene in which the term is said, with its line. */
const AnswerClip = observer(function AnswerClip({ delegate }: { delegate: TermClipDelegate }) {
  // Close is handed to the button on its own, so it must not depend on its receiver.
  const { clip, player, close } = delegate;
  // The clip may be gone by the time this renders, even though the play view has checked it as
  // well.
  if (!clip) return null;
  return (
    <View testID="TERM_CLIP" style={styles.scene}>
      <VideoPlayer player={player} source={clip} title={clip.title} style={styles.picture} />
      <DefaultText kind="title" style={styles.line}>
        {clip.line.transcript}
      </DefaultText>
      <Button
        testID="CLOSE_CLIP_BTN"
        kind="text"
        size={ButtonSize.LARGE}
        text={gameViewStrings.goOn}
        onPress={close}
      />
    </View>
  );
});

/** Each question looks as it does in its own game. */
export const MixGameScreenContainer = defineSkillGame({
  ...mixGame,
  settingsScreen: ScreenName.MIX_GAME_SETTINGS_SCREEN,
  // The order of the checks matters: no question means nothing to draw, a clip covers a question
  // of whatever kind, and only then does the mode count.
  playView: ({ screen, delegate, layout }) => {
    const { currentQuestion, checking } = screen.gameState;
    if (!currentQuestion) return null;
    // Comes before the check for speaking, so that a clip can follow a spoken answer too.
    if (delegate.termClipDelegate.clip) return <AnswerClip delegate={delegate.termClipDelegate} />;
    // Speaking takes the whole layout instead of the two halves. It has its own submit and skip,
    // since skipping here can concern all the speaking that is still ahead.
    if (currentQuestion.mode === ModeMixGame.SPEAK)
      return (
        <SpeakScreen
          layout={layout}
          question={currentQuestion}
          speakGameDelegate={delegate.speakGameDelegate}
          isLocked={checking}
          onListen={delegate.listen}
          onNext={delegate.submitSpeech}
          onSkip={delegate.skipSpeech}
        />
      );
    // In a layout of 400 by 800 a letter question has showsEnd set; at 800 by 400 it doesn't. The
    // summary takes the first text that isn't empty: the meaning, then the hint, then the
    // transcript.
    return (
      <QuestionHalves
        layout={layout}
        showsEnd={currentQuestion.mode === ModeMixGame.WORD_CONSTRUCTOR && layout.width < layout.height}
        summary={currentQuestion.meaning || currentQuestion.hint || currentQuestion.transcript}
        question={<ClueCard question={currentQuestion} onListen={delegate.speakContext} />}
        answer={<Answer screen={screen} delegate={delegate} />}
      />
    );
  },
});

/**
 * The 16 to 9 picture can shrink, so the line and the button keep their place when height is
 * short.
 */
const styles = StyleSheet.create({
  scene: {
    flex: 1,
    width: "100%",
    maxWidth: columnWidths.reading,
    alignSelf: "center",
    justifyContent: "center",
    gap: 16,
  },
  picture: {
    width: "100%",
    aspectRatio: 16 / 9,
    flexShrink: 1,
    borderRadius: corners.card,
    overflow: "hidden",
  },
  line: { color: stage.text, textAlign: "center" },
});
