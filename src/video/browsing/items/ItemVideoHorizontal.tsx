import { StyleSheet, View } from "react-native";
import { baseConstants } from "@/core/config/baseConstants";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { link } from "@/core/media/link";
import { fade } from "@/core/theme/changeColor";
import { corners } from "@/core/theme/measures";
import { Picture } from "@/core/theme/Picture";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import type { getViewStatus } from "../lists/getViewStatus";
import { ViewStatus } from "./ViewStatus";

interface Props {
  testID?: string;
  theme: Theme;
  width?: number;
  image: string;
  /** As a clock shows it. */
  timestamp: string;
  title: string;
  viewStatus?: ReturnType<typeof getViewStatus>;
  onClick(): void;
}

/** A video beside others. */
export function ItemVideoHorizontal(props: Props) {
  const { testID, theme, width = 140, image, timestamp, title, viewStatus = 0, onClick } = props;
  const { text, tint } = getPalette(theme);
  return (
    <Touchable testID={testID} aria-label={title} shrinks style={[styles.card, { width }]} onPress={onClick}>
      <View style={[styles.frame, { backgroundColor: tint }]}>
        <Picture source={{ uri: link(image) }} fit="cover" style={StyleSheet.absoluteFill} />
        {timestamp ? (
          <View style={styles.time}>
            <DefaultText kind="small" style={styles.timeText}>
              {timestamp}
            </DefaultText>
          </View>
        ) : null}
        {viewStatus > 0 ? <ViewStatus isFinish={viewStatus === baseConstants.viewStatus.finish} /> : null}
      </View>
      <DefaultText kind="name" numberOfLines={2} style={[styles.title, { color: text }]}>
        {title}
      </DefaultText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { gap: 6, borderRadius: corners.thumbnail },
  frame: { width: "100%", aspectRatio: 16 / 9, borderRadius: corners.thumbnail, overflow: "hidden" },
  time: {
    position: "absolute",
    right: 6,
    bottom: 6,
    paddingHorizontal: 6,
    borderRadius: corners.thumbnail,
    backgroundColor: fade(config.styles.grayDarkest, 0.3),
  },
  timeText: { color: config.styles.white, fontWeight: "600" },
  title: { fontSize: 15, lineHeight: 20 },
});
