import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";
import { AiBlock } from "../shared/AiBlock";
import { DefinitionView } from "../shared/DefinitionView";
import { HighLightText } from "./HighLightText";

interface Props {
  theme: Theme;
  explain: string;
  /** The phrases to be marked in it. */
  idiom: readonly string[];
  isSpeaking: boolean;
  speakText(): void;
  isLoading: boolean;
  isError: boolean;
  onTryAgain(): void;
}

/** The learner's text with its set phrases marked. */
export function SourceTextView(props: Props) {
  const { theme, explain, idiom, isSpeaking, speakText, isLoading, isError, onTryAgain } = props;
  return (
    <>
      <DefinitionView
        theme={theme}
        label={strings.sourceText}
        text={explain}
        isSpeaking={isSpeaking}
        speakText={speakText}
      />
      <AiBlock theme={theme} isLoading={isLoading} isError={isError} onTryAgain={onTryAgain}>
        <HighLightText theme={theme} text={explain} phrases={idiom} />
        <DefaultText kind="note" style={{ color: getPalette(theme).note }}>
          {idiom.length > 0 ? aiStrings.tapPhrase : aiStrings.noPhrases}
        </DefaultText>
      </AiBlock>
    </>
  );
}
