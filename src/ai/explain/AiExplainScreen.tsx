import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableThemeStore } from "@/core/stores/ObservableThemeStore";
import { AiPage } from "../shared/AiPage";
import { WordAi } from "../shared/WordAi";
import type { AiExplainScreenDelegate } from "./AiExplainScreenDelegate";
import { AiExplainScreenIds } from "./AiExplainScreenIds";
import { ExplanationBlock } from "./ExplanationBlock";
import type { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";
import { TranslationBlock } from "./TranslationBlock";
import { TranslationOptions } from "./TranslationOptions";

interface Props {
  themeStore: ObservableThemeStore;
  observableScreen: ObservableAiExplainScreen;
  screenDelegate: AiExplainScreenDelegate;
}

export interface ExplainBlockProps extends Omit<Props, "themeStore"> {
  theme: Theme;
}

export const AiExplainScreen = observer(function AiExplainScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { theme } = props.themeStore;
  const { originText, txtPhonetic, activeBook } = observableScreen;
  const parts = { theme, observableScreen, screenDelegate };
  return (
    <AiPage
      testID={AiExplainScreenIds.SCREEN}
      theme={theme}
      observableScreen={observableScreen}
      wbSelected={activeBook.wbSelected}
      selectWb={screenDelegate.selectWb}
    >
      <WordAi
        theme={theme}
        text={originText}
        phonetic={txtPhonetic}
        isSpeaking={screenDelegate.speaker.part === "text"}
        speakText={() => screenDelegate.speakText("text", originText)}
        onClick={screenDelegate.gotoWordhunt}
      />
      <ExplanationBlock {...parts} />
      {screenDelegate.hasTranslation ? <TranslationBlock {...parts} /> : null}
      <TranslationOptions {...parts} />
    </AiPage>
  );
});
