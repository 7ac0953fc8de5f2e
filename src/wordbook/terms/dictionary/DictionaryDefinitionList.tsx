/*
 * Lists the meanings of a dictionary entry below a title that names the sources, each with a
 * button that hands its definition to onPick. The list only reads the entry; marking a definition
 * as added is left to the owner. Each row is an observer of its own, so it can turn its plus into
 * a check without the whole list being drawn again.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import type {
  ObservableDictionaryDefinition,
  ObservableDictionaryEntry,
} from "@/state/dictionary/ObservableDictionaryEntry";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { WordClassList } from "../views/WordClassList";
import { AddDefinitionButton } from "./AddDefinitionButton";
import { AttributedTitle } from "./AttributedTitle";
import { getAttributions } from "./getAttributions";
import { PickerRow } from "./PickerRow";

interface Props {
  entry: ObservableDictionaryEntry;
  label?: string;
  onPick(definition: ObservableDictionaryDefinition): void;
  showLink: ShowLink;
}

/** The meanings of one entry, each to be taken into the form. */
export function DictionaryDefinitionList({ entry, label, showLink, ...row }: Props) {
  const { vocabularyTerm, definitions } = entry;
  // The sources of the entry win, even if that list is empty; only a missing one falls back to
  // those of the definitions. Three meanings from one source then give that source three times,
  // and getAttributions receives them like that.
  const sources = entry.sources ?? definitions.map(({ source }) => source);
  return (
    <View>
      <AttributedTitle
        text={termStrings.found}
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
          index={index}
          definition={definition}
        />
      ))}
    </View>
  );
}

/**
 * onPick reaches the row through the rest props of the list, so a prop added to the list and not
 * taken out there is passed to every row as well.
 */
interface RowProps extends Pick<Props, "onPick"> {
  index: number;
  definition: ObservableDictionaryDefinition;
}

/**
 * isAdded has to be read in here, during the observer's render, for the row to follow it. Read in
 * the list and passed down as a plain value, it would not be tracked by the row.
 */
const DictionaryDefinition = observer(function DictionaryDefinition(props: RowProps) {
  // The index only goes into the test ID; what gets picked is the definition object itself.
  const { index, definition, onPick } = props;
  const { text } = usePalette();
  const { wordClasses, meaning, isAdded } = definition;
  return (
    <PickerRow
      right={
        <AddDefinitionButton
          testID={`ADD_DEFINITION_FROM_DICTIONARY_BY_INDEX_${index}`}
          isAdded={isAdded}
          onPress={() => onPick(definition)}
        />
      }
    >
      <WordClassList wordClasses={wordClasses} />
      <DefaultText style={{ color: text }}>{meaning}</DefaultText>
    </PickerRow>
  );
});
