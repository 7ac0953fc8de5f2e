/*
 * Draws one side of a review card as a scrolling sheet: picture, then the term or its meanings,
 * and on the answer side a row for each definition. The two flags in the props decide the side,
 * and both together make it the answer. TermHead sizes the word to the width it has, and
 * DefinitionRows splits a definition into meaning, explanation and example. The window's height
 * and the picture change sizes and placement, not which texts are shown.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, useWindowDimensions, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { typography } from "@/core/theme/typography";
import { ExampleText } from "@/exercises/stage/ExampleText";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { onPaper } from "@/exercises/stage/onPaper";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { isLowScreen } from "@/ui-framework/styles/isLowScreen";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import { TermSound } from "../../framework/views/TermSound";
import { getCardExample } from "./getCardExample";

interface Props {
  vocabulary: ObservableVocabulary;
  /** The question shows one of both, the answer both. */
  showsTerm: boolean;
  /**
   * It matters only together with showsTerm: without the term, the meanings are drawn either way.
   */
  showsMeaning: boolean;
  speakTerm(): void;
}

/**
 * For a word that is alone on its card, on a screen that is not low.
 */
const LARGE_TERM = 40;
/** On a lying phone the answer needs the room below. */
const LOW_TERM = 20;
/**
 * It is used both in the styles and in the width that the word's fit must leave free, so the two
 * stay in step.
 */
const HEAD_PADDING = 20;
/** With its distance from the word. */
const SPEAKER_WIDTH = 60;

/** One side of a review card. Learners take a picture for a hint, so it shows none but the word's own. */
export const ReviewFace = onPaper(
  observer(function ReviewFace(props: Props) {
    const { vocabulary, showsTerm, showsMeaning } = props;
    const colors = usePalette();
    // The first value of the first entry. Without one no picture is drawn, and a term in question
    // then counts as alone.
    const image = vocabulary.vocabularyExtraFields.image[0]?.[0];
    const isLow = isLowScreen(useWindowDimensions());
    const isAnswer = showsTerm && showsMeaning;
    return (
      <View style={[styles.card, { backgroundColor: colors.surface }]}>
        <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
          {image ? (
            <FallbackImage
              testID="CARD_PICTURE"
              uri={image}
              resizeMode={isLow ? "contain" : "cover"}
              style={[styles.image, isAnswer ? undefined : styles.large]}
            />
          ) : null}
          {showsTerm ? (
            <TermHead {...props} isAlone={!image && !isAnswer} isLow={isLow} />
          ) : (
            <View style={styles.question}>
              {vocabulary.definitions.map(({ definitionId, plainMeaning }) => (
                <DefaultText key={definitionId} kind="title" style={[styles.centred, { color: colors.text }]}>
                  {plainMeaning}
                </DefaultText>
              ))}
            </View>
          )}
          {isAnswer
            ? vocabulary.definitions.map((definition) => (
                <DefinitionRows
                  key={definition.definitionId}
                  definition={definition}
                  term={vocabulary.vocabularyTerm}
                />
              ))
            : null}
          {isAnswer && !vocabulary.definitions.some(({ meaning }) => meaning) ? (
            <DefaultText
              style={[styles.row, styles.line, { borderTopColor: colors.page, color: colors.secondaryText }]}
            >
              {gameViewStrings.noMeaning}
            </DefaultText>
          ) : null}
        </ScrollView>
      </View>
    );
  }),
);

