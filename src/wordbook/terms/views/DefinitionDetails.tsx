/*
 * Lays out one meaning: word classes and text at the start, an optional control at the end, and
 * the extra fields below both. The same component serves full cards and compact list rows, which
 * differ in text style and in whether the classes stand above the meaning or beside it.
 */
import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { getWordClasses } from "@/state/terms/getWordClasses";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { DefinitionExtraFieldList } from "./DefinitionExtraFieldList";
import { WordClassList } from "./WordClassList";

interface Props {
  screenLayout: Layout;
  definition: ObservableDefinition;
  /** That it explains. */
  term: string;
  /** In a row of a list, where the term is what stands out. */
  isCompact?: boolean;
  /**
   * Drawn after the meaning, at the top of the row; without it the meaning takes the full width.
   */
  right?: ReactNode;
}

/** One meaning with its word classes, pictures, examples and notes. */
export const DefinitionDetails = observer(function DefinitionDetails(props: Props) {
  const { screenLayout, definition, term, isCompact, right } = props;
  const { text } = usePalette();
  // Taken from the definition during the render, so that the observer follows later edits to them.
  const { plainMeaning, extraFields } = definition;
  return (
    <View>
      <View style={styles.row}>
        <View style={[styles.meaning, isCompact ? styles.line : undefined]}>
          <WordClassList wordClasses={getWordClasses(definition)} />
          <DefaultText kind={isCompact ? "translation" : "listTitle"} style={{ flexShrink: 1, color: text }}>
            {plainMeaning}
          </DefaultText>
        </View>
        {right}
      </View>
      <DefinitionExtraFieldList screenLayout={screenLayout} extraFields={extraFields} highlight={term} />
    </View>
  );
});

/**
 * In a compact row, line comes after meaning in the style array and wins where both set a value:
 * the gap is 8 instead of 4, and the direction becomes a row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  meaning: { flex: 1, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
});
