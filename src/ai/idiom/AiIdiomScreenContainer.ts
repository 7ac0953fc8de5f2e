/*
 * Registers the idiom screen with its view and factory kept in modules of their own. The passed
 * params make the model, the factory makes the delegate for that model, and mounting calls `init`
 * to start the requests.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { aiStrings } from "../aiStrings";
import { AiIdiomScreen } from "./AiIdiomScreen";
import { AiIdiomScreenFactory } from "./AiIdiomScreenFactory";
import { ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";

interface Params {
  text: string;
  /** Taken from every opener; a whole sentence needs none. */
  context?: string;
  /** Language codes, in place of the learner's. */
  from?: string;
  to?: string;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.AI_IDIOM_SCREEN]: Params;
  }
}

export const AiIdiomScreenContainer = defineScreen({
  name: ScreenName.AI_IDIOM_SCREEN,
  topBarID: "THEME_TOP_BAR",
  title: () => aiStrings.idioms,
  factory: AiIdiomScreenFactory<Params>,
  // Only the text and the languages reach the model; a missing language is stored as an empty
  // string.
  model: ({ passedProps: { text, from = "", to = "" } }) => new ObservableAiIdiomScreen(text, from, to),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: AiIdiomScreen,
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  // Stopping here as well as on unmount also covers a screen that is hidden but still mounted.
  onDisappear: ({ screenDelegate }) => screenDelegate.speaker.stop(),
  onUnmount: ({ screenDelegate }) => screenDelegate.speaker.stop(),
});
