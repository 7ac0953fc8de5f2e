/*
 * Draws the lesson player and ties it to its model and delegate. The phase in the model chooses
 * what fills the stage: a panel, the question, a failure with a retry, or a loading view. Mounting
 * starts the game and unmounting leaves it, while presses go to the delegate, which changes the
 * model and so the picture. Question draws the common parts around a question and leaves the rest
 * to the view registered for its mode. An explanation lies beside the stage, so it can appear
 * without the question being taken down.
 */
import { observer } from "mobx-react-lite";
import { type ComponentType, useEffect } from "react";
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { tovi } from "@/core/theme/Images";
import { GameProgress } from "@/exercises/stage/GameProgress";
import { GameStage } from "@/exercises/stage/GameStage";
import { GameStatus } from "@/exercises/stage/GameStatus";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { TimeBar } from "@/exercises/stage/TimeBar";
import { lifecycle } from "@/platform/lifecycle";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { LoadingView } from "@/ui-framework/controls/LoadingView";
import { StateView } from "@/ui-framework/controls/StateView";
import { Transition } from "@/ui-framework/controls/Transition";
import { getFailureMessage } from "@/ui-framework/delegates/getFailureMessage";
import { CourseGameScreenDelegate } from "./CourseGameScreenDelegate";
import { createPlayerTools } from "./createPlayerTools";
import { questionKinds } from "./kinds/questionKinds";
import { ObservableCourseGameScreen, type PlayPhase } from "./ObservableCourseGameScreen";
import { AnswerExplanationView } from "./panels/AnswerExplanationView";
import { CourseLessonRatingView } from "./panels/CourseLessonRatingView";
import { CourseMilestonePanel } from "./panels/CourseMilestonePanel";
import { PanelFrame, type PlayerPanelProps } from "./panels/PanelFrame";
import { ShortCutFinishPanel } from "./panels/ShortCutFinishPanel";
import { RichText } from "./rich/RichText";
import { isLow } from "./views/isLow";

/** Tells what a test is about, before its clock runs. */
function ShortCutStartPanel({ screen, delegate }: PlayerPanelProps) {
  // The same panel serves the final exam and the test of a group; only the picture and the words
  // differ. The number of hearts is put into the description.
  const { isFinalExam } = screen.params;
  const description = isFinalExam ? strings.finalTestDesc : strings.stopTakeShortDesc;
  return (
    <PanelFrame
      testID="SHORT_CUT_START"
      picture={isFinalExam ? tovi.studying : tovi.happy}
      title={isFinalExam ? strings.finalChallenge : strings.stopTakeShortTitle}
      text={formatString(description, screen.heartTakeShortCut)}
      buttons={
        <>
          <Button
            testID="START_BTN"
            size={ButtonSize.X_LARGE}
            text={strings.LetsGetStarted}
            onPress={delegate.begin}
          />
          <Button
            testID="BACK_BTN"
            kind="text"
            size={ButtonSize.LARGE}
            text={strings.Cancel}
            onPress={delegate.quit}
          />
        </>
      }
    />
  );
}

/** What fills the player while no question does. */
const playerPanels: Partial<Record<PlayPhase, ComponentType<PlayerPanelProps>>> = {
  start: ShortCutStartPanel,
  result: CourseLessonRatingView,
  milestone: CourseMilestonePanel,
  stopped: ShortCutFinishPanel,
  passed: ShortCutFinishPanel,
};

/**
 * An observer of its own, so that a change in the score or the hearts can redraw the question
 * without the whole screen.
 */
