/*
 * Draws a centred bar with a label and an icon that calls openPopup when pressed, or nothing at
 * all in review mode.
 */
import { StyleSheet } from "react-native";
import { isReviewMode } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { Images } from "@/core/theme/Images";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

/** Leads to the videos of the whole world. */
export function YoutubeCategory({ openPopup }: { openPopup(): void }) {
  const { tint, text } = usePalette();
  // The palette hook comes before this return, because React needs the same hooks on each render.
  // Null leaves no gap in the feed, as the bottom margin belongs to the bar itself.
  if (isReviewMode()) return null;
  return (
    <Touchable
      testID="YOUTUBE_BTN"
      shrinks
      style={[styles.bar, { backgroundColor: tint }]}
      onPress={openPopup}
    >
      <DefaultText kind="name" style={{ color: text }}>
        {strings.search_video_in_yt}
      </DefaultText>
      <Picture source={Images.ICON_YT} width={22} />
    </Touchable>
  );
}

/**
 * The height is a minimum, so larger text can make the bar taller.
 */
const styles = StyleSheet.create({
  bar: {
    minHeight: 52,
    marginBottom: 24,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 10,
    borderRadius: corners.field,
    paddingHorizontal: 16,
  },
});
