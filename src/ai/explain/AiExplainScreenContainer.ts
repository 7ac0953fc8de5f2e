/*
 * Defines the explain screen by way of a factory. The model is made from the passed props first,
 * the factory then makes the delegate for that model, and the lifecycle hooks drive the delegate:
 * init on mounting, silence on disappearing and unmounting.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { aiStrings } from "../aiStrings";
import { AiExplainScreen } from "./AiExplainScreen";
import { AiExplainScreenFactory } from "./AiExplainScreenFactory";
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
  topBarID: "THEME_TOP_BAR",
  topBar: ({ navigatorDelegate, screenDelegate }) => {
    const globe = { light: "globe", dark: "globe" } as const;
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
  // Without a context the model holds an empty string, which the delegate replaces by the text
  // when it asks for the explanation.
  model: ({ passedProps: { text, context = "" } }) => new ObservableAiExplainScreen(text, context),
  // The delegate receives the same model instance that was built above; with another one its
  // answers would not reach the view.
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: AiExplainScreen,
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  // Speech would otherwise depend on the unmounting to end it, which is a separate event.
  onDisappear: ({ screenDelegate }) => screenDelegate.speaker.stop(),
  onUnmount: ({ screenDelegate }) => screenDelegate.speaker.stop(),
});
