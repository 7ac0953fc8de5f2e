/*
 * Draws a still scene of the app in use from ordinary views: a picture as the video, a bar with
 * two subtitles, and a figure at the top left. With a tapped word, the word is marked and its card
 * floats above the bar. The card and the figure come after the video, so they are drawn over it.
 * The whole is hidden from screen readers, as it is only an illustration.
 */
import { StyleSheet, View } from "react-native";
import { tovi } from "@/core/theme/Images";
import { corners, elevation } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { LookUpBubble } from "./LookUpBubble";
import { welcomeStrings } from "./welcomeStrings";

interface Props {
  isSmall?: boolean;
  /** False shows the subtitles alone. */
  isTapped?: boolean;
}

/** How the app looks in use: a video, its two subtitles, and a word that was tapped. */
export function WatchingPicture({ isSmall = false, isTapped = true }: Props) {
  // Fixed rather than measured, because the card's place is derived from it. The card overlaps the
  // bar by 4 points: a bar of 104 puts it 100 above the bottom, and a small one of 76 puts it at
  // 72.
  const subtitleHeight = isSmall ? 76 : 104;
  return (
    <View aria-hidden style={[styles.picture, { minHeight: isSmall ? 180 : 250 }]}>
      <View style={styles.video}>
        <Picture source={require("@/assets/art/scene-dawn.svg")} fit="cover" style={styles.scene} />
        <View style={[styles.subtitles, { height: subtitleHeight }]}>
          <View style={styles.line}>
            <DefaultText maxFontSizeMultiplier={1} style={styles.original}>
              The boats leave at
            </DefaultText>
            <View style={isTapped && styles.mark}>
              <DefaultText maxFontSizeMultiplier={1} style={[styles.original, isTapped && styles.marked]}>
                dawn
              </DefaultText>
            </View>
          </View>
          <DefaultText maxFontSizeMultiplier={1} style={styles.translation}>
            {welcomeStrings.boatsLeave}
          </DefaultText>
        </View>
      </View>
      {isTapped ? <LookUpBubble style={{ right: 12, bottom: subtitleHeight - 4 }} /> : null}
      <Picture source={tovi.listening} width={92} height={90} style={styles.tovi} />
    </View>
  );
}

/**
 * The padding of 30 makes room for the figure, which is 90 high: a third stands above the video
 * and the rest overlaps it. At the least height, the scene still shows 250 - 30 - 104 = 116 points
 * above the subtitles, or 180 - 30 - 76 = 74 when small.
 */
const styles = StyleSheet.create({
  picture: { flexGrow: 1, flexShrink: 1, maxHeight: 380, paddingTop: 30 },
  // Without a colour of its own, which would show as a rim around the scene's corners.
  video: { flex: 1, borderRadius: corners.sheet, ...elevation.floating },
  // Reaches behind the round corners of the subtitles.
  scene: {
    flex: 1,
    width: "100%",
    height: "auto",
    marginBottom: -corners.sheet,
    borderTopLeftRadius: corners.sheet,
    borderTopRightRadius: corners.sheet,
  },
  subtitles: {
    alignItems: "center",
    justifyContent: "center",
    gap: 4,
    borderRadius: corners.sheet,
    backgroundColor: paint.night,
  },
  line: { flexDirection: "row", alignItems: "center", gap: 6 },
  original: { fontSize: 19, lineHeight: 26, fontWeight: "600", color: paint.white },
  mark: { borderRadius: 5, paddingHorizontal: 6, backgroundColor: paint.marker },
  marked: { color: paint.ink },
  // biome-ignore lint/plugin: part of the drawing
  translation: { fontSize: 16, lineHeight: 24, color: "#FFDF96" },
  tovi: { position: "absolute", top: 0, left: 14, overflow: "visible" },
});
