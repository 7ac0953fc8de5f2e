import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { createScreenStyles } from "@/ui-framework/styles/createScreenStyles";
import { createStatusBar } from "@/ui-framework/styles/createStatusBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { SingleScreenStyle } from "@/ui-framework/styles/SingleScreenStyle";
import { createBackButton } from "@/ui-framework/top-bar/createBackButton";
import { OnboardingScreenFactory } from "../OnboardingScreenFactory";
import { ChatBoxScreen } from "./ChatBoxScreen";
import { ChatBoxScreenDelegate } from "./ChatBoxScreenDelegate";
import { TAUGHT } from "./chatScript";
import { ObservableChatBoxScreen } from "./ObservableChatBoxScreen";

const { surface } = getPalette(Theme.LIGHT);

/** Whoever has no account yet is asked a few questions here. The first screens are light, whatever the theme. */
export const ChatBoxScreenContainer = defineScreen({
  name: ScreenName.CHAT_BOX_SCREEN,
  factory: OnboardingScreenFactory,
  theme: Theme.LIGHT,
  styles: createScreenStyles(SingleScreenStyle, ScreenName.CHAT_BOX_SCREEN, {
    testID: "THEME_TOP_BAR",
    base: {
      statusBar: createStatusBar({ style: "dark", backgroundColor: surface }),
      topBar: { background: { color: surface } },
      layout: { componentBackgroundColor: surface },
    },
  }),
  model: ({ componentId }) => new ObservableChatBoxScreen(componentId),
  delegate: ({ observableScreen, props, screenFactory, navigatorDelegate }) =>
    new ChatBoxScreenDelegate(
      observableScreen,
      props.rootStore.onboardingSettingStore,
      navigatorDelegate,
      screenFactory.createStartLearningDelegate(),
    ),
  topBar: ({ navigatorDelegate, screenDelegate }) => {
    const back = createBackButton(() => {
      if (!screenDelegate.onBack()) navigatorDelegate.dismissScreen();
    });
    return new ObservableTitleTopBar("", back);
  },
  onMount: ({ screenDelegate }) => {
    void screenDelegate.conversation.start();
  },
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: ({ props, observableScreen, screenDelegate }) => (
    <ChatBoxScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      nativeLang={new NativeLanguageSettingDelegate(props.rootStore).find(TAUGHT) ?? TAUGHT}
    />
  ),
});
