/*
 * Types the passed props of the library list screen: the type says which kind is shown.
 */
import type { LibraryItemType } from "@/core/enums/LibraryItemType";
import { ScreenName } from "@/core/enums/ScreenName";

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.MY_LIBRARY_LIST_SCREEN]: { type: LibraryItemType };
  }
}
