/*
 * Defines the chat screen for the navigator: its light theme, its top bar, its model and delegate,
 * and what happens on mount and on the way back. Mounting starts the conversation, and each step
 * back is offered to the delegate before the screen is left. The view gets the learner's own
 * language ready-made, so it needs no access to the store.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import { NativeLanguageSettingDelegate } from "@/state/settings/NativeLanguageSettingDelegate";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { ObservableTitleTopBar } from "@/ui-framework/models/ObservableTitleTopBar";
import { getPalette } from "@/ui-framework/styles/getPalette";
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
  topBarID: "THEME_TOP_BAR",
  model: () => new ObservableChatBoxScreen(),
  delegate: ({ observableScreen, screenFactory, navigatorDelegate, rootStore }) =>
    new ChatBoxScreenDelegate(
      observableScreen,
      rootStore.onboardingSettingStore,
      navigatorDelegate,
      screenFactory.createStartLearningDelegate(),
    ),
  // `onBack` has to run before `dismissScreen`: it returns true when it has dealt with the step
  // itself, and then the screen stays.
  topBar: ({ navigatorDelegate, screenDelegate }) => {
    const back = createBackButton(() => {
      if (!screenDelegate.onBack()) navigatorDelegate.dismissScreen();
    });
    return new ObservableTitleTopBar({ left: back });
  },
  // The promise is dropped on purpose, as mounting does not wait until the opening has been said.
  onMount: ({ screenDelegate }) => {
    void screenDelegate.conversation.start();
  },
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  // `TAUGHT` stands in when no own language is found, so `nativeLang` has a value on each render.
  view: ({ observableScreen, screenDelegate, rootStore }) => (
    <ChatBoxScreen
      observableScreen={observableScreen}
      screenDelegate={screenDelegate}
      nativeLang={new NativeLanguageSettingDelegate(rootStore).find(TAUGHT) ?? TAUGHT}
    />
  ),
});
