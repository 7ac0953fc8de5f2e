/*
 * Previews a term with the same cards that show it elsewhere: the term first, then a card for each
 * definition, and a tip at the end. As an observer it follows edits to the vocabulary it is given.
 */
import { observer } from "mobx-react-lite";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import type { Layout } from "@/ui-framework/styles/Layout";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { termStrings } from "../termStrings";
import { DefinitionCard } from "./DefinitionCard";
import { TermCard } from "./TermCard";

interface Props {
  screenLayout: Layout;
  vocabulary: ObservableVocabulary;
}

/** A term as it will look once it is saved. */
export const TermPreview = observer(function TermPreview({ screenLayout, vocabulary }: Props) {
  // The hook has to run before the early return below, so that each render calls the same hooks.
  const { text, secondaryText } = usePalette();
  // Without a term nothing else is shown, even if definitions have been filled in already.
  if (!vocabulary.vocabularyTerm) return <StateView kind="empty" text={termStrings.emptyPreview} />;
  // In the tip, asterisks enclose what is bold: "a *b* c" splits into "a ", "b" and " c", and the
  // parts at odd places are the bold ones. This needs the asterisks to come in pairs.
  return (
    <>
      <TermCard vocabulary={vocabulary} />
      {vocabulary.definitions.map((definition) => (
        <DefinitionCard
          key={definition.definitionId}
          screenLayout={screenLayout}
          definition={definition}
          term={vocabulary.vocabularyTerm}
        />
      ))}
      <DefaultText kind="note" style={{ textAlign: "center", color: secondaryText }}>
        {termStrings.previewTip.split("*").map((part, index) =>
          index % 2 ? (
            <DefaultText key={part} kind="note" style={{ fontWeight: "700", color: text }}>
              {part}
            </DefaultText>
          ) : (
            part
          ),
        )}
      </DefaultText>
    </>
  );
});
