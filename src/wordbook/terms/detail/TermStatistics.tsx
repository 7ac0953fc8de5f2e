/*
 * Draws a card with a progress bar for each of three skills, and below them the name of the word
 * book beside a button for the review history. The fluency is worked out from the term on each
 * render, and nothing is kept in the component. Pressing the button only calls pressViewHistory,
 * so what opens is up to the owner.
 */
import { StyleSheet, View } from "react-native";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { formatPercent } from "@/core/text/formatPercent";
import { getFluency } from "@/state/terms/getFluency";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { skillStrings } from "@/state/terms/skillStrings";
import { Button } from "@/ui-framework/controls/Button";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { ProgressBar } from "@/ui-framework/controls/ProgressBar";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";

interface Props {
  /**
   * Both the fluency and the name of the word book are read from this one term.
   */
  vocabulary: ObservableVocabulary;
  pressViewHistory(): void;
}

/** How well the term is known, skill by skill, and the word book that it is in. */
export function TermStatistics({ vocabulary, pressViewHistory }: Props) {
  const { text, secondaryText } = usePalette();
  // A skill for which getFluency gives no value counts as 0, so its row is still drawn.
  const { listening = 0, reading = 0, writing = 0 } = getFluency(vocabulary);
  // One value feeds both the percentage and the bar of a row, so the two can't disagree. The test
  // ID is also the React key and has to stay unique among the rows.
  const bars = [
    { testID: "LISTENING_FLUENCY", label: skillStrings.input, value: listening },
    { testID: "READING_FLUENCY", label: skillStrings.speaking, value: reading },
    { testID: "WRITING_FLUENCY", label: skillStrings.writing, value: writing },
  ];
  return (
    <Card style={styles.card}>
      {bars.map(({ testID, label, value }) => (
        <View key={testID} testID={testID} style={styles.skill}>
          <View style={styles.row}>
            <DefaultText kind="translation" style={[styles.label, { color: text }]}>
              {label}
            </DefaultText>
            <DefaultText kind="small" style={{ color: secondaryText }}>
              {formatPercent(value)}
            </DefaultText>
          </View>
          <ProgressBar fillValue={value} label={label} />
        </View>
      ))}
      <View style={styles.row}>
        <DefaultText kind="label" style={[styles.book, { color: secondaryText }]}>
          {nameWordBook(vocabulary.category?.categoryName ?? "")}
        </DefaultText>
        <Button
          testID="HISTORY_BTN"
          kind="text"
          icon="clock"
          text={termStrings.reviewHistory}
          onPress={pressViewHistory}
        />
      </View>
    </Card>
  );
}

/**
 * The skill rows and the bottom row share `row`. In both, the text with flex 1 takes up the free
 * width, which pushes the percentage or the history button to the far end.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
  skill: { gap: 4 },
  label: { flex: 1 },
  book: { flex: 1 },
});
