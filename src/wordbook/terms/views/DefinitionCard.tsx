import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import {
  DefinitionExtraFieldDetails,
  type DefinitionExtraFieldKey,
} from "@/database/extra-fields/DefinitionExtraFieldDetails";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { defineStyleSheet } from "@/ui-framework/styles/defineStyleSheet";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { DefinitionExtraFieldList } from "./DefinitionExtraFieldList";
import { WordClassList } from "./WordClassList";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  definition: ObservableDefinition;
  right?: ReactNode;
}

/** What the app keeps for itself: where in which video an example was heard. */
const hidden: readonly DefinitionExtraFieldKey[] = [...DefinitionExtraFieldDetails]
  .filter(([, { hide, hideEdit }]) => hide || hideEdit)
  .map(([key]) => key);

/** One meaning with its word classes, pictures, examples and notes. */
export const DefinitionCard = observer(function DefinitionCard(props: Props) {
  const { theme, screenLayout, definition, right } = props;
  const styles = definitionCardResponsiveStyles.compile(screenLayout, theme);
  const { plainMeaning, extraFields, wordClasses } = definition;
  const custom = extraFields.wordClass.flatMap(([value = ""]) => (value ? [value] : []));
  const badges = custom.length > 0 ? custom : wordClasses;
  return (
    <Card theme={theme}>
      <View style={styles.row}>
        <View style={styles.meaning}>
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
          <DefaultText kind="listTitle" style={{ color: getPalette(theme).text }}>
            {plainMeaning}
          </DefaultText>
        </View>
        {right}
      </View>
      <DefinitionExtraFieldList
        theme={theme}
        screenLayout={screenLayout}
        extraFields={extraFields}
        hideFields={hidden}
      />
    </Card>
  );
});

const definitionCardResponsiveStyles = defineStyleSheet({
  baseStyles: () => ({
    row: { flexDirection: "row", alignItems: "flex-start", gap: 12 },
    meaning: { flex: 1, gap: 4 },
    badges: { flexDirection: "row", flexWrap: "wrap", gap: 6 },
  }),
});
