import { ScreenName } from "@/core/enums/ScreenName";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { SingleScreenStyle } from "@/ui-framework/styles/SingleScreenStyle";
import { CheckUpdateDelegate } from "../CheckUpdateDelegate";
import { DisplayLanguageDelegate } from "../DisplayLanguageDelegate";
import { ObservableWelcomeScreen } from "./ObservableWelcomeScreen";
import { WelcomeScreen } from "./WelcomeScreen";
import { WelcomeScreenDelegate } from "./WelcomeScreenDelegate";
import { WelcomeScreenIds } from "./WelcomeScreenIds";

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
  view: ({ themeStore, observableScreen, screenDelegate }) => (
    <Screen testID={WelcomeScreenIds.SCREEN} observableScreen={observableScreen}>
      <WelcomeScreen
        theme={themeStore.theme}
        observableScreen={observableScreen}
        screenDelegate={screenDelegate}
      />
    </Screen>
  ),
});
