import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { config } from "@/core/config/config";
import { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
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
  const light = { theme: Theme.DARK, color: white };
  return (
    <View style={[styles.ground, { paddingTop: top }]}>
      <ScreenBar
        theme={Theme.DARK}
        left={<BackButton {...light} onPress={leave} />}
        right={
          <>
            <BarButton
              {...light}
              testID="VIDEO_SETTINGS_BTN"
              icon="type"
              label={videoStrings.subtitleSettings}
              onPress={openSettings}
            />
            <BarButton
              {...light}
              testID="FULL_SCREEN_BTN"
              icon="maximize"
              label={videoStrings.fullScreen}
              onPress={toggleFullScreen}
            />
          </>
        }
      >
        <DefaultText kind="listTitle" role="heading" numberOfLines={1} style={styles.title}>
          {title}
        </DefaultText>
      </ScreenBar>
    </View>
  );
}

const { white, grayDarkest } = config.styles;
const styles = StyleSheet.create({
  ground: { backgroundColor: grayDarkest },
  title: { marginLeft: -8, color: white },
});
