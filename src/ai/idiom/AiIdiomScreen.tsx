/*
 * Defines the idiom screen in one place: its params, model, delegate, view and lifecycle. The
 * params become an ObservableAiIdiomScreen, the delegate works on that model, and the view shows
 * the source text above the tabs with the AI's answers. Mounting starts the requests through
 * `init`, and their results reach the view through the model.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { aiStrings } from "../aiStrings";
import { AiPage } from "../shared/AiPage";
import { AiIdiomScreenDelegate } from "./AiIdiomScreenDelegate";
import { IdiomTabs } from "./IdiomTabs";
import { ObservableAiIdiomScreen } from "./ObservableAiIdiomScreen";
import { SourceTextView } from "./SourceTextView";

interface Params {
  text: string;
  /** Taken from every opener; a whole sentence needs none. */
  context?: string;
  /** Language codes, in place of the learner's. */
  from?: string;
  to?: string;
}

/**
 * Merges this screen's params into the shared ScreenParams interface, which ties the screen's name
 * to the type Params.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.AI_IDIOM_SCREEN]: Params;
  }
}

export const AiIdiomScreenContainer = defineScreen({
  name: ScreenName.AI_IDIOM_SCREEN,
  topBarID: "THEME_TOP_BAR",
  title: () => aiStrings.idioms,
  // Languages that the opener leaves out become empty strings, so `from` and `to` are strings
  // throughout the model. `context` is not handed on.
  model: ({ passedProps: { text, from = "", to = "" } }) => new ObservableAiIdiomScreen(text, from, to),
  delegate: (screen) => new AiIdiomScreenDelegate(screen),
  view: ({ observableScreen, screenDelegate }) => {
    const { originText, aiIdiomState } = observableScreen;
    return (
      <AiPage
        testID="AI_IDIOM_SCREEN"
        observableScreen={observableScreen}
        activeBookDelegate={screenDelegate.tools.saveWordDelegate.activeBookDelegate}
      >
        <SourceTextView
          explain={originText}
          idiom={aiIdiomState.idiom}
          isSpeaking={screenDelegate.speaker.part === "source"}
          speakText={() => screenDelegate.speakText("source", originText)}
          isLoading={aiIdiomState.isIdiomLoading}
          isError={aiIdiomState.isIdiomError}
          onTryAgain={screenDelegate.fetchIdiomChatApi}
        />
        <IdiomTabs observableScreen={observableScreen} screenDelegate={screenDelegate} />
      </AiPage>
    );
  },
  onMount: ({ screenDelegate }) => screenDelegate.init(),
  // Speech would otherwise go on after the learner has left for another screen.
  onDisappear: ({ screenDelegate }) => screenDelegate.speaker.stop(),
  onUnmount: ({ screenDelegate }) => screenDelegate.speaker.stop(),
});
