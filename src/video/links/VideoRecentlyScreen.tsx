/*
 * Binds the name and testID of the recent videos screen to the shared link form.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLinkScreen } from "./defineLinkScreen";

export const VideoRecentlyScreenContainer = defineLinkScreen({
  name: ScreenName.VIDEO_RECENTLY_SETTING_SCREEN,
  testID: "VIDEO_RECENTLY_SCREEN",
});
