/*
 * Binds the name and testID of the offline screen to the shared link form.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLinkScreen } from "./defineLinkScreen";

export const VideoOfflineScreenContainer = defineLinkScreen({
  name: ScreenName.VIDEO_OFFLINE_SCREEN,
  testID: "VIDEO_OFFLINE_SCREEN",
});
