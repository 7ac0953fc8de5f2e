import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import type {
  ObservableDictionaryDefinition,
  ObservableDictionaryEntry,
} from "@/state/dictionary/ObservableDictionaryEntry";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { Layout } from "@/ui-framework/styles/Layout";
import { VocabularyFormIds } from "../form/VocabularyFormIds";
import { termStrings } from "../termStrings";
import { WordClassList } from "../views/WordClassList";
import { AddDefinitionButton } from "./AddDefinitionButton";
import { AttributedTitle } from "./AttributedTitle";
import type { ShowLink } from "./createShowLink";
import { getAttributions } from "./getAttributions";
import { PickerRow } from "./PickerRow";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  entry: ObservableDictionaryEntry;
  label?: string;
  onPick(definition: ObservableDictionaryDefinition): void;
  showLink: ShowLink;
}

/** The meanings of one entry, each to be taken into the form. */
export function DictionaryDefinitionList({ theme, entry, label, showLink, ...row }: Props) {
  const { vocabularyTerm, definitions } = entry;
  const sources = entry.sources ?? definitions.map(({ source }) => source);
  return (
    <View>
      <AttributedTitle
        theme={theme}
        prefix={termStrings.found}
        term={vocabularyTerm}
        label={label}
        attributions={getAttributions(sources, vocabularyTerm)}
        showLink={showLink}
      />
      {definitions.map((definition, index) => (
        <DictionaryDefinition
          // biome-ignore lint/suspicious/noArrayIndexKey: an entry never changes, and may say a thing twice
          key={index}
          {...row}
          theme={theme}
          index={index}
          definition={definition}
        />
      ))}
    </View>
  );
}

interface RowProps extends Pick<Props, "theme" | "screenLayout" | "onPick"> {
  index: number;
  definition: ObservableDictionaryDefinition;
}

const DictionaryDefinition = observer(function DictionaryDefinition(props: RowProps) {
  const { theme, screenLayout, index, definition, onPick } = props;
  const { wordClasses, meaning, isAdded } = definition;
  return (
    <PickerRow
      theme={theme}
      right={
        <AddDefinitionButton
          testID={VocabularyFormIds.ADD_DEFINITION_FROM_DICTIONARY_BY_INDEX(index)}
          theme={theme}
          isAdded={isAdded}
          onPress={() => onPick(definition)}
        />
      }
    >
      {wordClasses.length > 0 ? (
        <View style={styles.badges}>
          <WordClassList
            theme={theme}
            screenLayout={screenLayout}
            wordClasses={wordClasses}
            isUsingCustomWordClasses={false}
            noBorder={theme === "dark"}
          />
        </View>
      ) : null}
      <DefaultText style={{ color: getPalette(theme).text }}>{meaning}</DefaultText>
    </PickerRow>
  );
});

const styles = StyleSheet.create({ badges: { flexDirection: "row", flexWrap: "wrap", gap: 6 } });
