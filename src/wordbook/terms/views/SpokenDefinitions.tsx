import { observer } from "mobx-react-lite";
import type { ComponentProps } from "react";
import type { Theme } from "@/core/enums/Theme";
import type { Layout } from "@/ui-framework/styles/Layout";
import { SpeakerButton } from "../speech/SpeakerButton";
import type { TermSpeaker } from "../speech/TermSpeaker";
import { DefinitionCard } from "./DefinitionCard";

interface Props {
  theme: Theme;
  screenLayout: Layout;
  definitions: readonly ComponentProps<typeof DefinitionCard>["definition"][];
  speaker: TermSpeaker | undefined;
  languageCode: string;
}

/** The meanings of a term, each with a button that reads it aloud. */
export const SpokenDefinitions = observer(function SpokenDefinitions(props: Props) {
  const { theme, screenLayout, definitions, speaker, languageCode } = props;
  return definitions.map((definition) => (
    <DefinitionCard
      key={definition.definitionId}
      theme={theme}
      screenLayout={screenLayout}
      definition={definition}
      right={
        <SpeakerButton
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
