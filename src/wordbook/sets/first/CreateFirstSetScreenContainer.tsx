/*
 * Sets up the screen for choosing a first language and leaves the drawing to a separate view
 * component. The delegate is put together from the tools of the open screen, and the view receives
 * it along with the languages from the remote configuration. The top bar button and the back press
 * both end in the delegate's logout confirmation.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { AddSetDelegate } from "@/state/set/AddSetDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { ObservableTopBarButton } from "@/ui-framework/models/ObservableTopBarButton";
import { RootScreenDelegate } from "@/ui-framework/root/RootScreenDelegate";
import { paint } from "@/ui-framework/styles/paint";
import { CreateFirstSetScreen } from "./CreateFirstSetScreen";
import { CreateFirstSetScreenDelegate } from "./CreateFirstSetScreenDelegate";

/** For a learner who has no language, or put them all away: the tabs need one. */
export const CreateFirstSetScreenContainer = defineScreen({
  name: ScreenName.CREATE_FIRST_SET_SCREEN,
  theme: Theme.LIGHT,
  kind: "night",
  topBarID: "CREATE_FIRST_SET_TOP_BAR",
  delegate: ({ eventBus, dialogDelegate, rootStore }) =>
    new CreateFirstSetScreenDelegate(
      new AddSetDelegate(eventBus, rootStore.userStore),
      new RootScreenDelegate(rootStore.themeStore),
      dialogDelegate,
    ),
  topBar: ({ screenDelegate }) => {
    const leave = new ObservableTopBarButton({
      testID: "LOG_OUT_BTN",
      icon: "chevron-left",
      label: strings.logOut,
      color: paint.white,
      onPress: screenDelegate.showConfirmLogout,
    });
    return new ObservableTitleTopBar({ left: leave });
  },
  // Passes the configured languages on as they are, so any choice of which ones to show lies with
  // the view component.
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <CreateFirstSetScreen
      observableScreen={observableScreen}
      languages={rootStore.remoteConfigStore.existingRemoteConfig.languages}
      screenDelegate={screenDelegate}
    />
  ),
  onBack: ({ screenDelegate }) => {
    // The dialog is only opened here, and the true below is returned before the learner answers,
    // so the back press itself doesn't close the screen.
    screenDelegate.showConfirmLogout();
    return true;
  },
});
