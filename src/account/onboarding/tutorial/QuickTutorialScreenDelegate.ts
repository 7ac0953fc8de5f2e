import { runInAction } from "mobx";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import type { ObservableQuickTutorialScreen } from "./ObservableQuickTutorialScreen";

export class QuickTutorialScreenDelegate {
  constructor(
    private readonly observableScreen: ObservableQuickTutorialScreen,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {}

  setSlideIndex = (index: number): void =>
    runInAction(() => {
      this.observableScreen.currentIndex = index;
    });

  next = (): void => {
    const { currentIndex, slides } = this.observableScreen;
    if (currentIndex >= slides.length - 1) this.back();
    else this.setSlideIndex(currentIndex + 1);
  };

  startTutorial = (): void =>
    runInAction(() => {
      this.observableScreen.isStartCarousel = true;
    });

  back = (): void => this.navigatorDelegate.dismissScreen();
}
