import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { getMeaningLanguage } from "@/state/set/getMeaningLanguage";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { loadWhileLeafing } from "./loadWhileLeafing";
import { ObservableTermDetailScreen } from "./ObservableTermDetailScreen";
import { TermDetailScreen } from "./TermDetailScreen";
import { type TermDetailParams, TermDetailScreenFactory } from "./TermDetailScreenFactory";
import { TermDetailScreenIds as Ids } from "./TermDetailScreenIds";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.TERM_DETAIL_SCREEN]: TermDetailParams;
  }
}

export const TermDetailScreenContainer = defineScreen({
  name: ScreenName.TERM_DETAIL_SCREEN,
  styles: createScreenStyles(SecondaryScreenStyle, ScreenName.TERM_DETAIL_SCREEN, { testID: Ids.TOP_BAR }),
  factory: TermDetailScreenFactory,
  model: ({ componentId, passedProps: { vocabulary, vocabularyList, index } }) =>
    new ObservableTermDetailScreen(componentId, vocabulary, vocabularyList, index),
  delegate: ({ props, passedProps, eventBus, screenFactory, observableScreen }) => ({
    term: screenFactory.createScreenDelegate(observableScreen, passedProps.onBack),
    speaker: createTermSpeaker(props, eventBus, screenFactory),
  }),
  topBar: ({ screenDelegate }) => {
    const icon = { light: "more-vertical", dark: "more-vertical" } as const;
    const menu = new ObservableTopBarButton(Ids.ACTION_BTN, null, null, screenDelegate.term.showMenu, icon);
    menu.label = strings.wordCardSettings;

    return new ObservableTitleTopBar("", createBackButton(screenDelegate.term.back), menu);
  },
  onMount: ({ observer, passedProps, observableScreen, screenDelegate }) => {
    screenDelegate.term.setup();
    if (passedProps.loadMore) loadWhileLeafing(observer, observableScreen, passedProps.loadMore);
  },
  onBack: ({ screenDelegate }) => {
    screenDelegate.term.back();
    return true;
  },
  view: ({ props, passedProps, observableScreen, screenDelegate }) => (
    <TermDetailScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.term}
      speaker={screenDelegate.speaker}
      languages={{
        learning: props.rootStore.setStore.currentSet?.learningLanguageCode ?? "",
        meaning: getMeaningLanguage(props.rootStore),
      }}
      hiddenControlButton={passedProps.hiddenControlButton === true}
    />
  ),
});
