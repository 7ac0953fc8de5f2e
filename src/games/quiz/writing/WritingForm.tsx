/*
 * Draws one question of the writing quiz: the meaning with a listen button, and below it the
 * answer field with hints and a skip button, which give way to the right answer once the question
 * is over. What is shown comes from the form state, and typing, hints and answers go back through
 * the two delegates, so the components keep hardly any state of their own. A form is meant for one
 * question: its effects look up synonyms when it mounts and watch for the term being heard.
 */
import { runInAction } from "mobx";
import { observer } from "mobx-react-lite";
import { useCallback, useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { QuestionHalves } from "@/exercises/stage/QuestionHalves";
import { RightAnswer } from "@/exercises/stage/RightAnswer";
import { SkipBtn } from "@/exercises/stage/SkipBtn";
import { stage } from "@/exercises/stage/stage";
import { TermAnswerInput } from "@/exercises/writing/TermAnswerInput";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { AnimatedQuestion } from "../../framework/views/AnimatedQuestion";
import { QuestionCard } from "../../framework/views/QuestionCard";
import { quizStrings } from "../quizStrings";
import type { ObservableWritingFormState } from "./ObservableWritingFormState";
import type { ObservableQuizWritingScreen, QuizWritingScreenDelegate } from "./QuizWritingScreenDelegate";
import type { WritingFormDelegate } from "./WritingFormDelegate";

interface WritingHintsProps {
  formState: ObservableWritingFormState;
  delegate: WritingFormDelegate;
}

/** The beginning of the term, as it is written or as it sounds. Each hint shows more of it. */
const WritingHints = observer(function WritingHints({ formState, delegate }: WritingHintsProps) {
  // The buttons are disabled when nothing is left to tell: for the term "cat" the letters button
  // still works at "ca" and stops at "cat". The sound button is left out for a term without
  // pronunciation. The note on help also appears when the term was just listened to, since
  // wasHelped covers that too.
  const { currentHint, currentHintPhonetic, currentQuestion } = formState;
  const { vocabularyTerm, pronunciation } = currentQuestion.testingVocabulary;
  return (
    <View style={styles.hints}>
      {currentHint ? (
        <DefaultText testID="HINT_TEXT" kind="heading" style={styles.hint}>
          {currentHint}
        </DefaultText>
      ) : null}
      {currentHintPhonetic ? (
        <DefaultText testID="HINT_PHONETIC_TEXT" style={styles.hint}>
          {currentHintPhonetic}
        </DefaultText>
      ) : null}
      {formState.wasHelped ? (
        <DefaultText kind="note" style={styles.note}>
          {quizStrings.helped}
        </DefaultText>
      ) : null}
      <View style={styles.buttons}>
        <Button
          testID="HINT_BTN"
          kind="tinted"
          icon="edit-3"
          text={quizStrings.showLetters}
          disabled={currentHint === vocabularyTerm}
          onPress={delegate.showHint}
        />
        {pronunciation ? (
          <Button
            testID="HINT_PHONETIC_BTN"
            kind="tinted"
            icon="mic"
            text={quizStrings.showSound}
            disabled={currentHintPhonetic === pronunciation}
            onPress={delegate.showHintPhonetic}
          />
        ) : null}
      </View>
    </View>
  );
});

interface SpeakIconProps {
  testID: string;
  /** The term is being spoken. */
  isActive: boolean;
  /**
   * Can still be pressed while the term is spoken, as isActive changes the look alone.
   */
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
  /**
   * Narrowed to the members the form uses, as is the delegate below. Reading another one means
   * adding its name here.
   */
  screen: Pick<
    ObservableQuizWritingScreen,
    "writingFormState" | "shouldHighlightOnError" | "screenLayout" | "speakState"
  >;
  /** Of the answers. */
  langCode: string;
  delegate: Pick<QuizWritingScreenDelegate, "formDelegate" | "setAnswer" | "skip" | "speak">;
}

/** Asks one question. */
export const WritingForm = observer(function WritingForm({ screen, langCode, delegate }: Props) {
  // Being read during the render, these values make the observer draw again when they change. They
  // are snapshots, so a callback that runs later has to ask formState itself.
  const { writingFormState: formState, shouldHighlightOnError, screenLayout } = screen;
  const { currentQuestion, verdict, isOver } = formState;
  const { vocabularyTerm, writing } = currentQuestion.testingVocabulary;
  const { formDelegate } = delegate;
  const isSpeaking = screen.speakState.get() === ActivityState.ACTIVE;
  // Runs when the form mounts, as formDelegate stays the same during a quiz. The next question
  // gets its synonyms because the screen keys the form by term id. The void drops the promise,
  // which React would otherwise take for a cleanup function.
  useEffect(() => void formDelegate.findSynonyms(), [formDelegate]);
  // The last answer may still be heard when the next question comes.
  const wasSpeaking = useRef(isSpeaking);
  // Notes the term as heard when silence turns into speaking. If the last answer is still being
  // spoken at mounting, the ref starts as true and nothing is noted; after it falls silent, a
  // press on the listen button counts. Speaking the answer at the end can't spoil the result,
  // since setAnswer has recorded it before.
  useEffect(() => {
    if (isSpeaking && !wasSpeaking.current) formDelegate.recordHeard();
    wasSpeaking.current = isSpeaking;
  }, [isSpeaking, formDelegate]);
  // Without this the flag would stay set, for setUpNextQuestion does not reset it, and the next
  // question would fade out as soon as it appeared.
  const endAnimation = useCallback(
    () =>
      runInAction(() => {
        formState.shouldRunFadeOutAnimation = false;
      }),
    [formState],
  );
  // A question is over with the verdicts "correct" and "shown": the field is locked and the right
  // answer takes the place of hints and skip button. "partial" and "incorrect" leave all of it
  // open for another try. The test id for a correct answer is left off when the term was merely
  // shown.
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

/**
 * The hint buttons wrap onto a second row where the two don't fit side by side.
 */
const styles = StyleSheet.create({
  note: { color: stage.secondaryText, textAlign: "center" },
  hints: { alignItems: "center", gap: 8 },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: 12 },
  hint: { color: stage.text, textAlign: "center" },
});
