/*
 * Maps screen names to functions that load the container of a screen. The dynamic import sits
 * inside the function, so calling an entry is what loads its module through this table; a static
 * import would load it together with the table. An entry resolves to the container itself, not to
 * the module around it.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import type { ScreenContainerTable } from "@/ui-framework/registration/ScreenContainerTable";

export const categoryScreens: ScreenContainerTable = {
  [ScreenName.MANAGE_SCREEN]: async () => (await import("./manage/ManageScreen")).ManageScreenContainer,
  [ScreenName.CATEGORY_DETAIL_SCREEN]: async () =>
    (await import("./detail/CategoryDetailScreen")).CategoryDetailScreenContainer,
  [ScreenName.SEARCH_SCREEN]: async () => (await import("./search/SearchScreen")).SearchScreenContainer,
  [ScreenName.CATEGORY_SELECTOR_SCREEN]: async () =>
    (await import("./selector/CategorySelectorScreenContainer")).CategorySelectorScreenContainer,
  [ScreenName.CATEGORIZE_SCREEN]: async () =>
    (await import("./selector/CategorizeScreen")).CategorizeScreenContainer,
  [ScreenName.AUTO_ARCHIVE_SCREEN]: async () =>
    (await import("./auto-archive/AutoArchiveScreen")).AutoArchiveScreenContainer,
  [ScreenName.IMAGE_SELECTOR_SCREEN]: async () =>
    (await import("../images/ImageSelectorScreen")).ImageSelectorScreenContainer,
};
