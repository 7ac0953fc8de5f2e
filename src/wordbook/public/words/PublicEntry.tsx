import { useWindowDimensions } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Attributions } from "../../terms/dictionary/Attributions";
import type { ShowLink } from "../../terms/dictionary/createShowLink";
import { DefinitionDetails } from "../../terms/views/DefinitionDetails";
import type { ObservablePublicVocabulary } from "./ObservablePublicVocabulary";

interface Props {
  theme: Theme;
  vocabulary: ObservablePublicVocabulary;
  showLink: ShowLink;
}

/** The definitions of a found word in full, and whom to thank for them. */
export function PublicEntry({ theme, vocabulary, showLink }: Props) {
  const screenLayout = useWindowDimensions();
  const { vocabularyTerm, definitions, attributions } = vocabulary;
  return (
    <>
      {definitions.map((definition) => (
        <DefinitionDetails
          key={definition.definitionId}
          theme={theme}
          screenLayout={screenLayout}
          definition={definition}
          term={vocabularyTerm}
          isCompact
        />
      ))}
      {attributions.length > 0 ? (
        <DefaultText kind="small">
          <Attributions theme={theme} kind="small" attributions={attributions} showLink={showLink} />
        </DefaultText>
      ) : null}
    </>
  );
}
