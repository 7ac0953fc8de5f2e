import { StyleSheet } from "react-native";
import { strings } from "@/core/strings/strings";
import { Card } from "@/ui-framework/controls/Card";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import { AiBlock } from "../shared/AiBlock";
import { DefinitionView } from "../shared/DefinitionView";
import { cutAtPhrases } from "./cutAtPhrases";
import { HighLightText } from "./HighLightText";

interface Props {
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
  const { explain, idiom, isSpeaking, speakText, isLoading, isError, onTryAgain } = props;
  const { note } = usePalette();
  const hasMarks = cutAtPhrases(explain, idiom).some(({ isPhrase }) => isPhrase);
  const source = <HighLightText text={explain} phrases={idiom} />;
  return (
    <>
      <DefinitionView
        label={strings.sourceText}
        text={explain}
        isSpeaking={isSpeaking}
        speakText={speakText}
      />
      {isError ? <Card style={styles.plain}>{source}</Card> : null}
      <AiBlock isLoading={isLoading} isError={isError} onTryAgain={onTryAgain}>
        {source}
        <DefaultText kind="note" style={{ color: note }}>
          {hasMarks ? aiStrings.tapPhrase : aiStrings.noPhrases}
        </DefaultText>
      </AiBlock>
    </>
  );
}

const styles = StyleSheet.create({ plain: { padding: 16 } });
