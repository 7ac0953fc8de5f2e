import { action, observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { GoVideoListType } from "../lists/GoVideoDelegate";
import { getCategoryName, type NamedCategory } from "./getCategoryName";

interface CategoryAllParams {
  categories: readonly (NamedCategory & { id: string })[];
  /** They are topics of the news. */
  isNewsTopic?: boolean;
  /** A tap chooses a favourite, in place of opening the category. */
  isEdit?: boolean;
  /** The ids of the learner's favourites. */
  favorite?: readonly string[];
  /** Takes the favourites when the screen closes, those that are new at the end. */
  onBack?(favorite: readonly string[]): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CATEGORY_ALL_SCREEN]: CategoryAllParams;
  }
}

type Category = CategoryAllParams["categories"][number];

/** Opens a category, or chooses favourites among them. */
export class CategoryAllScreenDelegate {
  readonly favorite;
  private isHandedBack = false;

  constructor(private readonly screen: OpenScreen<CategoryAllParams>) {
    this.favorite = observable.set(screen.passedProps.favorite ?? []);
  }

  readonly toggle = action(({ id }: Category): void => {
    if (!this.favorite.delete(id)) this.favorite.add(id);
  });

  readonly seeAllCategory = (category: Category): void => {
    const { navigatorDelegate, passedProps } = this.screen;
    if (passedProps.isNewsTopic) navigatorDelegate.push(ScreenName.TOPIC_DETAIL_SCREEN, { topic: category });
    else
      navigatorDelegate.push(ScreenName.GO_VIDEO_LIST_SCREEN, {
        type: GoVideoListType.CATEGORY_ID,
        genre: category.id,
        displayName: getCategoryName(category),
      });
  };

  readonly back = (): void => {
    this.handBack();
    this.screen.navigatorDelegate.dismissScreen();
  };

  /** Once, however the screen is left. */
  readonly handBack = (): void => {
    if (this.isHandedBack) return;
    this.isHandedBack = true;
    this.screen.passedProps.onBack?.([...this.favorite]);
  };
}
