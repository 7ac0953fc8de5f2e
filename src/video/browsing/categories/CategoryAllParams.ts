import type { ScreenName } from "@/core/enums/ScreenName";
import type { NamedCategory } from "./getNameCat";

export interface CategoryAllParams {
  categories: readonly (NamedCategory & { id: string })[];
  /** They are topics of the news. */
  isNewsTopic?: boolean;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.CATEGORY_ALL_SCREEN]: CategoryAllParams;
  }
}
