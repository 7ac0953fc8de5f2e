/*
 * Lays a one-line caption over the top left corner of whatever contains it. Without a text it
 * shows the standard wording for the learner's own subtitles.
 */
import { StyleSheet, View } from "react-native";
import { Theme } from "@/core/enums/Theme";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import { browsingStrings } from "../browsingStrings";

/** A caption on the picture of a video: who wrote its subtitles. */
export function LabelCustom({ text = browsingStrings.ownSubtitles }: { text?: string }) {
  return (
    <View style={styles.label}>
      <DefaultText kind="small" numberOfLines={1} style={styles.text}>
        {text}
      </DefaultText>
    </View>
  );
}

/**
 * Worked out once, when the module loads: the tint comes from the light palette whichever theme is
 * shown. The absolute position keeps the label from moving its siblings.
 */
const styles = StyleSheet.create({
  label: {
    position: "absolute",
    top: 12,
    left: 12,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: corners.thumbnail,
    backgroundColor: fade(getPalette(Theme.LIGHT).accentText, 0.1),
  },
  text: { color: paint.white, fontWeight: "600" },
});
