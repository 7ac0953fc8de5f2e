import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SecondaryScreenStyle } from "@/ui-framework/styles/SecondaryScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { BankScreenFactory } from "../../bank/BankScreenFactory";
import { AddWordBookDelegate } from "../../library/AddWordBookDelegate";
import { TermPictureDelegate } from "../../terms/pictures/TermPictureDelegate";
import { boxStrings } from "../boxStrings";
import { AddWordBookScreen } from "./AddWordBookScreen";
import { type AddWordBookParams, AddWordBookScreenDelegate } from "./AddWordBookScreenDelegate";
import { ObservableAddWordBookScreen } from "./ObservableAddWordBookScreen";

const name = ScreenName.ADD_WORDBOOK_CONTAINER;

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ADD_WORDBOOK_CONTAINER]: AddWordBookParams;
  }
}

export const AddWordBookContainer = defineScreen({
  name,
  styles: createScreenStyles(SecondaryScreenStyle, name, { testID: "ADD_WORDBOOK_CONTAINER_TOP_BAR" }),
  factory: BankScreenFactory<AddWordBookParams>,
  model: ({ componentId, passedProps }) => new ObservableAddWordBookScreen(componentId, passedProps.category),
  delegate: ({ props, passedProps, eventBus, screenFactory, observableScreen, navigatorDelegate }) => {
    const { rootStore } = props;
    const dialogDelegate = screenFactory.createDialogDelegate(SecondaryScreenStyle.LIGHT_BOX_SCREEN_STYLES);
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
  topBar: ({ passedProps, screenDelegate }) =>
    new ObservableTitleTopBar(
      passedProps.category ? boxStrings.editTitle : strings.Create_Wordbook,
      createBackButton(screenDelegate.close),
      null,
    ),
  onBack: ({ screenDelegate }) => {
    screenDelegate.close();
    return true;
  },
  view: ({ observableScreen, screenDelegate }) => (
    <AddWordBookScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
  ),
});
