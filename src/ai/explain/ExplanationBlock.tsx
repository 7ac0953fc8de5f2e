/*
 * Shows the explanation or its simpler version, with buttons to switch between them, to have the
 * text spoken and to save it as a definition. It is an observer, so it renders again when the
 * model changes what it has read. Learners who have turned the English meaning off see it only
 * while no translation can take its place.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { LookupText } from "@/dictionary/views/LookupText";
import { Button } from "@/ui-framework/controls/Button";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { AddDefinition } from "../shared/AddDefinition";
import { AiBlock } from "../shared/AiBlock";
import { DefinitionView } from "../shared/DefinitionView";
import type { ExplainBlockProps } from "./AiExplainScreenDelegate";

/** The explanation with its example, or the simpler version. */
export const ExplanationBlock = observer(function ExplanationBlock(props: ExplainBlockProps) {
  const { observableScreen, screenDelegate } = props;
  const { originText, aiExplainState } = observableScreen;
  const { text, exam, isMakeItSimple, isLoading, isError } = aiExplainState;
  const { text: color, secondaryText } = usePalette();
  const { showEnglishMeaning, hasTranslation } = screenDelegate;
  // A translation that is still loading counts too, so the explanation does not flash up before
  // it. If the translation fails, both conditions are false and the explanation comes back.
  const isTranslated = observableScreen.translation !== "" || observableScreen.aiTransState.isLoading;
  // It gives way to its translation only: the learner is never left with nothing.
  const isHidden = !showEnglishMeaning && hasTranslation && isTranslated && text !== "";
  // While hidden, the upper part stays with an empty text, so the learner can still switch
  // versions. The example belongs to the full explanation and is left out beside the simpler one.
  // Saving takes the version on show.
  return (
    <>
      <DefinitionView
        text={isHidden ? "" : text}
        isSpeaking={screenDelegate.speaker.part === "explanation"}
        speakText={() => screenDelegate.speakText("explanation", text)}
      >
        <Button
          testID="MAKE_IT_SIMPLE_BTN"
          kind="outline"
          size={ButtonSize.SMALL}
          text={isMakeItSimple ? strings.Show_original : strings.Make_it_simple}
          onPress={isMakeItSimple ? screenDelegate.onShowOrigin : screenDelegate.onMakeItSimple}
        />
      </DefinitionView>
      {isHidden ? null : (
        <AiBlock
          testID="AI_EXPLANATION"
          isLoading={isLoading}
          isError={isError}
          onTryAgain={screenDelegate.onTryAgain}
        >
          <LookupText text={text} word={originText} style={{ color }} />
          {exam && !isMakeItSimple ? (
            <LookupText text={exam} word={originText} style={{ ...styles.example, color: secondaryText }} />
          ) : null}
          {text ? (
            <AddDefinition
              testID="SAVE_BTN"
              isAdded={screenDelegate.checkAdded(text)}
              addWord={() => screenDelegate.addWord(text)}
            />
          ) : null}
        </AiBlock>
      )}
    </>
  );
});

/**
 * Only the slant is fixed here; the colour depends on the palette and is added while rendering.
 */
const styles = StyleSheet.create({ example: { fontStyle: "italic" } });
