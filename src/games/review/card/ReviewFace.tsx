import { observer } from "mobx-react-lite";
import { ScrollView, StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import type { WordClass } from "@/core/enums/WordClass";
import { corners } from "@/core/theme/measures";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { BookCover } from "@/wordbook/library/BookCover";
import { ExampleText } from "../../framework/views/ExampleText";
import { gameViewStrings } from "../../framework/views/gameViewStrings";
import { getCardExample } from "./getCardExample";
import { wordClassNames } from "./wordClassNames";

interface Props {
  theme: Theme;
  vocabulary: ObservableVocabulary;
  /** The question shows one of both, the answer both. */
  showsTerm: boolean;
  showsMeaning: boolean;
  speakTerm(): void;
}

/** One side of a review card. Its picture is the term's own, or that of its word book. */
export const ReviewFace = observer(function ReviewFace(props: Props) {
  const { theme, vocabulary, showsTerm, showsMeaning } = props;
  const colors = getColors(theme);
  const { category, vocabularyExtraFields } = vocabulary;
  const isAnswer = showsTerm && showsMeaning;
  return (
    <View style={[styles.card, { backgroundColor: colors.ground }]}>
      <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
        <BookCover
          image={vocabularyExtraFields.image[0]?.[0] ?? category?.categoryImage ?? null}
          name={category?.categoryName ?? ""}
          width={0}
          height={0}
          style={[styles.image, isAnswer ? undefined : styles.large]}
        />
        {showsTerm ? (
          <TermHead {...props} />
        ) : (
          <View style={styles.question}>
            {vocabulary.definitions.map(({ definitionId, plainMeaning }) => (
              <DefaultText key={definitionId} kind="title" style={[styles.meaning, { color: colors.text }]}>
                {plainMeaning}
              </DefaultText>
            ))}
          </View>
        )}
        {isAnswer
          ? vocabulary.definitions.map((definition) => (
              <DefinitionRows
                key={definition.definitionId}
                theme={theme}
                definition={definition}
                term={vocabulary.vocabularyTerm}
              />
            ))
          : null}
      </ScrollView>
    </View>
  );
});

const TermHead = observer(function TermHead({ theme, vocabulary, speakTerm }: Props) {
  const { text, note, secondaryText } = getColors(theme);
  const { ipa, pronunciation } = vocabulary.vocabularyExtraFields;
  const phonetics = ipa[0]?.[0] ?? pronunciation[0]?.[0];
  const wordClasses = new Set(vocabulary.definitions.flatMap(getWordClasses));
  return (
    <View style={styles.head}>
      <View style={styles.texts}>
        <DefaultText kind="display" role="heading" style={{ color: text }}>
          {vocabulary.vocabularyTerm}
        </DefaultText>
        <View style={styles.sound}>
          {phonetics ? (
            <DefaultText style={{ color: note }}>{`[${phonetics.replace(/^[[/]|[\]/]$/g, "")}]`}</DefaultText>
          ) : null}
          <DefaultText style={{ color: secondaryText }}>{[...wordClasses].join(", ")}</DefaultText>
        </View>
      </View>
      <IconButton
        testID="CARD_AUDIO_BTN"
        theme={theme}
        kind="tinted"
        icon="volume-2"
        label={gameViewStrings.listen}
        onPress={speakTerm}
      />
    </View>
  );
});

interface RowsProps {
  theme: Theme;
  definition: ObservableDefinition;
  term: string;
}

const DefinitionRows = observer(function DefinitionRows({ theme, definition, term }: RowsProps) {
  const { text, secondaryText, line } = getColors(theme);
  const [meaning = "", ...explanation] = definition.plainMeaning.split("\n");
  const example = getCardExample(definition);
  const note = definition.extraFields.note[0]?.[0];
  const row = [styles.row, styles.line, { borderTopColor: line }];
  return (
    <>
      {meaning ? (
        <View style={row}>
          <DefaultText kind="heading" style={{ color: text }}>
            {meaning}
          </DefaultText>
          {explanation.length > 0 ? (
            <DefaultText kind="translation" style={{ color: secondaryText }}>
              {explanation.join("\n")}
            </DefaultText>
          ) : null}
        </View>
      ) : null}
      {example || note ? (
        <View style={row}>
          {example ? <ExampleText text={example} word={term} style={{ color: text }} /> : null}
          {note ? (
            <DefaultText kind="translation" style={{ color: secondaryText }}>
              {note}
            </DefaultText>
          ) : null}
        </View>
      ) : null}
    </>
  );
});

/** Those that the learner has typed come first, as they are. */
function getWordClasses({ extraFields, wordClasses }: ObservableDefinition): string[] {
  const custom = extraFields.wordClass.flatMap(([value = ""]) => value || []);
  if (custom.length > 0) return custom;
  return wordClasses.map((name) => wordClassNames[name as WordClass] ?? name);
}

/** A card is paper: its rows are parted by the white of the page below. */
function getColors(theme: Theme) {
  const { page, surface, ...palette } = getPalette(theme);
  const [ground, line] = theme === Theme.LIGHT ? [page, surface] : [surface, page];
  return { ...palette, ground, line };
}

const styles = StyleSheet.create({
  card: { flex: 1, borderRadius: corners.lessonCard, overflow: "hidden" },
  content: { flexGrow: 1 },
  // It takes what the texts leave over.
  image: { width: "100%", height: "auto", flexGrow: 1, borderRadius: 0 },
  large: { minHeight: 120 },
  head: { flexDirection: "row", alignItems: "flex-start", gap: 8, padding: 20 },
  texts: { flex: 1, gap: 4 },
  sound: { flexDirection: "row", flexWrap: "wrap", gap: 8 },
  row: { paddingHorizontal: 20, paddingVertical: 14, gap: 2 },
  line: { borderTopWidth: 2 },
  question: { minHeight: 112, justifyContent: "center", padding: 20, gap: 2 },
  meaning: { textAlign: "center" },
});
