/*
 * Lists the compact details of each definition of a word, followed by one small line of
 * attributions whose links open through showLink. Without attributions that line is left out, and
 * without definitions nothing stands above it.
 */
import { useWindowDimensions } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import type { ShowLink } from "@/ui-framework/links/createShowLink";
import { Attributions } from "../../terms/dictionary/Attributions";
import { DefinitionDetails } from "../../terms/views/DefinitionDetails";
import type { ObservablePublicVocabulary } from "./ObservablePublicVocabulary";

interface Props {
  vocabulary: ObservablePublicVocabulary;
  showLink: ShowLink;
}

/** The definitions of a found word in full, and whom to thank for them. */
export function PublicEntry({ vocabulary, showLink }: Props) {
  // The hook draws the entry again when the window changes size, for example on rotation, so the
  // definitions get the new measures.
  const screenLayout = useWindowDimensions();
  const { vocabularyTerm, definitions, attributions } = vocabulary;
  return (
    <>
      {definitions.map((definition) => (
        <DefinitionDetails
          key={definition.definitionId}
          screenLayout={screenLayout}
          definition={definition}
          term={vocabularyTerm}
          isCompact
        />
      ))}
      {attributions.length > 0 ? (
        <DefaultText kind="small">
          <Attributions kind="small" attributions={attributions} showLink={showLink} />
        </DefaultText>
      ) : null}
    </>
  );
}