const Question = observer(function Question({ screen, delegate, layout }: PlayerPanelProps) {
  const { currentQuestion, gameState, gameStats, isTakeShortCut, heartTakeShortCut, params } = screen;
  // The phase can be "playing" while no question is set; nothing is drawn then.
  if (!currentQuestion) return null;
  const { key, asked, delegate: question } = currentQuestion;
  const { getInstruction, showGlobalTrans } = delegate.answers;
  // The tools may give another text than the question came with. If both are equal it was not
  // translated, and only then do its words get showGlobalTrans.
  const instruction = getInstruction(asked.prompt.instruction);
  // The dictionary knows only the words of the language that is learned.
  const isOriginal = instruction === asked.question.instruction;
  // A mode without an entry gives undefined. The status and the instruction are still shown then,
  // and the place of the question stays empty.
  const QuestionView = questionKinds[asked.mode]?.view;
  // Nobody has an account yet that could take a demo's points.
  const hasStatus = !params.isDemo;
  // The key serves twice: Transition sees a new step, and React mounts a fresh view, so nothing
  // typed or chosen in the last question is carried over. Hearts are passed as 0 outside a test,
  // which also has no time bar.
  return (
    <>
      <View style={hasStatus && layout.width > layout.height ? styles.lying : undefined}>
        {hasStatus ? <GameStatus stats={gameStats} hearts={isTakeShortCut ? heartTakeShortCut : 0} /> : null}
        {instruction ? (
          <View style={[styles.instruction, isLow(layout) ? styles.tight : undefined]}>
            <RichText
              testID="INSTRUCTION"
              html={instruction}
              color={stage.secondaryText}
              isCentred
              showGlobalTrans={isOriginal ? showGlobalTrans : undefined}
            />
          </View>
        ) : null}
      </View>
      {isTakeShortCut ? <TimeBar state={gameState} /> : null}
      <Transition step={key} isLeaving={screen.shouldRunFadeOutAnimation}>
        {QuestionView ? (
          <QuestionView
            key={key}
            prompt={asked.prompt}
            delegate={question}
            player={delegate.answers}
            layout={layout}
          />
        ) : null}
      </Transition>
    </>
  );
});

/** The lesson player: a question or a panel on the night of the games. */
export const CourseGameScreenContainer = defineScreen({
  name: ScreenName.COURSE_GAME_SCREEN,
  kind: "night",
  model: ({ passedProps }) => new ObservableCourseGameScreen(passedProps),
  // The tools are made once, together with the delegate, and from the same model.
  delegate: (screen) => new CourseGameScreenDelegate(screen, createPlayerTools(screen)),
  onMount: ({ screenDelegate }) => screenDelegate.startGame(),
  // Runs however the screen is closed, also when the learner never pressed the quit button.
  onUnmount: ({ screenDelegate }) => screenDelegate.leave(),
  // The system's way back and the button on the stage both end in askToQuit, so neither leaves a
  // lesson without it.
  onBack: ({ screenDelegate }) => {
    screenDelegate.askToQuit();
    return true;
  },
  view: ({ observableScreen: screen, screenDelegate: delegate }) => {
    const { phase, failure, gameStats, explanation, screenLayout: layout } = screen;
    // The effect returns what subscribe gives back, which React calls as the cleanup when the
    // screen closes or the delegate changes.
    useEffect(
      () =>
        lifecycle.subscribe((state) => {
          // An app in the background can be ended without the screen ever being unmounted, so
          // progress is kept here and not only in leave.
          if (state === "background") delegate.keepProgress();
        }),
      [delegate],
    );
    // Undefined for the phases without a panel. The order below matters: panels first, then the
    // question, then the failure, and any phase left over shows the loading view, which can start
    // the game again as well.
    const Panel = playerPanels[phase];
    // Panels and questions take the same props, so a new panel needs only an entry in
    // playerPanels.
    const shared = { screen, delegate, layout };
    // While playing, the step is the key of the question, otherwise the phase. The stage thus sees
    // a change from one question to the next as well as from the last question to the result.
    return (
      <Screen testID="MIX_GAME_SCREEN" observableScreen={screen} useSafeAreaView style={styles.screen}>
        <GameStage
          step={phase === "playing" ? screen.currentQuestion?.key : phase}
          layout={layout}
          top={
            <>
              <StageButton testID="BACK_BTN" icon="x" label={strings.Quit} onPress={delegate.askToQuit} />
              {phase === "playing" ? (
                <GameProgress
                  done={gameStats.indexProgress}
                  total={gameStats.total}
                  isAnswered={screen.isCheckingAnswer}
                />
              ) : null}
            </>
          }
        >
          {Panel ? (
            <Panel {...shared} />
          ) : phase === "playing" ? (
            <Question {...shared} />
          ) : phase === "failed" ? (
            <StateView
              kind="error"
              text={failure && getFailureMessage(failure)}
              onAction={delegate.startGame}
            />
          ) : (
            <LoadingView onRetry={delegate.startGame} />
          )}
        </GameStage>
        {explanation ? (
          <AnswerExplanationView explanation={explanation} onClose={delegate.answers.closeExplanation} />
        ) : null}
      </Screen>
    );
  },
});

/**
 * The instruction may both grow and shrink, so a long one gives way to the status beside it when
 * the two share a row.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground },
  instruction: { flexGrow: 1, flexShrink: 1, paddingVertical: 8 },
  tight: { paddingVertical: 0 },
  // Height is scarce then.
  lying: { flexDirection: "row-reverse", alignItems: "center", justifyContent: "space-between" },
});
