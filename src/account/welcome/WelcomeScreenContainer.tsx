/*
 * Puts the welcome screen together: a model for the page index, a delegate that acts on it, and a
 * view that gets both. The helpers for the language menu and the update check are built here and
 * handed to the delegate.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { DisplayLanguageDelegate } from "@/state/display-language/DisplayLanguageDelegate";
import { CheckUpdateDelegate } from "@/state/installation/CheckUpdateDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { ObservableWelcomeScreen } from "./ObservableWelcomeScreen";
import { WelcomeScreen } from "./WelcomeScreen";
import { WelcomeScreenDelegate } from "./WelcomeScreenDelegate";

export const WelcomeScreenContainer = defineScreen({
  name: ScreenName.WELCOME_SCREEN,
  kind: "page",
  model: () => new ObservableWelcomeScreen(),
  // Takes the model made above, so the delegate changes the same object that the view draws.
  delegate: ({ eventBus, observableScreen, navigatorDelegate, dialogDelegate, rootStore }) =>
    new WelcomeScreenDelegate(
      observableScreen,
      new DisplayLanguageDelegate(eventBus, rootStore.userStore, navigatorDelegate),
      navigatorDelegate,
      new CheckUpdateDelegate(dialogDelegate, rootStore.popupStore),
    ),
  onAppear: ({ screenDelegate, rootStore }) => {
    // The answers of an earlier learner are not those of the next.
    rootStore.onboardingSettingStore.reset();
    screenDelegate.checkUpdate();
  },
  // False on the first page, where there is nothing to turn back to.
  onBack: ({ screenDelegate }) => screenDelegate.showPreviousPage(),
  // Model and delegate are passed on as they are.
  view: ({ observableScreen, screenDelegate }) => (
    <Screen testID="WELCOME_SCREEN" observableScreen={observableScreen}>
      <WelcomeScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </Screen>
  ),
});
