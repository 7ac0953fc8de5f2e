/*
 * Lays out one speaking question: the card with the term in one half, and in the other either the
 * microphone or the result of the try. The delegate's `result` is the switch. While it is
 * undefined, the learner can record or skip; once it is set, the score and the buttons for another
 * try or the next question take their place. Trying again goes to the delegate, and the microphone
 * returns when `result` is undefined again. Screen and card are both observers, so they follow the
 * delegate's observable fields without props for them.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, useWindowDimensions, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { TermClipDelegate } from "../../clips/TermClipDelegate";
import { ExampleText } from "../../stage/ExampleText";
import { gameViewStrings } from "../../stage/gameViewStrings";
import { Instruction } from "../../stage/Instruction";
import { onPaper } from "../../stage/onPaper";
import { QuestionHalves } from "../../stage/QuestionHalves";
import { SkipBtn } from "../../stage/SkipBtn";
import type { ObservableSpeakQuestion } from "../ObservableSpeakQuestion";
import { SpeechVisualizer } from "../recorder/SpeechVisualizer";
import type { SpeakGameDelegate } from "../SpeakGameDelegate";
import { LOW_SCREEN, STATUS } from "../speakingConstants";
import { speakStrings } from "../speakStrings";
import { SpeakButtons } from "./SpeakButtons";
import { SpeakResult } from "./SpeakResult";
import { SpokenWords } from "./SpokenWords";

/**
 * The delegate is passed whole and read inside the card, so that a change of its fields redraws
 * the card through its own observer.
 */
interface SpeakCardProps {
  question: ObservableSpeakQuestion;
  speakGameDelegate: SpeakGameDelegate;
  onListen(): void;
}

/** What to say, and all that helps to say it. */
const SpeakCard = onPaper(
  observer(function SpeakCard(props: SpeakCardProps) {
    const { question, speakGameDelegate, onListen } = props;
    // These reads must happen during render, since MobX tracks just what an observer reads while
    // it renders. `result` brings the colours of the words, `pronunsMap` the line above them.
    const { result, showPronun, pronunsMap, togglePronun, engine } = speakGameDelegate;
    const { surface, secondaryText } = usePalette();
    const { vocabularyTerm, transcript, meaning } = question;
    // Pronunciations may arrive after the card is first drawn, or not at all. While the map is
    // empty there is nothing to toggle, so the button stays away.
    const isKnown = Object.keys(pronunsMap).length > 0;
    const isLow = useWindowDimensions().height < LOW_SCREEN;
    // The result needs the room, and the learner knows by now what to say.
    const isBrief = isLow && result !== undefined;
    // Below the term comes one helper text at most: the transcript if there is one, else the
    // meaning. With neither, or when the card is brief, the term stands alone. `words` is
    // undefined before a result, which leaves the term in the plain text colour.
    return (
      <View
        testID="QUESTION"
        style={[styles.card, isLow ? styles.low : undefined, { backgroundColor: surface }]}
      >
        <SpokenWords
          text={vocabularyTerm}
          words={result?.words}
          pronunciations={showPronun ? pronunsMap : undefined}
        />
        {isBrief ? null : transcript ? (
          <ExampleText
            text={transcript}
            word={vocabularyTerm}
            style={{ color: secondaryText, textAlign: "center" }}
          />
        ) : meaning ? (
          <DefaultText style={[styles.centred, { color: secondaryText }]}>{meaning}</DefaultText>
        ) : null}
        <View style={styles.buttons}>
          <IconButton
            testID="LISTEN_BTN"
            kind="tinted"
            icon="volume-2"
            label={gameViewStrings.listen}
            // The microphone would take it for the learner's voice.
            disabled={engine.status === STATUS.recording}
            onPress={onListen}
          />
          {isKnown ? (
            <IconButton
              testID="PRONUNCIATION_BTN"
              kind={showPronun ? "tinted" : "plain"}
              icon="type"
              label={speakStrings.showPronunciation}
              onPress={togglePronun}
            />
          ) : null}
        </View>
      </View>
    );
  }),
);

/**
 * `low` stands after `card` in the style array and so overrides it: the padding falls from 20 to
 * 12, the gap from 12 to 6, and the minimum height of 108 goes.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 108,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    borderRadius: corners.lessonCard,
    padding: 20,
  },
  low: { minHeight: 0, gap: 6, padding: 12 },
  centred: { textAlign: "center" },
  buttons: { flexDirection: "row", gap: 12 },
});

/**
 * The caller owns the course of the questions: it passes the current one, says when it is locked,
 * and gets the learner's choices through the callbacks.
 */
interface Props {
  layout: Layout;
  clips?: TermClipDelegate;
  question: ObservableSpeakQuestion;
  speakGameDelegate: SpeakGameDelegate;
  /** What to do is said above it already. */
  hasInstruction?: boolean;
  /** The question has its answer. */
  isLocked: boolean;
  /**
   * Goes on to the card's listen button, which is disabled while the engine records.
   */
  onListen(): void;
  onNext(): void;
  /** For those who can't speak now. */
  onSkip(): void;
}

/** One term to say, on the night of a game. */
export const SpeakScreen = observer(function SpeakScreen(props: Props) {
  // `isLocked` reaches the controls in different ways: the microphone is disabled, the skip button
  // gets no action, and `SpeakButtons` ignores presses while keeping its looks.
  const { layout, question, speakGameDelegate, hasInstruction, isLocked, onListen, onNext, onSkip } = props;
  // The pronunciation toggle on the card governs the heard words too: both get the map while
  // `showPronun` is true and undefined otherwise.
  const { result, engine, showPronun, pronunsMap, tryQuestionAgain } = speakGameDelegate;
  return (
    <QuestionHalves
      layout={layout}
      clips={props.clips}
      question={
        <>
          {hasInstruction ? null : <Instruction text={speakStrings.sayIt} />}
          <SpeakCard question={question} speakGameDelegate={speakGameDelegate} onListen={onListen} />
        </>
      }
      footer={
        result ? <SpeakButtons isLocked={isLocked} onTryAgain={tryQuestionAgain} onNext={onNext} /> : null
      }
      answer={
        result ? (
          <SpeakResult result={result} engine={engine} pronunciations={showPronun ? pronunsMap : undefined} />
        ) : (
          <>
            <SpeechVisualizer engine={engine} disabled={isLocked} />
            <SkipBtn skip={isLocked ? undefined : onSkip} />
          </>
        )
      }
    />
  );
});
