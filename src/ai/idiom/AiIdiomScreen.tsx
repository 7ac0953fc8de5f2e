import { observer } from "mobx-react-lite";
import { AiPage } from "../shared/AiPage";
import type { AiIdiomScreenDelegate } from "./AiIdiomScreenDelegate";
import { IdiomTabs } from "./IdiomTabs";
import type { ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";
import { SourceTextView } from "./SourceTextView";

interface Props {
  observableScreen: ObservableAiIdiomScreen;
  screenDelegate: AiIdiomScreenDelegate;
}

export const AiIdiomScreen = observer(function AiIdiomScreen(props: Props) {
  const { observableScreen, screenDelegate } = props;
  const { originText, aiIdiomState, activeBook } = observableScreen;
  return (
    <AiPage
      testID="AI_IDIOM_SCREEN"
      observableScreen={observableScreen}
      selectedCategory={activeBook.selectedCategory}
      selectCategory={screenDelegate.selectCategory}
    >
      <SourceTextView
        explain={originText}
        idiom={aiIdiomState.idiom}
        isSpeaking={screenDelegate.speaker.part === "source"}
        speakText={() => screenDelegate.speakText("source", originText)}
        isLoading={aiIdiomState.isIdiomLoading}
        isError={aiIdiomState.isIdiomError}
        onTryAgain={screenDelegate.getIdiomChatApi}
      />
      <IdiomTabs observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </AiPage>
  );
});
