/*
 * Draws a game under way: a bar with pause and progress, the countdown, and one question with its
 * two answers. It reads all it shows from the observable screen and hands each touch to the
 * delegate, which judges the answer and puts the next question into the state. The components are
 * observers, so that replacing the current question is enough to redraw them. Nothing is decided
 * here.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { Instruction } from "@/exercises/stage/Instruction";
import { onPaper } from "@/exercises/stage/onPaper";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { StageButton } from "@/exercises/stage/StageButton";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { gameStrings } from "@/state/games/gameStrings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { Transition } from "@/ui-framework/controls/Transition";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import type { ObservableReflexQuestion } from "./ReflexQuestionIterator";
import {
  isReflexAnswerCorrect,
  type ObservableReflexScreen,
  type ReflexAnswer,
  type ReflexScreenDelegate,
} from "./ReflexScreenDelegate";

/**
 * Shared by the card's style and the width calculation of the term, which must agree or a long
 * word is fitted to the wrong width.
 */
const PADDING = 20;

/** A term, and a meaning that may be its own. */
const ReflexQuestionBox = onPaper(
  observer(function ReflexQuestionBox({ question }: { question: ObservableReflexQuestion }) {
    const { surface, page, text: color } = usePalette();
    // The padding is taken on both sides, so 2 * 20 = 40 is kept from the width measured by
    // onLayout when the term is fitted.
    const fit = useWordFit(question.vocabularyTerm, { taken: 2 * PADDING });
    return (
      <View testID="QUESTION" style={[styles.card, { backgroundColor: surface }]} onLayout={fit.onLayout}>
        <DefaultText kind="display" style={[styles.text, fit.style, { color }]}>
          {question.vocabularyTerm}
        </DefaultText>
        <View style={[styles.meaning, { backgroundColor: page }]}>
          <DefaultText kind="heading" style={[styles.text, { color }]}>
            {question.randomMeaning}
          </DefaultText>
        </View>
      </View>
    );
  }),
);

interface AnswerProps {
  question: ObservableReflexQuestion;
  onAnswerPressed(answer: ReflexAnswer): void;
}

/**
 * The order is the order on screen: NO comes first in the row, YES second.
 */
const ANSWERS: readonly ReflexAnswer[] = ["NO", "YES"];

/**
 * Exactly one of the two buttons gets the test id CORRECT_BTN, because for a given question YES
 * and NO can't both be right. The id changes sides with the question, while the text and colour
 * stay with the answer.
 */
const ReflexAnswerButtons = onPaper(
  observer(function ReflexAnswerButtons({ question, onAnswerPressed }: AnswerProps) {
    const { surface, error, accentText } = usePalette();
    return (
      <View style={styles.row}>
        {ANSWERS.map((answer) => (
          <Touchable
            key={answer}
            testID={isReflexAnswerCorrect(question, answer) ? "CORRECT_BTN" : "INCORRECT_BTN"}
            shrinks
            style={[styles.button, { backgroundColor: surface }]}
            onPress={() => onAnswerPressed(answer)}
          >
            <DefaultText kind="title" style={{ color: answer === "YES" ? accentText : error }}>
              {strings[answer]}
            </DefaultText>
          </Touchable>
        ))}
      </View>
    );
  }),
);

interface Props {
  screen: ObservableReflexScreen;
  delegate: ReflexScreenDelegate;
}

/** Asks one question after the other. */
export const ReflexPlay = observer(function ReflexPlay({ screen, delegate }: Props) {
  // Read inside the observer, so that a change to any of these redraws the view.
  const { gameState, gameStats, screenLayout } = screen;
  // It is undefined until the first question is asked and again after a reset. The question and
  // its buttons are then left out, while the bar at the top stays.
  const { currentQuestion } = gameState;
  // The first mistake ends the game, and its question stays in view.
  const done = gameStats.score;
  // The score serves as the step of the transition: a right answer raises it, say from 1 to 2, and
  // moves on to the next question. A wrong answer leaves it at 1, so the same step stays. Pausing
  // is wired twice, to the button and to the time bar's onLeave, and both end in the same guarded
  // method of the delegate.
  return (
    <GameStage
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
          <GameProgress done={done} total={gameStats.total} />
        </>
      }
    >
      <TimeBar state={gameState} onLeave={delegate.pause} />
      {currentQuestion ? (
        <Transition step={done}>
          <QuestionHalves
            layout={screenLayout}
            question={
              <>
                <Instruction text={gameStrings.reflexQuestion} />
                <ReflexQuestionBox question={currentQuestion} />
              </>
            }
            answer={
              <ReflexAnswerButtons question={currentQuestion} onAnswerPressed={delegate.handleSelectAnswer} />
            }
          />
        </Transition>
      ) : null}
    </GameStage>
  );
});

/**
 * The card may grow but keeps a minimum height, so that a short term and meaning don't make it
 * collapse. Both answers have flex 1 and so share the row equally.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 180,
    alignItems: "center",
    justifyContent: "center",
    gap: 16,
    borderRadius: corners.lessonCard,
    padding: PADDING,
  },
  meaning: { width: "100%", borderRadius: corners.card, padding: 16 },
  text: { textAlign: "center" },
  row: { flexDirection: "row", gap: 12 },
  button: {
    flex: 1,
    minHeight: 72,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: corners.card,
  },
});
