/*
 * Puts the account page together from its model, delegate, save bar and view, with saving and
 * going back both led to the delegate's saveInfo.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { createSaveBar } from "@/ui-framework/forms/createSaveBar";
import { FormScreenFactory } from "@/ui-framework/forms/FormScreenFactory";
import { RequestDialogs } from "@/ui-framework/forms/RequestDialogs";
import { ObservableSetUpAccountScreen } from "./ObservableSetUpAccountScreen";
import { SetUpAccountScreen } from "./SetUpAccountScreen";
import { SetUpAccountScreenDelegate } from "./SetUpAccountScreenDelegate";

export const SetUpAccountScreenContainer = defineScreen({
  name: ScreenName.SET_UP_ACCOUNT_SCREEN,
  factory: FormScreenFactory,
  kind: "page",
  // The model holds on to the user that is current when the screen opens and measures every edit
  // against it.
  model: ({ rootStore }) => new ObservableSetUpAccountScreen(rootStore.userStore.existingCurrentUser),
  delegate: ({ eventBus, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) =>
    new SetUpAccountScreenDelegate(
      eventBus,
      observableScreen,
      new RequestDialogs(dialogDelegate),
      navigatorDelegate,
      rootStore.userStore,
    ),
  topBar: ({ screenDelegate }) =>
    createSaveBar({
      title: () => strings.myAccount,
      onBack: screenDelegate.saveInfo,
      onSave: screenDelegate.saveInfo,
    }),
  // Nothing waits for the save here; saveInfo dismisses the screen when there is nothing to save
  // or once all is saved.
  onBack: ({ screenDelegate }) => {
    void screenDelegate.saveInfo();
    return true;
  },
  // The way to the security screen only pushes it: no save is started first.
  view: ({ observableScreen, screenDelegate, navigatorDelegate }) => (
    <SetUpAccountScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      onSecurity={() => navigatorDelegate.push(ScreenName.SECURITY_SCREEN)}
    />
  ),
});
