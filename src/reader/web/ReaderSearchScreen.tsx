import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableReaderSearchScreen } from "./ObservableReaderSearchScreen";
import { ReaderSearchScreenFactory } from "./ReaderSearchScreenFactory";
import { ReaderSearchScreen } from "./views/ReaderSearchScreen";

export const ReaderSearchScreenContainer = defineScreen({
  name: ScreenName.READER_SEARCH_SCREEN,
  factory: ReaderSearchScreenFactory,
  model: ({ passedProps: { site, topicContent } }) =>
    new ObservableReaderSearchScreen(Boolean(topicContent?.url || site?.url)),
  delegate: ({ screenFactory, observableScreen }) => screenFactory.createScreenDelegate(observableScreen),
  view: ReaderSearchScreen,
  onMount: ({ screenDelegate, passedProps }) => screenDelegate.init(passedProps),
  onAppear: ({ screenDelegate }) => screenDelegate.canStartTime(),
  onDisappear: ({ screenDelegate }) => screenDelegate.stopTime(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stopTime(),
  onBack: ({ screenDelegate }) => {
    screenDelegate.back();
    return true;
  },
});
