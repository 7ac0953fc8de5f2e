/*
 * Wires up the page of one ready-made word book without drawing it. The passed book becomes the
 * model, the screen factory supplies the helpers for adding words and for menus, and the view
 * passes model, helpers and settings on to PublicSetDetailScreen as props. The mount, appear and
 * disappear hooks go to the set delegate, which owns the fetch and the tutorial timer.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { createTermSpeaker } from "@/state/speech/createTermSpeaker";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import type { PublicSet } from "../sagas/libraryAnswers";
import { AddedWords } from "../words/AddedWords";
import { PublicWordFactory } from "../words/PublicWordFactory";
import { ObservablePublicLibrarySetDetailScreen } from "./ObservablePublicLibrarySetDetailScreen";
import { PublicSetDetailScreen } from "./PublicSetDetailScreen";
import { PublicSetDetailScreenDelegate } from "./PublicSetDetailScreenDelegate";

const name = ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN;

/**
 * Ties the screen name to the props that the factory, model and title below expect, so that they
 * agree on one shape.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.PUBLIC_SET_LIBRARY_DETAIL_SCREEN]: { publicSet: PublicSet };
  }
}

export const PublicSetDetailScreenContainer = defineScreen({
  name,
  topBarID: "PUBLIC_SET_DETAIL_TOP_BAR",
  factory: PublicWordFactory<{ publicSet: PublicSet }>,
  model: ({ eventBus, rootStore, passedProps: { publicSet } }) =>
    new ObservablePublicLibrarySetDetailScreen(publicSet, new AddedWords(eventBus, rootStore.setStore)),
  // Yields three helpers side by side. The hooks below use set alone, while menu and speaker are
  // there for the view to hand on.
  delegate: ({
    props,
    eventBus,
    screenFactory,
    observableScreen,
    navigatorDelegate,
    dialogDelegate,
    rootStore,
  }) => ({
    set: new PublicSetDetailScreenDelegate(
      eventBus,
      observableScreen,
      rootStore,
      screenFactory.createAddPublicWordDelegate(),
      screenFactory.createActionMenuDelegate(),
      dialogDelegate,
      navigatorDelegate,
    ),
    menu: screenFactory.createPublicVocabularyActionMenuDelegate(),
    speaker: createTermSpeaker(props, screenFactory),
  }),
  title: ({ passedProps }) => passedProps.publicSet.name,
  onMount: ({ observer, screenDelegate }) => screenDelegate.set.start(observer),
  onAppear: ({ screenDelegate }) => screenDelegate.set.onAppear(),
  // The counterpart of onAppear, which may have left a timer running.
  onDisappear: ({ screenDelegate }) => screenDelegate.set.putTutorialOff(),
  // The language and the setting are looked up here, so the page gets plain values and needs no
  // store.
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <PublicSetDetailScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate.set}
      menu={screenDelegate.menu}
      speaker={screenDelegate.speaker}
      learningLanguageCode={rootStore.setStore.currentSet?.learningLanguageCode ?? ""}
      wordStoreSetting={rootStore.userStore.settings.wordStoreSettings}
    />
  ),
});
