import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const categoryScreens: ScreenContainerTable = {
  [ScreenName.MANAGE_SCREEN]: async () =>
    (await import("./manage/ManageScreenContainer")).ManageScreenContainer,
  [ScreenName.CATEGORY_DETAIL_SCREEN]: async () =>
    (await import("./detail/CategoryDetailScreenContainer")).CategoryDetailScreenContainer,
  [ScreenName.SEARCH_SCREEN]: async () =>
    (await import("./search/SearchScreenContainer")).SearchScreenContainer,
  [ScreenName.CATEGORY_SELECTOR_SCREEN]: async () =>
    (await import("./selector/CategorySelectorScreenContainer")).CategorySelectorScreenContainer,
  [ScreenName.CATEGORIZE_SCREEN]: async () =>
    (await import("./selector/CategorizeScreenContainer")).CategorizeScreenContainer,
  [ScreenName.AUTO_ARCHIVE_SCREEN]: async () =>
    (await import("./auto-archive/AutoArchiveScreenContainer")).AutoArchiveScreenContainer,
  [ScreenName.IMAGE_SELECTOR_SCREEN]: async () =>
    (await import("../images/ImageSelectorScreenContainer")).ImageSelectorScreenContainer,
};
