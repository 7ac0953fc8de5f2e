/*
 * Draws the translation of the explanation: a header with a speaker and two chips that choose the
 * translator, then a card with the result. The chosen tab and its loading and error flags come
 * from aiTransState, while the string itself is read from the screen's model as `translation`.
 * Presses go to the delegate, and since the component is an observer, changes to the observables
 * read here draw it again.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import { AddDefinition } from "../shared/AddDefinition";
import { AiBlock } from "../shared/AiBlock";
import { DefinitionView } from "../shared/DefinitionView";
import type { ExplainBlockProps } from "./AiExplainScreenDelegate";

/**
 * Sets the order of the chips. `as const` keeps the two literal types, so that each entry can
 * index AI_TABS and be compared with `tab`.
 */
const TABS = ["google", "AI"] as const;

/** What is explained above, in the learner's own language, by the translator of their choice. */
export const TranslationBlock = observer(function TranslationBlock(props: ExplainBlockProps) {
  const { observableScreen, screenDelegate } = props;
  // This hook has to run before the early return below, since React needs the same hooks in every
  // render.
  const { text } = usePalette();
  const { aiTransState, aiExplainState, translation } = observableScreen;
  // Without an explanation there is nothing to translate, and above it says why.
  if (!aiExplainState.text) return null;
  // The selected chip gets no onPress, so onChangeTab is called only for a real change. An empty
  // translation still has its card, with a note inside, but no save button, so no empty definition
  // is added from here.
  return (
    <>
      <DefinitionView
        label={aiStrings.translation}
        text={translation}
        isSpeaking={screenDelegate.speaker.part === "translation"}
        speakText={() => screenDelegate.speakText("translation", translation)}
      >
        <View role="radiogroup" style={styles.tabs}>
          {TABS.map((tab) => (
            <Chip
              key={tab}
              testID={`AI_TAB_${tab}`}
              text={baseConstants.AI_TABS[tab]}
              isSelected={tab === aiTransState.tab}
              onPress={tab === aiTransState.tab ? undefined : screenDelegate.onChangeTab}
            />
          ))}
        </View>
      </DefinitionView>
      <AiBlock
        testID="AI_TRANSLATION"
        isLoading={aiTransState.isLoading}
        isError={aiTransState.isError}
        onTryAgain={screenDelegate.translateShown}
      >
        <DefaultText kind="body" style={{ color: text }}>
          {translation || aiStrings.noTranslation}
        </DefaultText>
        {translation ? (
          <AddDefinition
            testID="SAVE_TRANSLATION_BTN"
            isAdded={screenDelegate.checkAdded(translation)}
            addWord={() => screenDelegate.addWord(translation)}
          />
        ) : null}
      </AiBlock>
    </>
  );
});

const styles = StyleSheet.create({ tabs: { flexDirection: "row", gap: 8 } });
