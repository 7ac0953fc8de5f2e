import { ScreenName } from "@/core/enums/ScreenName";
import { WordStoreSettingsDelegate } from "@/state/settings/WordStoreSettingsDelegate";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import type { PublicSet } from "../sagas/libraryAnswers";
import { AddedWords } from "../words/AddedWords";
import { PublicWordFactory } from "../words/PublicWordFactory";
import { ObservablePublicLibrarySetDetailScreen } from "./ObservablePublicLibrarySetDetailScreen";
import { PublicSetDetailScreen } from "./PublicSetDetailScreen";
import { PublicSetDetailScreenDelegate } from "./PublicSetDetailScreenDelegate";
import { PublicSetDetailScreenIds as Ids } from "./PublicSetDetailScreenIds";

const name = ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN;

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN]: { publicSet: PublicSet };
  }
}

export const PublicSetDetailScreenContainer = defineScreen({
  name,
  styles: createScreenStyles(SecondaryScreenStyle, name, { testID: Ids.TOP_BAR }),
  factory: PublicWordFactory<{ publicSet: PublicSet }>,
  model: ({ componentId, props, eventBus, passedProps: { publicSet } }) =>
    new ObservablePublicLibrarySetDetailScreen(
      componentId,
      publicSet,
      new AddedWords(eventBus, props.rootStore.setStore),
    ),
  delegate: ({ props, eventBus, screenFactory, observableScreen, navigatorDelegate }) => ({
    set: new PublicSetDetailScreenDelegate(
      eventBus,
      observableScreen,
      props.rootStore,
      screenFactory.createAddPublicWordDelegate(),
      screenFactory.createActionMenuDelegate(),
      screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES),
      navigatorDelegate,
    ),
    menu: screenFactory.createPublicVocabularyActionMenuDelegate(),
    speaker: createTermSpeaker(props, eventBus, screenFactory),
  }),
  title: ({ passedProps }) => passedProps.publicSet.name,
  onMount: ({ observer, screenDelegate }) => screenDelegate.set.start(observer),
  onAppear: ({ screenDelegate }) => screenDelegate.set.onAppear(),
  onDisappear: ({ screenDelegate }) => screenDelegate.set.putTutorialOff(),
  view: ({ props, observableScreen, screenDelegate }) => (
    <PublicSetDetailScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.set}
      menu={screenDelegate.menu}
      speaker={screenDelegate.speaker}
      learningLanguageCode={props.rootStore.setStore.currentSet?.learningLanguageCode ?? ""}
      wordStoreSetting={new WordStoreSettingsDelegate(props.rootStore.userStore).getCurrentSettings()}
    />
  ),
});
