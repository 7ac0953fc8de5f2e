import { observable, runInAction } from "mobx";
import { RemoteLogger } from "@/core/analytics/RemoteLogger";
import { ScreenName } from "@/core/enums/ScreenName";
import type {
  ObservableOnboardingSettingStore,
  OnboardingSetting,
} from "@/state/onboarding/ObservableOnboardingSettingStore";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import type { StartLearningDelegate } from "../StartLearningDelegate";
import { ChatConversation } from "./ChatConversation";
import type { Exit } from "./chatScript";

export class ObservableChatBoxScreen extends ObservableScreen {
  /** What the first short lesson has brought. */
  @observable accessor star = 0;
}

/** Leads from the conversation to what the learner has chosen, with the answers in the store. */
export class ChatBoxScreenDelegate {
  readonly conversation: ChatConversation;

  constructor(
    private readonly observableScreen: ObservableChatBoxScreen,
    private readonly onboardingSettingStore: ObservableOnboardingSettingStore,
    private readonly navigatorDelegate: NavigatorDelegate,
    private readonly startLearningDelegate: StartLearningDelegate,
  ) {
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
    if (this.isStarting) return true;
    if (!this.conversation.slides) return false;
    void this.conversation.closeSlides("");
    return true;
  };

  private readonly navigateToSignInScreen = (setting: OnboardingSetting): void => {
    this.keep(setting);
    RemoteLogger.logEvent("kest_on_login", { type: "signIn" });
    this.navigatorDelegate.push(ScreenName.SIGN_IN_SCREEN);
  };

  private readonly navigateToStartLessonScreen = (setting: OnboardingSetting): void => {
    this.keep(setting);
    this.navigatorDelegate.push(ScreenName.ONBOARDING_STAR_LESSON_SCREEN, {
      onBackFromLesson: this.onBackFromLesson,
    });
  };

  private readonly navigateToSuggestScreen = (setting: OnboardingSetting): void => {
    this.keep(setting);
    runInAction(() => {
      this.onboardingSettingStore.type = "signup";
    });
    this.navigatorDelegate.push(ScreenName.ONBOARDING_SUGGEST_COURSE_SCREEN);
  };

  private readonly onBackFromLesson = (star: number): void =>
    runInAction(() => {
      this.observableScreen.star = star;
    });

  private keep(setting: OnboardingSetting): void {
    if (!setting.languageCode) return;
    runInAction(() => {
      this.onboardingSettingStore.onboardingSetting = setting;
      this.onboardingSettingStore.onboardingSettingTime = new Date().toISOString();
    });
  }
}
