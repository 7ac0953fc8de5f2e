import { observer } from "mobx-react-lite";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { getWordClassName } from "@/state/terms/getWordClassName";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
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
  const phonetics = ipa[0]?.[0] ?? pronunciation[0]?.[0];
  const reading = showsReading && readingKeys.map((key) => fields[key][0]?.[0]).find((text) => text);
  const wordClasses = [...new Set(vocabulary.definitions.flatMap(getWordClasses))].join(", ");
  return (
    <View style={[styles.line, style]}>
      {phonetics ? <Phonetics text={phonetics} style={{ color: note }} /> : null}
      {reading ? <DefaultText style={{ color: note }}>{reading}</DefaultText> : null}
      {wordClasses ? <DefaultText style={{ color: secondaryText }}>{wordClasses}</DefaultText> : null}
    </View>
  );
});

/** Those that the learner has typed come first, as they are. */
function getWordClasses({ extraFields, wordClasses }: ObservableDefinition): string[] {
  const custom = extraFields.wordClass.flatMap(([value = ""]) => value || []);
  return custom.length > 0 ? custom : wordClasses.map(getWordClassName);
}

const styles = StyleSheet.create({
  line: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 8 },
});
