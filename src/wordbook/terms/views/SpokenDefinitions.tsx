import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import type { Theme } from "@/core/enums/Theme";
import type { Layout } from "@/ui-framework/styles/Layout";
import { TermDetailPronunciation } from "../speech/TermDetailPronunciation";
import type { TermSpeaker } from "../speech/TermSpeaker";
import { DefinitionCard } from "./DefinitionCard";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  definitions: readonly ComponentProps<typeof DefinitionCard>["definition"][];
  term: string;
  speaker: TermSpeaker | undefined;
  languageCode: string;
}

/** The meanings of a term, each with a button that reads it aloud. */
export const SpokenDefinitions = observer(function SpokenDefinitions(props: Props) {
  const { theme, screenLayout, definitions, term, speaker, languageCode } = props;
  return definitions.map((definition) => (
    <DefinitionCard
      key={definition.definitionId}
      theme={theme}
      screenLayout={screenLayout}
      definition={definition}
      term={term}
      right={
        <TermDetailPronunciation
          theme={theme}
          speaker={speaker}
          speakKey={definition.definitionId}
          onPress={(speaks) =>
            speaks.speakText(definition.plainMeaning, languageCode, definition.definitionId)
          }
        />
      }
    />
  ));
});
