/*
 * Keeps the tour's state together with the handlers that change it. The view reads the model, and
 * its presses come back through the delegate, which either writes inside `runInAction` or
 * dismisses the screen.
 */
import { observable, runInAction } from "mobx";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";
import { onboardingStrings } from "../onboardingStrings";
import type { Slide } from "../Slides";

export class ObservableQuickTutorialScreen extends ObservableScreen {
  @observable accessor currentIndex = 0;
  @observable accessor isStartCarousel: boolean;

  constructor(isStartCarousel = false) {
    super();
    this.isStartCarousel = isStartCarousel;
  }

  get slides(): readonly Slide[] {
    return [
      { text: onboardingStrings.youtube1, picture: "subtitles" },
      { text: onboardingStrings.reader2, picture: "lookUpInArticle" },
      { text: onboardingStrings.game1, picture: "review" },
      { text: onboardingStrings.game2, picture: "game" },
    ];
  }
}

/**
 * The handlers are arrow-function fields, so the view can pass them as bare callbacks without
 * losing `this`.
 */
export class QuickTutorialScreenDelegate {
  constructor(private readonly screen: OpenScreen<object, ObservableQuickTutorialScreen>) {}

  setSlideIndex = (index: number): void =>
    runInAction(() => {
      this.screen.observableScreen.currentIndex = index;
    });

  next = (): void => {
    const { currentIndex, slides } = this.screen.observableScreen;
    // With four slides, index 2 moves on to 3, while 3 closes the tour instead of running past the
    // end.
    if (currentIndex >= slides.length - 1) this.back();
    else this.setSlideIndex(currentIndex + 1);
  };

  startTutorial = (): void =>
    runInAction(() => {
      this.screen.observableScreen.isStartCarousel = true;
    });

  back = (): void => this.screen.navigatorDelegate.dismissScreen();
}
