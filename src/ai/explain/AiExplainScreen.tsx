import { observer } from "mobx-react-lite";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { aiStrings } from "../aiStrings";
import { AiPage } from "../shared/AiPage";
import { AiScreenFactory } from "../shared/AiScreenFactory";
import { WordAi } from "../shared/WordAi";
import { AiExplainScreenDelegate } from "./AiExplainScreenDelegate";
import { ExplanationBlock } from "./ExplanationBlock";
import { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";
import { TranslationBlock } from "./TranslationBlock";
import { TranslationOptions } from "./TranslationOptions";

class AiExplainScreenFactory<Passed = object> extends AiScreenFactory<Passed> {
  createScreenDelegate(model: ObservableAiExplainScreen): AiExplainScreenDelegate {
    return new AiExplainScreenDelegate(model, this.createParts(model.activeBook));
  }
}

interface Props {
  observableScreen: ObservableAiExplainScreen;
  screenDelegate: AiExplainScreenDelegate;
}

const AiExplainScreen = observer(function AiExplainScreen(props: Props) {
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

interface Params {
  text: string;
  /** The sentence in which the text stood. */
  context?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.AI_EXPLAIN_SCREEN]: Params;
  }
}

export const AiExplainScreenContainer = defineScreen({
  name: ScreenName.AI_EXPLAIN_SCREEN,
  topBarID: "THEME_TOP_BAR",
  topBar: ({ navigatorDelegate, screenDelegate }) => {
    const dictionaries = new ObservableTopBarButton({
      testID: "WEB_DICTIONARY_BTN",
      icon: "globe",
      label: aiStrings.moreDictionaries,
      onPress: screenDelegate.goToListOnlineTranslate,
    });
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    return new ObservableTitleTopBar({ title: () => strings.AI_Explain, left: back, right: dictionaries });
  },
  factory: AiExplainScreenFactory<Params>,
  model: ({ passedProps: { text, context = "" } }) => new ObservableAiExplainScreen(text, context),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: AiExplainScreen,
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  onDisappear: ({ screenDelegate }) => screenDelegate.speaker.stop(),
  onUnmount: ({ screenDelegate }) => screenDelegate.speaker.stop(),
});
