/*
 * Describes the word book form to the screen framework: its model, delegate, top bar, back
 * handling and view. The model comes from the passed parameters and is given to the delegate, and
 * the view receives both. The presence of a category decides between editing and creating.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { CategoryScreenFactory } from "../../categories/CategoryScreenFactory";
import { AddWordBookDelegate } from "../../library/AddWordBookDelegate";
import { TermPictureDelegate } from "../../terms/pictures/TermPictureDelegate";
import { categoryBoxStrings } from "../categoryBoxStrings";
import { AddWordBookScreen } from "./AddWordBookScreen";
import { type AddWordBookParams, AddWordBookScreenDelegate } from "./AddWordBookScreenDelegate";
import { ObservableAddWordBookScreen } from "./ObservableAddWordBookScreen";

const name = ScreenName.ADD_WORDBOOK_CONTAINER;

/**
 * Merged into the framework's interface, which ties this screen name to its parameters, so that
 * they can be checked by type.
 */
declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ADD_WORDBOOK_CONTAINER]: AddWordBookParams;
  }
}

export const AddWordBookContainer = defineScreen({
  name,
  topBarID: "ADD_WORDBOOK_CONTAINER_TOP_BAR",
  factory: CategoryScreenFactory<AddWordBookParams>,
  // Without a category the model starts with an empty name and the first built-in cover.
  model: ({ passedProps }) => new ObservableAddWordBookScreen(passedProps.category),
  delegate: ({
    passedProps,
    eventBus,
    screenFactory,
    observableScreen,
    navigatorDelegate,
    dialogDelegate,
    rootStore,
  }) => {
    return new AddWordBookScreenDelegate(
      observableScreen,
      rootStore.setStore,
      new AddWordBookDelegate(eventBus, rootStore.userStore),
      new TermPictureDelegate(
        eventBus,
        rootStore.userStore,
        screenFactory.createActionMenuDelegate(),
        new RequestDialogs(dialogDelegate),
        navigatorDelegate,
      ),
      dialogDelegate,
      navigatorDelegate,
      passedProps,
    );
  },
  // `close` can be passed as it stands because it is an arrow property of the delegate.
  topBar: ({ passedProps, screenDelegate }) =>
    new ObservableTitleTopBar({
      title: passedProps.category ? categoryBoxStrings.editTitle : strings.Create_Wordbook,
      left: createBackButton(screenDelegate.close),
    }),
  // Going back takes the same way as the button in the top bar, so the caller's `onClose` runs in
  // both cases.
  onBack: ({ screenDelegate }) => {
    screenDelegate.close();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <AddWordBookScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
