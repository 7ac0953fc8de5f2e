/*
 * Draws a term with its picture and sound, and adds the rows of its definitions when
 * `showsMeaning` is set. The card does not turn itself: the parent picks the side by that flag,
 * and the same component draws both. The term stands as a large heading, or within its context
 * phrase if it has one of its own. Each definition becomes a row that decides for itself whether
 * it has anything to show.
 */
import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { corners } from "@/core/theme/measures";
import { ExampleText } from "@/exercises/stage/ExampleText";
import { gameViewStrings } from "@/exercises/stage/gameViewStrings";
import { onPaper } from "@/exercises/stage/onPaper";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { FallbackImage } from "@/ui-framework/controls/FallbackImage";
import { IconButton } from "@/ui-framework/controls/IconButton";
import type { Palette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { useWordFit } from "@/ui-framework/styles/useWordFit";
import { TermSound } from "./TermSound";

interface Props {
  layout: Layout;
  vocabulary: ObservableVocabulary;
  /** With what the term means. */
  showsMeaning: boolean;
  isSpeaking?: boolean;
  /**
   * Without this callback, or `onEdit`, the button for it is left out; `isSpeaking` only changes
   * the look of the button.
   */
  onSpeak?(): void;
  onEdit?(): void;
}

/** A term as games show it: its picture, how it is said, and on the other side what it means. */
export const GameTermCard = onPaper(
  observer(function GameTermCard(props: Props) {
    const { layout, vocabulary, showsMeaning, isSpeaking = false, onSpeak, onEdit } = props;
    const palette = usePalette();
    const { vocabularyTerm, contextPhrase, definitions, vocabularyExtraFields: fields } = vocabulary;
    // Called even when a phrase takes the place of the heading, since hooks must run in the same
    // order in every render. The fit is measured on the column of texts, beside the buttons, and
    // not on the whole card.
    const fit = useWordFit(vocabularyTerm);
    // The first value of the first entry. An empty list gives undefined, and the card then has no
    // picture; the list itself must exist.
    const image = fields.image[0]?.[0];
    // A phrase equal to the term adds nothing, so the heading is used. For the term "run", the
    // phrase "in the long run" is shown as a sentence instead.
    const isPhrase = contextPhrase !== undefined && contextPhrase !== vocabularyTerm;
    // The picture gives up height to the meanings: in a layout 1000 high it takes 320 alone and
    // 200 with them, while the card keeps a minimum of 320. The note on a missing meaning looks at
    // `meaning` only, so a definition with just an example can show its row and the note together.
    return (
      <View
        style={[
          styles.card,
          { backgroundColor: palette.surface, minHeight: Math.round(layout.height * 0.32) },
        ]}
      >
        {image ? (
          <FallbackImage
            uri={image}
            style={{ width: "100%", height: Math.round(layout.height * (showsMeaning ? 0.2 : 0.32)) }}
          />
        ) : null}
        <View style={styles.head}>
          <View style={styles.texts} onLayout={fit.onLayout}>
            {isPhrase ? (
              <ExampleText
                text={contextPhrase}
                word={vocabulary.wordPhrase}
                style={{ ...styles.phrase, color: palette.text }}
              />
            ) : (
              <DefaultText kind="display" role="heading" style={[fit.style, { color: palette.text }]}>
                {vocabularyTerm}
              </DefaultText>
            )}
            <TermSound vocabulary={vocabulary} showsReading={showsMeaning} />
          </View>
          {onEdit ? (
            <IconButton testID="EDIT_BTN" icon="edit-2" label={gameViewStrings.edit} onPress={onEdit} />
          ) : null}
          {onSpeak ? (
            <IconButton
              testID="SPEAK_BTN"
              kind={isSpeaking ? "stage" : "tinted"}
              icon="volume-2"
              label={gameViewStrings.listen}
              onPress={onSpeak}
            />
          ) : null}
        </View>
        {showsMeaning ? (
          <ScrollView style={styles.rows}>
            {definitions.map((definition) => (
              <DefinitionRow
                key={definition.definitionId}
                palette={palette}
                definition={definition}
                term={vocabularyTerm}
              />
            ))}
            {definitions.some(({ meaning }) => meaning) ? null : (
              <DefaultText
                style={[styles.row, { borderTopColor: palette.page, color: palette.secondaryText }]}
              >
                {gameViewStrings.noMeaning}
              </DefaultText>
            )}
          </ScrollView>
        ) : null}
      </View>
    );
  }),
);

interface RowProps {
  /**
   * Handed down by the card, so that its rows share one palette.
   */
  palette: Palette;
  definition: ObservableDefinition;
  term: string;
}

/**
 * An observer of its own: what it reads of a definition is tracked for this row.
 */
const DefinitionRow = observer(function DefinitionRow({ palette, definition, term }: RowProps) {
  const { plainMeaning, extraFields } = definition;
  // A context comes before an example. The second is used only if the first is missing, not if it
  // is an empty text.
  const example = extraFields.context[0]?.[0] ?? extraFields.example[0]?.[0];
  // Without this a definition with neither text would leave an empty row with its border and
  // padding.
  if (!plainMeaning && !example) return null;
  return (
    <View style={[styles.row, { borderTopColor: palette.page }]}>
      {plainMeaning ? (
        <DefaultText kind="heading" style={{ color: palette.text }}>
          {plainMeaning}
        </DefaultText>
      ) : null}
      {example && example !== term ? (
        <ExampleText
          text={example}
          word={term}
          meaning={plainMeaning}
          style={{ color: palette.secondaryText }}
        />
      ) : null}
    </View>
  );
});

/**
 * Both `card` and `rows` may shrink, so long meanings scroll inside the card instead of pushing it
 * past its space. The hidden overflow cuts the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    flexShrink: 1,
    width: "100%",
    justifyContent: "center",
    borderRadius: corners.lessonCard,
    overflow: "hidden",
  },
  head: { flexDirection: "row", alignItems: "flex-start", gap: 4, padding: 20 },
  texts: { flex: 1, gap: 4 },
  phrase: { fontSize: 19, lineHeight: 28 },
  rows: { flexShrink: 1 },
  row: { borderTopWidth: 2, paddingHorizontal: 20, paddingVertical: 14, gap: 4 },
});
