import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { LookupText } from "@/dictionary/views/LookupText";
import { Button } from "@/ui-framework/controls/Button";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";
import { AddDefinition } from "../shared/AddDefinition";
import { AiBlock } from "../shared/AiBlock";
import { DefinitionView } from "../shared/DefinitionView";
import type { IdiomBlockProps } from "./AiIdiomScreen";
import { AiIdiomScreenIds } from "./AiIdiomScreenIds";

/** The text in other words and its grammar, each with its translation. */
export const IdiomTabs = observer(function IdiomTabs(props: IdiomBlockProps) {
  const { theme, observableScreen, screenDelegate } = props;
  const { tab, answer, isTrans, shownText } = observableScreen.aiAiIdiomTransState;
  const label = tab === "Meaning" ? aiStrings.meaning : aiStrings.grammar;
  return (
    <View>
      <TextTabs
        theme={theme}
        tabs={[
          { key: "Meaning", text: aiStrings.meaning, testID: "AI_TAB_MEANING" },
          { key: "Adv_Grammar", text: aiStrings.grammar, testID: "AI_TAB_GRAMMAR" },
        ]}
        selected={tab}
        onSelect={screenDelegate.onChangeTab}
      />
      <DefinitionView
        theme={theme}
        label={isTrans ? aiStrings.translation : label}
        text={shownText}
        isSpeaking={screenDelegate.speaker.part === "tab"}
        speakText={() => screenDelegate.speakText("tab", shownText, isTrans)}
      >
        {answer.text ? (
          <Button
            testID={AiIdiomScreenIds.TRANSLATE_BTN}
            theme={theme}
            kind="outline"
            size={ButtonSize.SMALL}
            text={isTrans ? strings.Show_original : aiStrings.translate}
            onPress={screenDelegate.onTranslateCurTab}
          />
        ) : null}
      </DefinitionView>
      <AiBlock
        testID={AiIdiomScreenIds.ANSWER}
        theme={theme}
        isLoading={answer.isLoading || (isTrans && answer.isTransLoading)}
        isError={answer.isError}
        onTryAgain={screenDelegate.fillTab}
      >
        <LookupText text={shownText} style={{ color: getPalette(theme).text }} />
        {shownText ? (
          <AddDefinition
            testID={AiIdiomScreenIds.SAVE_BTN}
            theme={theme}
            isAdded={screenDelegate.checkAdded(shownText)}
            addWord={() => screenDelegate.addWord(shownText)}
          />
        ) : null}
      </AiBlock>
    </View>
  );
});
