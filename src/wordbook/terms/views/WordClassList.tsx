/*
 * Shows each distinct word class as a tag, wrapping onto further lines where needed.
 */
import { StyleSheet, View } from "react-native";
import { getWordClassName } from "@/state/terms/getWordClassName";
import { Tag } from "@/ui-framework/controls/Tag";

/** The word classes of a definition, written out in the display language. */
export function WordClassList({ wordClasses }: { wordClasses: readonly string[] }) {
  // An empty view would still count as a child and take up a gap in the layout around it.
  if (wordClasses.length === 0) return null;
  return (
    <View style={styles.tags}>
      {[...new Set(wordClasses)].map((value) => (
        <Tag key={value} testID={`WORD_CLASS_BY_VALUE_${value}`} text={getWordClassName(value)} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ tags: { flexDirection: "row", flexWrap: "wrap", gap: 6 } });
