import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { DefinitionExtraFieldList } from "./DefinitionExtraFieldList";
import { WordClassList } from "./WordClassList";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  definition: ObservableDefinition;
  /** That it explains. */
  term: string;
  /** In a row of a list, where the term is what stands out. */
  isCompact?: boolean;
  right?: ReactNode;
}

/** One meaning with its word classes, pictures, examples and notes. */
export const DefinitionDetails = observer(function DefinitionDetails(props: Props) {
  const { theme, screenLayout, definition, term, isCompact, right } = props;
  const { plainMeaning, extraFields, wordClasses } = definition;
  const custom = extraFields.wordClass.flatMap(([value = ""]) => (value ? [value] : []));
  const badges = custom.length > 0 ? custom : wordClasses;
  return (
    <View>
      <View style={styles.row}>
        <View style={[styles.meaning, isCompact ? styles.line : undefined]}>
          {badges.length > 0 ? (
            <View style={styles.badges}>
              <WordClassList
                theme={theme}
                screenLayout={screenLayout}
                wordClasses={badges}
                isUsingCustomWordClasses={custom.length > 0}
                noBorder
              />
            </View>
          ) : null}
          <DefaultText
            kind={isCompact ? "translation" : "listTitle"}
            style={{ flexShrink: 1, color: getPalette(theme).text }}
          >
            {plainMeaning}
          </DefaultText>
        </View>
        {right}
      </View>
      <DefinitionExtraFieldList
        theme={theme}
        screenLayout={screenLayout}
        extraFields={extraFields}
        highlight={term}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
  meaning: { flex: 1, gap: 4 },
  line: { flexDirection: "row", alignItems: "center", gap: 8 },
  badges: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
});
