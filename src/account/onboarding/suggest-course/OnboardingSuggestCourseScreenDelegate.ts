import { observable, runInAction } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { LIKES_VIDEOS, TAUGHT } from "../chat/chatScript";
import { StartLearningDelegate } from "../StartLearningDelegate";

export class ObservableOnboardingSuggestCourseScreen extends ObservableScreen {
  /** The answers are still being looked at. */
  @observable accessor isLoading = true;
  /** How far that is, from 0 to 100. */
  @observable accessor percent = 0;
  @observable accessor finishLoading = false;
  /** How the learner likes to learn: 1 with news, 0 in other ways, among which an advanced one has videos. */
  @observable accessor selectedIndex: 0 | 1;

  /** `likesNews`: an answer that was given before is not asked for again. */
  constructor(likesNews: boolean) {
    super();
    this.selectedIndex = likesNews ? 1 : 0;
  }
}

/** What a plan begins with, and where that is. All our material is in one language. */
const firstSteps = {
  lesson: ScreenName.COURSE_ALL_SCREEN,
  video: ScreenName.HOME_SCREEN,
  article: ScreenName.EXPLORE_SCREEN,
  ownWords: undefined,
};
export type FirstStep = keyof typeof firstSteps;

/** What the pages of the screen draw from. */
export interface SuggestPageProps {
  observableScreen: ObservableOnboardingSuggestCourseScreen;
  screenDelegate: OnboardingSuggestCourseScreenDelegate;
}

/** Two seconds from 0 to 100. */
const STEP = 5;
const STEP_TIME = 100;

export class OnboardingSuggestCourseScreenDelegate {
  private timer: ReturnType<typeof setInterval> | undefined;
  private readonly startLearningDelegate: StartLearningDelegate;

  constructor(private readonly screen: OpenScreen<object, ObservableOnboardingSuggestCourseScreen>) {
    this.startLearningDelegate = new StartLearningDelegate(screen);
  }

  get isGenerate(): boolean {
    return this.startLearningDelegate.isStarting;
  }

  get isAdvanced(): boolean {
    return this.learnsTaught && this.answers.onboardingSetting?.level === "advanced";
  }

  get learnsTaught(): boolean {
    return (this.answers.onboardingSetting?.languageCode ?? TAUGHT) === TAUGHT;
  }

  /** Follows what the learner likes best. Whoever named neither videos nor news is taken by the hand. */
  get firstStep(): FirstStep {
    if (!this.learnsTaught) return "ownWords";
    if (this.screen.observableScreen.selectedIndex === 1) return "article";
    const likesVideos = this.answers.onboardingSetting?.typeLearning === LIKES_VIDEOS;
    return this.isAdvanced || likesVideos ? "video" : "lesson";
  }

  get isSignUp(): boolean {
    return this.answers.type === "signup";
  }

  startAnimation = (): void => {
    this.timer = setInterval(() => {
      const percent = Math.min(this.screen.observableScreen.percent + STEP, 100);
      if (percent === 100) this.stopAnimation();
      this.change({ percent, finishLoading: percent === 100 });
    }, STEP_TIME);
  };

  stopAnimation = (): void => clearInterval(this.timer);

  checkItOut = (): void => this.change({ isLoading: false });

  selectVideo = (): void => this.change({ selectedIndex: 0 });

  selectNews = (): void => this.change({ selectedIndex: 1 });

  clickSignup = (): void => {
    if (!this.isSignUp) {
      this.start();
      return;
    }
    this.keepChoice();
    this.screen.navigatorDelegate.push(ScreenName.SIGN_UP_SCREEN);
  };

  start = (): void => {
    this.keepChoice();
    this.startLearningDelegate.handleLanguageSetting(this.answers.onboardingSetting);
  };

  private get answers() {
    return this.screen.rootStore.onboardingSettingStore;
  }

  private keepChoice(): void {
    const firstMaterial = firstSteps[this.firstStep];
    runInAction(() => {
      this.answers.onboardingSetting = { ...this.answers.onboardingSetting, firstMaterial };
    });
  }

  private change(
    fields: Partial<
      Pick<
        ObservableOnboardingSuggestCourseScreen,
        "isLoading" | "percent" | "finishLoading" | "selectedIndex"
      >
    >,
  ): void {
    runInAction(() => Object.assign(this.screen.observableScreen, fields));
  }
}
