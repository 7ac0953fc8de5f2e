import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useRef } from "react";
import { StyleSheet } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { stage } from "@/exercises/stage/stage";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { AnimatedQuestion } from "../../framework/views/AnimatedQuestion";
import { QuestionCard } from "../../framework/views/QuestionCard";
import { quizStrings } from "../quizStrings";
import type { QuizWritingModel, QuizWritingScreenDelegate } from "./QuizWritingScreenDelegate";
import { WritingHints } from "./WritingHints";

interface SpeakIconProps {
  testID: string;
  /** The term is being spoken. */
  isActive: boolean;
  onPress(): void;
}

/** Says the term that is to be written. */
const SpeakIcon = ({ testID, isActive, onPress }: SpeakIconProps) => (
  <IconButton
    testID={testID}
    kind={isActive ? "stage" : "tinted"}
    icon="volume-2"
    label={gameViewStrings.listen}
    onPress={onPress}
  />
);

interface Props {
  screen: Pick<
    QuizWritingModel,
    "writingFormState" | "shouldHighlightOnError" | "screenLayout" | "speakState"
  >;
  /** Of the answers. */
  langCode: string;
  delegate: Pick<QuizWritingScreenDelegate, "formDelegate" | "setAnswer" | "skip" | "speak">;
}

/** Asks one question. */
export const WritingForm = observer(function WritingForm({ screen, langCode, delegate }: Props) {
  const { writingFormState: formState, shouldHighlightOnError, screenLayout } = screen;
  const { currentQuestion, verdict, isOver } = formState;
  const { vocabularyTerm, writing } = currentQuestion.testingVocabulary;
  const { formDelegate } = delegate;
  const isSpeaking = screen.speakState.get() === ActivityState.ACTIVE;
  useEffect(() => void formDelegate.findSynonyms(), [formDelegate]);
  // The last answer may still be heard when the next question comes.
  const wasSpeaking = useRef(isSpeaking);
  useEffect(() => {
    if (isSpeaking && !wasSpeaking.current) formDelegate.recordHeard();
    wasSpeaking.current = isSpeaking;
  }, [isSpeaking, formDelegate]);
  const endAnimation = useCallback(
    () =>
      runInAction(() => {
        formState.shouldRunFadeOutAnimation = false;
      }),
    [formState],
  );
  return (
    <AnimatedQuestion
      animation={formState.shouldRunFadeOutAnimation ? "fadeOutDown" : null}
      onEnd={endAnimation}
    >
      <QuestionHalves
        showsEnd={isOver}
        layout={screenLayout}
        question={
          <QuestionCard
            testID="GIVEN_DEFINITION"
            label={strings.whatDoesThisWord}
            text={currentQuestion.meaning}
          >
            <SpeakIcon testID="SPEAK_BTN" isActive={isSpeaking} onPress={delegate.speak} />
          </QuestionCard>
        }
        answer={
          <>
            <DefaultText kind="note" style={styles.note}>
              {writing.hasBeenWrittenBefore
                ? formatString(quizStrings.lastWritten, writing.lastWrittenFromNow)
                : quizStrings.neverWritten}
            </DefaultText>
            <TermAnswerInput
              testID="ANSWER_INPUT"
              textCorrect={vocabularyTerm}
              langCode={langCode}
              autoFocus={formState.shouldAutoFocus}
              isLocked={isOver}
              marksMistakes={shouldHighlightOnError}
              focusRequests={formState.focusRequests}
              onMultiLine={formDelegate.onMultiLine}
              synonyms={formState.answersMore}
              onType={formDelegate.type}
              onSubmit={delegate.setAnswer}
            />
            {isOver ? (
              <RightAnswer
                testID={verdict === "correct" ? "ANSWER_IS_CORRECT" : undefined}
                text={vocabularyTerm}
              />
            ) : (
              <>
                <WritingHints formState={formState} delegate={formDelegate} />
                <SkipBtn testID="SKIP_BTN" skip={delegate.skip} />
              </>
            )}
          </>
        }
      />
    </AnimatedQuestion>
  );
});

const styles = StyleSheet.create({
  note: { color: stage.secondaryText, textAlign: "center" },
});
