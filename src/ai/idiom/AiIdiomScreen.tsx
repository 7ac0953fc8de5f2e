import { observer } from "mobx-react-lite";
import type { Theme } from "@/core/enums/Theme";
import type { ObservableThemeStore } from "@/core/stores/ObservableThemeStore";
import { AiPage } from "../shared/AiPage";
import type { AiIdiomScreenDelegate } from "./AiIdiomScreenDelegate";
import { AiIdiomScreenIds } from "./AiIdiomScreenIds";
import { IdiomTabs } from "./IdiomTabs";
import type { ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";
import { SourceTextView } from "./SourceTextView";

interface Props {
  themeStore: ObservableThemeStore;
  observableScreen: ObservableAiIdiomScreen;
  screenDelegate: AiIdiomScreenDelegate;
}

export interface IdiomBlockProps extends Omit<Props, "themeStore"> {
  theme: Theme;
}

export const AiIdiomScreen = observer(function AiIdiomScreen(props: Props) {
  const { themeStore, observableScreen, screenDelegate } = props;
  const { theme } = themeStore;
  const { originText, aiIdiomState, activeBook } = observableScreen;
  return (
    <AiPage
      testID={AiIdiomScreenIds.SCREEN}
      theme={theme}
      observableScreen={observableScreen}
      wbSelected={activeBook.wbSelected}
      selectWb={screenDelegate.selectWb}
    >
      <SourceTextView
        theme={theme}
        explain={originText}
        idiom={aiIdiomState.idiom}
        isSpeaking={screenDelegate.speaker.part === "source"}
        speakText={() => screenDelegate.speakText("source", originText)}
        isLoading={aiIdiomState.isIdiomLoading}
        isError={aiIdiomState.isIdiomError}
        onTryAgain={screenDelegate.getIdiomChatApi}
      />
      <IdiomTabs theme={theme} observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </AiPage>
  );
});
