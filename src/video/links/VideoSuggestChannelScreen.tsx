/*
 * Binds the name and testID of the suggested channel screen to the shared link form.
 */
import { ScreenName } from "@/core/enums/ScreenName";
import { defineLinkScreen } from "./defineLinkScreen";

export const VideoSuggestChannelScreenContainer = defineLinkScreen({
  name: ScreenName.VIDEO_SUGGEST_SCREEN,
  testID: "VIDEO_SUGGEST_CHANNEL_SETTING_SCREEN",
});
