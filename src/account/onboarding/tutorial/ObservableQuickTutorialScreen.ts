import { computed, observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import { Theme } from "@/core/enums/Theme";
import type { ObservableThemeStore } from "@/core/stores/ObservableThemeStore";
import { Images } from "@/core/theme/Images";
import type { PictureSource } from "@/core/theme/PictureSource";
import { ObservableScreen } from "@/ui-framework/models/ObservableScreen";

export class ObservableQuickTutorialScreen extends ObservableScreen {
  @observable accessor currentIndex = 0;
  @observable accessor isStartCarousel: boolean;

  constructor(
    componentId: string,
    private readonly themeStore: Pick<ObservableThemeStore, "theme">,
    isStartCarousel = false,
  ) {
    super(componentId, ScreenName.QUICK_TUTORIAL_SCREEN);
    this.isStartCarousel = isStartCarousel;
  }

  /** Those of the theme, also when it changes on the way. */
  @computed get images(): readonly PictureSource[] {
    const { light, dark } = Images.QUICK_TUTORIAL_SCREENS;
    return this.themeStore.theme === Theme.LIGHT ? light : dark;
  }
}