/** Alone on its card, the word stands in the middle. */
const TermHead = observer(function TermHead(props: Props & { isAlone: boolean; isLow: boolean }) {
  // The reading is shown only with the meaning, since on the question side it could give the
  // answer away.
  const { vocabulary, showsMeaning, speakTerm, isAlone, isLow } = props;
  const { vocabularyTerm } = vocabulary;
  const { text } = usePalette();
  // In the large form the speaker button stands below the word and takes none of its width. On a
  // low screen a lone word stays in a row with its button to save height.
  const isLarge = isAlone && !isLow;
  const usual = isLow && showsMeaning ? LOW_TERM : typography.display.fontSize;
  // The width taken is 2 * 20 = 40 in the large form, and 40 + 60 = 100 when the speaker shares
  // the row. Changing the row's gap or the button's size means checking SPEAKER_WIDTH too.
  const fit = useWordFit(vocabularyTerm, {
    largest: isLarge ? LARGE_TERM : usual,
    taken: 2 * HEAD_PADDING + (isLarge ? 0 : SPEAKER_WIDTH),
  });
  // The fit learns the head's width from this view's layout, so onLayout belongs on the view that
  // carries the padding.
  return (
    <View
      onLayout={fit.onLayout}
      style={isLarge ? styles.centredHead : [styles.head, isAlone && styles.compactHead]}
    >
      <View style={isAlone ? styles.centredTexts : styles.texts}>
        <DefaultText
          kind="display"
          role="heading"
          style={[isAlone && styles.centred, fit.style, { color: text }]}
        >
          {vocabularyTerm}
        </DefaultText>
        <TermSound
          vocabulary={vocabulary}
          showsReading={showsMeaning}
          style={isAlone && styles.centredSound}
        />
      </View>
      <IconButton
        testID="CARD_AUDIO_BTN"
        kind="tinted"
        icon="volume-2"
        label={gameViewStrings.listen}
        onPress={speakTerm}
      />
    </View>
  );
});

/**
 * The term is needed for the example, which is given the word it illustrates.
 */
interface RowsProps {
  definition: ObservableDefinition;
  term: string;
}

const DefinitionRows = observer(function DefinitionRows({ definition, term }: RowsProps) {
  const { text, secondaryText, page } = usePalette();
  // The first line is the meaning, the rest goes to the explanation. "run\nmove fast" with the
  // note "verb" gives the meaning "run" and the explanation "move fast\nverb". An empty text gives
  // an empty meaning and no further lines.
  const [meaning = "", ...lines] = definition.plainMeaning.split("\n");
  // A word saved from the dictionary has its explanation in the note.
  const explanation = [...lines, definition.extraFields.note[0]?.[0]].filter(Boolean).join("\n");
  const example = getCardExample(definition);
  // Both rows draw their own top border in the page's colour, so a row that is left out takes its
  // line with it.
  const row = [styles.row, styles.line, { borderTopColor: page }];
  // A definition with no meaning, explanation or example renders nothing at all.
  return (
    <>
      {meaning || explanation ? (
        <View style={row}>
          {meaning ? (
            <DefaultText kind="heading" style={{ color: text }}>
              {meaning}
            </DefaultText>
          ) : null}
          {explanation ? (
            <DefaultText kind="translation" style={{ color: secondaryText }}>
              {explanation}
            </DefaultText>
          ) : null}
        </View>
      ) : null}
      {example ? (
        <View style={row}>
          <ExampleText text={example} word={term} meaning={meaning} style={{ color: text }} />
        </View>
      ) : null}
    </>
  );
});

/**
 * The content grows to at least the height of the card, which lets short texts stand in the middle
 * while long ones scroll. The compact head is laid over the usual one: it replaces the vertical
 * padding and keeps the horizontal one, on which the word's fit relies.
 */
const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: corners.lessonCard, overflow: "hidden" },
  content: { flexGrow: 1, justifyContent: "center" },
  // It takes what the texts leave over.
  image: { width: "100%", flexGrow: 1 },
  large: { minHeight: 120 },
  head: { flexDirection: "row", alignItems: "flex-start", gap: 8, padding: HEAD_PADDING },
  texts: { flex: 1, gap: 4 },
  centredHead: {
    flexGrow: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: 12,
    padding: HEAD_PADDING,
  },
  compactHead: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 16, paddingVertical: 8 },
  centredTexts: { flexShrink: 1, maxWidth: "100%", gap: 4 },
  centredSound: { justifyContent: "center" },
  row: { paddingHorizontal: 20, paddingVertical: 14, gap: 2 },
  line: { borderTopWidth: 2 },
  question: { minHeight: 112, justifyContent: "center", padding: 20, gap: 2 },
  centred: { textAlign: "center" },
});
