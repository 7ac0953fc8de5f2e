import { observer } from "mobx-react-lite";
import { AiPage } from "../shared/AiPage";
import { WordAi } from "../shared/WordAi";
import type { AiExplainScreenDelegate } from "./AiExplainScreenDelegate";
import { ExplanationBlock } from "./ExplanationBlock";
import type { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";
import { TranslationBlock } from "./TranslationBlock";
import { TranslationOptions } from "./TranslationOptions";

interface Props {
  observableScreen: ObservableAiExplainScreen;
  screenDelegate: AiExplainScreenDelegate;
}

export const AiExplainScreen = observer(function AiExplainScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { originText, txtPhonetic, activeBook } = observableScreen;
  const parts = { observableScreen, screenDelegate };
  return (
    <AiPage
      testID="AI_EXPLAIN_SCREEN"
      observableScreen={observableScreen}
      selectedCategory={activeBook.selectedCategory}
      selectCategory={screenDelegate.selectCategory}
    >
      <WordAi
        text={originText}
        phonetic={txtPhonetic}
        isSpeaking={screenDelegate.speaker.part === "text"}
        speakText={() => screenDelegate.speakText("text", originText)}
        onClick={screenDelegate.goToWordHunt}
      />
      <ExplanationBlock {...parts} />
      {screenDelegate.hasTranslation ? <TranslationBlock {...parts} /> : null}
      <TranslationOptions {...parts} />
    </AiPage>
  );
});
