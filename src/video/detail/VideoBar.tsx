import Feather from "@expo/vector-icons/Feather";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import type { IconPicture } from "@/core/theme/PictureSource";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { videoStrings } from "../videoStrings";

interface Props {
  title: string;
  leave(): void;
  openSettings(): void;
  toggleFullScreen(): void;
}

/** The dark bar over a video, the same in both themes. */
export function VideoBar({ title, leave, openSettings, toggleFullScreen }: Props) {
  const { top } = useSafeAreaInsets();
  const button = (testID: string, icon: IconPicture["icon"], label: string, onPress: () => void) => (
    <Touchable testID={testID} aria-label={label} style={styles.button} onPress={onPress}>
      <Feather name={icon} size={24} color={white} />
    </Touchable>
  );
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      {button("BACK_BTN", "chevron-left", strings.back, leave)}
      <DefaultText kind="listTitle" role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </DefaultText>
      {button("VIDEO_SETTINGS_BTN", "type", videoStrings.subtitleSettings, openSettings)}
      {button("FULL_SCREEN_BTN", "maximize", videoStrings.fullScreen, toggleFullScreen)}
    </View>
  );
}

const { white, grayDarkest } = config.styles;
const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", backgroundColor: grayDarkest, paddingHorizontal: 4 },
  button: { width: 48, height: 52, borderRadius: 24, alignItems: "center", justifyContent: "center" },
  title: { flex: 1, color: white },
});
