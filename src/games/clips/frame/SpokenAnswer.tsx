/*
 * Shows what came of a spoken line and the buttons to try again or go on. With a result it draws
 * the score view; without one it says that the line was only recorded and offers the comparison
 * button instead. The buttons are drawn in both cases, so a missing score does not block the way
 * on.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { SpeakButtons } from "@/exercises/speaking/question/SpeakButtons";
import { SpeakResult } from "@/exercises/speaking/question/SpeakResult";
import { CompareButton } from "@/exercises/speaking/recorder/CompareButton";
import type { SpeakingQuestion } from "@/exercises/speaking/SpeakingQuestion";
import { matchingResult } from "@/exercises/speaking/speech/SpeakingScoreRating";
import { stage } from "@/exercises/stage/stage";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { clipStrings } from "../clipStrings";

interface Props {
  question: SpeakingQuestion;
  onTryAgain(): void;
  onNext(): void;
}

/** How a line was said, and the ways on. */
export const SpokenAnswer = observer(function SpokenAnswer({ question, onTryAgain, onNext }: Props) {
  // A retry is urged only for a result whose score does not pass. The pronunciations are held back
  // until showPronun is set.
  const { result, engine, showPronun, pronunsMap } = question;
  return (
    <>
      {result ? (
        <SpeakResult
          result={result}
          engine={engine}
          pronunciations={showPronun ? pronunsMap : undefined}
          isCompact
        />
      ) : (
        <>
          <DefaultText kind="label" aria-live="polite" style={styles.label}>
            {clipStrings.onlyRecorded}
          </DefaultText>
          <CompareButton engine={engine} />
        </>
      )}
      <SpeakButtons
        urgesRetry={result && !matchingResult(result.score).pass}
        onTryAgain={onTryAgain}
        onNext={onNext}
      />
    </>
  );
});

const styles = StyleSheet.create({ label: { color: stage.secondaryText, textAlign: "center" } });
