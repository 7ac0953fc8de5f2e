import { action, observable } from "mobx";
import { ScreenName } from "@/core/enums/ScreenName";
import type { NavigatorDelegate } from "@/ui-framework/containers/NavigatorDelegate";
import { GoVideoListType } from "../GoVideoListType";
import type { CategoryAllParams } from "./CategoryAllParams";
import { getCategoryName } from "./getCategoryName";

type Category = CategoryAllParams["categories"][number];

/** Opens a category, or chooses favourites among them. */
export class CategoryAllScreenDelegate {
  readonly favorite;
  private isHandedBack = false;

  constructor(
    private readonly params: CategoryAllParams,
    private readonly navigatorDelegate: NavigatorDelegate,
  ) {
    this.favorite = observable.set(params.favorite ?? []);
  }

  readonly toggle = action(({ id }: Category): void => {
    if (!this.favorite.delete(id)) this.favorite.add(id);
  });

  readonly seeAllCategory = (category: Category): void => {
    if (this.params.isNewsTopic)
      this.navigatorDelegate.push(ScreenName.TOPIC_DETAIL_SCREEN, { topic: category });
    else
      this.navigatorDelegate.push(ScreenName.GO_VIDEO_LIST_SCREEN, {
        type: GoVideoListType.CATEGORY_ID,
        genre: category.id,
        displayName: getCategoryName(category),
      });
  };

  readonly back = (): void => {
    this.handBack();
    this.navigatorDelegate.dismissScreen();
  };

  /** Once, however the screen is left. */
  readonly handBack = (): void => {
    if (this.isHandedBack) return;
    this.isHandedBack = true;
    this.params.onBack?.([...this.favorite]);
  };
}
