/*
 * Connects the chat with the rest of the app. The conversation reports an exit together with the
 * answers so far; a table turns the exit into a handler, which stores the answers before it
 * navigates or starts the learning. The way back from the first lesson runs through a callback
 * that writes the stars into the screen's model, where the chat picks them up.
 */
import { observable, runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OnboardingSetting } from "@/state/onboarding/ObservableOnboardingSettingStore";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { StartLearningDelegate } from "../StartLearningDelegate";
import { ChatConversation } from "./ChatConversation";
import type { Exit } from "./chatScript";

/**
 * `star` stays 0 until a lesson reports back, and the chat shows its line about stars only above
 * 0.
 */
export class ObservableChatBoxScreen extends ObservableScreen {
  /** What the first short lesson has brought. */
  @observable accessor star = 0;
}

/** Leads from the conversation to what the learner has chosen, with the answers in the store. */
export class ChatBoxScreenDelegate {
  readonly conversation: ChatConversation;
  private readonly startLearningDelegate: StartLearningDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableChatBoxScreen>) {
    this.startLearningDelegate = new StartLearningDelegate(screen);
    // The handlers are arrow fields, which are set before the constructor body runs, so they can
    // be read here and keep their `this`. `Record<Exit, …>` makes a new exit without a handler a
    // type error. `start` shares `skip`, which takes the answers from the conversation and not
    // from its argument.
    const exits: Record<Exit, (setting: OnboardingSetting) => void> = {
      lesson: this.navigateToStartLessonScreen,
      start: this.skip,
      suggest: this.navigateToSuggestScreen,
      signIn: this.navigateToSignInScreen,
    };
    this.conversation = new ChatConversation((exit, answers) => exits[exit](answers));
  }

  get isStarting(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  /** Straight to the tabs. What has not been answered starts as most learners want it. */
  skip = (): void => {
    const { answers } = this.conversation;
    this.keep(answers);
    this.startLearningDelegate.handleLanguageSetting(answers);
  };

  /** True keeps the screen open: for an account that is being made, and after the slides for the last question. */
  onBack = (): boolean => {
    // The order matters: a running start holds the screen even when no slides are open.
    if (this.isStarting) return true;
    if (!this.conversation.slides) return false;
    // Called without a time, this stores neither a reminder nor a refusal, and the chat goes on to
    // its next question.
    void this.conversation.closeSlides();
    return true;
  };

  private readonly navigateToSignInScreen = (setting: OnboardingSetting): void => {
    this.keep(setting);
    RemoteLogger.logEvent("kest_on_login", { type: "signIn" });
    this.screen.navigatorDelegate.push(ScreenName.SIGN_IN_SCREEN);
  };

  private readonly navigateToStartLessonScreen = (setting: OnboardingSetting): void => {
    this.keep(setting);
    this.screen.navigatorDelegate.push(ScreenName.ONBOARDING_STAR_LESSON_SCREEN, {
      onBackFromLesson: this.onBackFromLesson,
    });
  };

  private readonly navigateToSuggestScreen = (setting: OnboardingSetting): void => {
    this.keep(setting);
    // Set before the push, so the type is in the store when the next screen opens.
    runInAction(() => {
      this.screen.rootStore.onboardingSettingStore.type = "signup";
    });
    this.screen.navigatorDelegate.push(ScreenName.ONBOARDING_SUGGEST_COURSE_SCREEN);
  };

  private readonly onBackFromLesson = (star: number): void =>
    runInAction(() => {
      this.screen.observableScreen.star = star;
    });

  private keep(setting: OnboardingSetting): void {
    // Without a language to learn, the store keeps what it had. Whoever skips after choosing only
    // "vi" as their own language has `{ translationCode: "vi" }`, and that is not stored here.
    if (!setting.languageCode) return;
    const { onboardingSettingStore } = this.screen.rootStore;
    runInAction(() => {
      onboardingSettingStore.onboardingSetting = setting;
      onboardingSettingStore.onboardingSettingTime = new Date().toISOString();
    });
  }
}
