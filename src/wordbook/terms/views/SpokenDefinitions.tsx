/*
 * Lists the meanings of a term as cards, each with its own button to hear it. All buttons share
 * one speaker, and the definition's id tells them apart.
 */
import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import type { TermSpeaker } from "@/state/speech/TermSpeaker";
import { getSourceLanguage } from "@/state/terms/getSourceLanguage";
import type { Layout } from "@/ui-framework/styles/Layout";
import { DefinitionCard } from "./DefinitionCard";
import { TermDetailPronunciation } from "./TermDetailPronunciation";

interface Props {
  screenLayout: Layout;
  /**
   * Takes its element type from the card, so the two can't drift apart.
   */
  definitions: readonly ComponentProps<typeof DefinitionCard>["definition"][];
  term: string;
  speaker: TermSpeaker;
  /** Of the meanings whose source doesn't tell it. */
  languageCode: string;
}

/** The meanings of a term, each with a button that reads it aloud. */
export const SpokenDefinitions = observer(function SpokenDefinitions(props: Props) {
  const { screenLayout, definitions, term, speaker, languageCode } = props;
  // The id given to speakText must equal the button's speakKey, or the button wouldn't light up
  // while its meaning is read. The language is that of the definition's source; when this gives
  // null or undefined, languageCode steps in.
  return definitions.map((definition) => (
    <DefinitionCard
      key={definition.definitionId}
      screenLayout={screenLayout}
      definition={definition}
      term={term}
      right={
        <TermDetailPronunciation
          speaker={speaker}
          speakKey={definition.definitionId}
          onPress={() =>
            speaker.speakText(
              definition.plainMeaning,
              getSourceLanguage(definition.source) ?? languageCode,
              definition.definitionId,
            )
          }
        />
      }
    />
  ));
});
