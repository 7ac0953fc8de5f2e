/*
 * Draws the two tabs under the source text, with a header to hear or translate the open one and a
 * card with its text. All of it follows one answer, the one that belongs to the open tab, and
 * `shownText` is either its text or its translation. That same string is displayed, spoken and
 * saved, so the three cannot differ. Presses go to the delegate, whose changes to the model draw
 * the component again.
 */
import { observer } from "mobx-react-lite";
import { View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { LookupText } from "@/dictionary/views/LookupText";
import { Button } from "@/ui-framework/controls/Button";
import { TextTabs } from "@/ui-framework/controls/TextTabs";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { aiStrings } from "../aiStrings";
import { AddDefinition } from "../shared/AddDefinition";
import { AiBlock } from "../shared/AiBlock";
import { DefinitionView } from "../shared/DefinitionView";
import type { AiIdiomScreenDelegate } from "./AiIdiomScreenDelegate";
import type { ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";

interface IdiomBlockProps {
  observableScreen: ObservableAiIdiomScreen;
  screenDelegate: AiIdiomScreenDelegate;
}

/** The text in other words and its grammar, each with its translation. */
export const IdiomTabs = observer(function IdiomTabs(props: IdiomBlockProps) {
  const { observableScreen, screenDelegate } = props;
  const { text } = usePalette();
  // Reading these during render is what makes the observer follow them. `answer` and `shownText`
  // are computed from `tab` and `isTrans`, so a change of tab swaps them together.
  const { tab, answer, isTrans, shownText } = observableScreen.aiAiIdiomTransState;
  // Names the AI's own text; while the translation is shown, its label takes this one's place.
  const label = tab === "Meaning" ? aiStrings.meaning : aiStrings.grammar;
  // The translate button waits for the text, since turning an empty answer would show an empty
  // translation. A pending translation counts as loading only while it is the side shown, so
  // turning back brings the original at once. Trying again calls fillTab, which asks for the open
  // tab.
  return (
    <View>
      <TextTabs
        tabs={[
          { key: "Meaning", text: aiStrings.meaning, testID: "AI_TAB_MEANING" },
          { key: "Adv_Grammar", text: aiStrings.grammar, testID: "AI_TAB_GRAMMAR" },
        ]}
        selected={tab}
        onSelect={screenDelegate.onChangeTab}
      />
      <DefinitionView
        label={isTrans ? aiStrings.translation : label}
        text={shownText}
        isSpeaking={screenDelegate.speaker.part === "tab"}
        speakText={() => screenDelegate.speakText("tab", shownText)}
      >
        {answer.text ? (
          <Button
            testID="TRANSLATE_TAB_BTN"
            kind="outline"
            size={ButtonSize.SMALL}
            text={isTrans ? strings.Show_original : aiStrings.translate}
            onPress={screenDelegate.onTranslateCurTab}
          />
        ) : null}
      </DefinitionView>
      <AiBlock
        testID="AI_TAB_ANSWER"
        isLoading={answer.isLoading || (isTrans && answer.isTransLoading)}
        isError={answer.isError}
        onTryAgain={screenDelegate.fillTab}
      >
        <LookupText text={shownText} style={{ color: text }} />
        {shownText ? (
          <AddDefinition
            testID="SAVE_BTN"
            isAdded={screenDelegate.checkAdded(shownText)}
            addWord={() => screenDelegate.addWord(shownText)}
          />
        ) : null}
      </AiBlock>
    </View>
  );
});
