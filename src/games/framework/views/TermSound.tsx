/*
 * Draws one wrapping line of up to three parts: the phonetics, the reading of the characters if
 * asked for, and the word classes. Each part is left out when the term has nothing for it, so the
 * line can be empty.
 */
import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { joinTexts } from "@/core/strings/joinTexts";
import { getWordClasses } from "@/state/terms/getWordClasses";
import { getWordClassName } from "@/state/terms/getWordClassName";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { readingKeys } from "@/state/terms/readingKeys";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  vocabulary: ObservableVocabulary;
  /** Also how its characters are read. With the question, that would be half the answer. */
  showsReading?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The line below the word on every card: how it is said, and its word classes. */
export const TermSound = observer(function TermSound({ vocabulary, showsReading, style }: Props) {
  const { note, secondaryText } = usePalette();
  const { vocabularyExtraFields: fields } = vocabulary;
  const { ipa, pronunciation } = fields;
  // Fields are lists of lists, of which the first entry of the first list counts. An `ipa` of
  // [["x"]] gives "x"; with an empty `ipa` the first `pronunciation` is taken.
  const phonetics = ipa[0]?.[0] ?? pronunciation[0]?.[0];
  // The order of `readingKeys` decides: the first key that has a text wins, and the rest are not
  // shown.
  const reading = showsReading && readingKeys.map((key) => fields[key][0]?.[0]).find((text) => text);
  // Collected over all definitions, so two noun definitions give the same name twice. The Set
  // below keeps one of each, in order of first appearance.
  const wordClasses = vocabulary.definitions.flatMap(getWordClasses).map(getWordClassName);
  return (
    <View style={[styles.line, style]}>
      {phonetics ? <Phonetics text={phonetics} style={{ color: note }} /> : null}
      {reading ? <DefaultText style={{ color: note }}>{reading}</DefaultText> : null}
      {wordClasses.length > 0 ? (
        <DefaultText style={{ color: secondaryText }}>{joinTexts([...new Set(wordClasses)])}</DefaultText>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 8 },
});
