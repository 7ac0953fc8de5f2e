import { ScreenName } from "@/core/enums/ScreenName";
import { DisplayLanguageDelegate } from "@/state/display-language/DisplayLanguageDelegate";
import { CheckUpdateDelegate } from "@/state/installation/CheckUpdateDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SingleScreenStyle } from "@/ui-framework/styles/SingleScreenStyle";
import { ObservableWelcomeScreen } from "./ObservableWelcomeScreen";
import { WelcomeScreen } from "./WelcomeScreen";
import { WelcomeScreenDelegate } from "./WelcomeScreenDelegate";

export const WelcomeScreenContainer = defineScreen({
  name: ScreenName.WELCOME_SCREEN,
  styles: createScreenStyles(SingleScreenStyle, ScreenName.WELCOME_SCREEN, { visible: false }),
  model: ({ componentId }) => new ObservableWelcomeScreen(componentId),
  delegate: ({ eventBus, observableScreen, props, screenFactory, navigatorDelegate }) =>
    new WelcomeScreenDelegate(
      observableScreen,
      new DisplayLanguageDelegate(eventBus, props.rootStore.userStore, navigatorDelegate),
      navigatorDelegate,
      new CheckUpdateDelegate(
        screenFactory.createDialogDelegate(SingleScreenStyle.LIGHT_BOX_SCREEN_STYLES),
        props.rootStore.popupStore,
      ),
    ),
  onAppear: ({ props, screenDelegate }) => {
    // The answers of an earlier learner are not those of the next.
    props.rootStore.onboardingSettingStore.reset();
    screenDelegate.checkUpdate();
  },
  onBack: ({ screenDelegate }) => screenDelegate.showPreviousPage(),
  view: ({ observableScreen, screenDelegate }) => (
    <Screen testID="WELCOME_SCREEN" observableScreen={observableScreen}>
      <WelcomeScreen observableScreen={observableScreen} screenDelegate={screenDelegate} />
    </Screen>
  ),
});
