import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { aiStrings } from "../aiStrings";
import { AiExplainScreen } from "./AiExplainScreen";
import { AiExplainScreenFactory } from "./AiExplainScreenFactory";
import { AiExplainScreenIds } from "./AiExplainScreenIds";
import { ObservableAiExplainScreen } from "./ObservableAiExplainScreen";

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
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.AI_EXPLAIN_SCREEN, {
    testID: AiExplainScreenIds.TOP_BAR,
  }),
  topBar: ({ navigatorDelegate, screenDelegate }) => {
    const globe = { light: "globe", dark: "globe" } as const;
    const dictionaries = new ObservableTopBarButton(
      "WEB_DICTIONARY_BTN",
      null,
      null,
      screenDelegate.goToListOnlineTranslate,
      globe,
    );
    dictionaries.label = aiStrings.moreDictionaries;
    const back = createBackButton(() => navigatorDelegate.dismissScreen());
    return new ObservableTitleTopBar("", back, dictionaries, false, 0, "AI_Explain");
  },
  factory: AiExplainScreenFactory<Params>,
  model: ({ componentId, passedProps: { text, context = "" } }) =>
    new ObservableAiExplainScreen(componentId, text, context),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: AiExplainScreen,
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  onDisappear: ({ screenDelegate }) => screenDelegate.speaker.stop(),
  onUnmount: ({ screenDelegate }) => screenDelegate.speaker.stop(),
});
