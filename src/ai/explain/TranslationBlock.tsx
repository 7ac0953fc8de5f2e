import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { Chip } from "@/ui-framework/controls/Chip";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";
import { AddDefinition } from "../shared/AddDefinition";
import { AiBlock } from "../shared/AiBlock";
import { DefinitionView } from "../shared/DefinitionView";
import type { ExplainBlockProps } from "./AiExplainScreen";
import { AiExplainScreenIds } from "./AiExplainScreenIds";

const TABS = ["google", "AI"] as const;

/** What is explained above, in the learner's own language, by the translator of their choice. */
export const TranslationBlock = observer(function TranslationBlock(props: ExplainBlockProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { aiTransState, aiExplainState, translation } = observableScreen;
  // Without an explanation there is nothing to translate, and above it says why.
  if (!aiExplainState.text) return null;
  return (
    <>
      <DefinitionView
        theme={theme}
        label={aiStrings.translation}
        text={translation}
        isSpeaking={screenDelegate.speaker.part === "translation"}
        speakText={() => screenDelegate.speakText("translation", translation, true)}
      >
        <View role="radiogroup" style={styles.tabs}>
          {TABS.map((tab) => (
            <Chip
              key={tab}
              testID={`AI_TAB_${tab}`}
              theme={theme}
              text={baseConstants.AI_TABS[tab]}
              isSelected={tab === aiTransState.tab}
              onPress={tab === aiTransState.tab ? undefined : screenDelegate.onChangeTab}
            />
          ))}
        </View>
      </DefinitionView>
      <AiBlock
        testID={AiExplainScreenIds.TRANSLATION}
        theme={theme}
        isLoading={aiTransState.isLoading}
        isError={aiTransState.isError}
        onTryAgain={screenDelegate.translateShown}
      >
        <DefaultText kind="body" style={{ color: getPalette(theme).text }}>
          {translation || aiStrings.noTranslation}
        </DefaultText>
        {translation ? (
          <AddDefinition
            testID={AiExplainScreenIds.SAVE_TRANSLATION_BTN}
            theme={theme}
            isAdded={screenDelegate.checkAdded(translation)}
            addWord={() => screenDelegate.addWord(translation)}
          />
        ) : null}
      </AiBlock>
    </>
  );
});

const styles = StyleSheet.create({ tabs: { flexDirection: "row", gap: 8 } });
