/*
 * Holds the state of the picture tour: whether the slides have begun and which one is showing.
 */
import { observable } from "mobx";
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

  /**
   * Builds a new array on each read, so the texts are looked up again every time; valid indexes
   * run from 0 to 3.
   */
  get slides(): readonly Slide[] {
    return [
      { text: onboardingStrings.youtube1, picture: "subtitles" },
      { text: onboardingStrings.reader2, picture: "lookUpInArticle" },
      { text: onboardingStrings.game1, picture: "review" },
      { text: onboardingStrings.game2, picture: "game" },
    ];
  }
}
