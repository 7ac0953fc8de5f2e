/*
 * Shows the source text with the AI's phrases marked in it, under a header that can speak it. The
 * phrases arrive as plain strings and are searched for in the text by cutAtPhrases, once to choose
 * the note below and once to build the cuts. A touch on a cut opens the lookup with its place in
 * the whole text. The request's state and the way to repeat it come in as props.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { cutWords } from "@/core/text/cutWords";
import { typography } from "@/core/theme/typography";
import { getLearnedLanguage } from "@/state/set/getLearnedLanguage";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { WordsText } from "@/ui-framework/controls/WordsText";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { paint } from "@/ui-framework/styles/paint";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import { AiBlock } from "../shared/AiBlock";
import { DefinitionView } from "../shared/DefinitionView";
import { cutAtPhrases } from "./cutAtPhrases";

interface Props {
  /**
   * The text to be shown and spoken; the idiom screen passes its source text here.
   */
  explain: string;
  /** The phrases to be marked in it. */
  idiom: readonly string[];
  isSpeaking: boolean;
  speakText(): void;
  isLoading: boolean;
  isError: boolean;
  onTryAgain(): void;
}

/** The learner's text with its set phrases marked. */
export function SourceTextView(props: Props) {
  const { explain, idiom, isSpeaking, speakText, isLoading, isError, onTryAgain } = props;
  const { note } = usePalette();
  // Looks for marks in the text instead of counting the phrases, because the AI may name one that
  // does not occur there word for word. The hint to tap a phrase would then point at nothing.
  const hasMarks = cutAtPhrases(explain, idiom).some(({ isPhrase }) => isPhrase);
  // Built once and used in two places below. After an error the text also gets a plain card
  // outside AiBlock, so that reading it does not depend on the AI's reply.
  const source = <HighLightText text={explain} phrases={idiom} />;
  return (
    <>
      <DefinitionView
        label={strings.sourceText}
        text={explain}
        isSpeaking={isSpeaking}
        speakText={speakText}
      />
      {isError ? <Card style={styles.plain}>{source}</Card> : null}
      <AiBlock isLoading={isLoading} isError={isError} onTryAgain={onTryAgain}>
        {source}
        <DefaultText kind="note" style={{ color: note }}>
          {hasMarks ? aiStrings.tapPhrase : aiStrings.noPhrases}
        </DefaultText>
      </AiBlock>
    </>
  );
}

interface HighLightProps {
  text: string;
  phrases: readonly string[];
}

/** A text with phrases marked yellow. Touching one looks up all of it, elsewhere the word. */
const HighLightText = observer(function HighLightText({ text, phrases }: HighLightProps) {
  const palette = usePalette();
  // Runs along the text as the pieces are taken in order. The pieces together make up the whole
  // text, so the sum of their lengths is the place where the next one starts.
  let end = 0;
  // A phrase stays whole, so touching any part of it looks up all of it. Other pieces are cut by
  // the rules of the learned language, and their positions are moved by the piece's start: a word
  // at 1 in a piece that starts at 10 gets 11.
  const cuts = cutAtPhrases(text, phrases).flatMap((piece) => {
    const start = end;
    end += piece.text.length;
    return piece.isPhrase
      ? [{ word: piece.text, index: start, testID: "AI_PHRASE" }]
      : cutWords(piece.text, getLearnedLanguage()).map(({ word, index }) => ({ word, index: start + index }));
  });
  // The testID set above for phrases alone also decides which cuts are painted.
  return (
    <WordsText
      testID="AI_SOURCE_TEXT"
      text={text}
      cuts={cuts}
      kind="body"
      style={{ color: palette.text }}
      getWordStyle={(cut) => ("testID" in cut ? styles.marked : undefined)}
      onWord={({ word: content, index }, { nativeEvent: { pageX: x, pageY: y } }) =>
        showGlobalTrans({ content, context: text, index, x, y, charHeight: typography.body.lineHeight })
      }
    />
  );
});

/**
 * A mark sets its own text colour along with the background, in place of the palette's.
 */
const styles = StyleSheet.create({
  plain: { padding: 16 },
  marked: { backgroundColor: paint.marker, color: paint.ink, fontWeight: "700" },
});
