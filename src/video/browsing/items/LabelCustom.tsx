import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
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

const styles = StyleSheet.create({
  label: {
    position: "absolute",
    top: 12,
    left: 12,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: corners.thumbnail,
    backgroundColor: fade(config.styles.azure, 0.1),
  },
  text: { color: config.styles.white, fontWeight: "600" },
});
