/*
 * Draws the bar with the way back, the title, and the buttons for subtitle settings and full
 * screen. It keeps no state: the title comes from the screen model, and the presses go straight to
 * the screen delegate. The dark theme is set around the whole bar, so the controls inside that ask
 * for the theme get the dark one.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { ThemeProvider } from "@/ui-framework/styles/ThemeContext";
import { BackButton } from "@/ui-framework/top-bar/BackButton";
import { BarButton } from "@/ui-framework/top-bar/BarButton";
import { ScreenBar } from "@/ui-framework/top-bar/ScreenBar";
import { videoStrings } from "../videoStrings";
import { getVideoName } from "../views/getVideoName";
import type { DetailProps } from "./VideoDetailScreenDelegate";

/** The dark bar over a video, the same in both themes. */
export const VideoBar = observer(function VideoBar({ observableScreen, screenDelegate }: DetailProps) {
  // Either can still be null. Until the record is there, the title of `video` stands as it is;
  // afterwards it goes through `getVideoName`.
  const { video, clipDetail } = observableScreen;
  // Passed on as bare functions, so each must work without the delegate before it.
  const { leave, openSettings, toggleFullScreen } = screenDelegate;
  // Used as padding inside the coloured ground, not as a margin, so the dark colour reaches up
  // behind the status bar.
  const { top } = useSafeAreaInsets();
  return (
    <ThemeProvider theme={Theme.DARK}>
      <View style={[styles.ground, { paddingTop: top }]}>
        <ScreenBar
          left={<BackButton color={paint.white} onPress={leave} />}
          right={
            <>
              <BarButton
                color={paint.white}
                testID="VIDEO_SETTINGS_BTN"
                icon="type"
                label={videoStrings.subtitleSettings}
                onPress={openSettings}
              />
              <BarButton
                color={paint.white}
                testID="FULL_SCREEN_BTN"
                icon="maximize"
                label={videoStrings.fullScreen}
                onPress={toggleFullScreen}
              />
            </>
          }
        >
          <DefaultText kind="listTitle" role="heading" numberOfLines={1} style={styles.title}>
            {clipDetail ? getVideoName(video?.title) : video?.title}
          </DefaultText>
        </ScreenBar>
      </View>
    </ThemeProvider>
  );
});

/**
 * The negative margin pulls the title 8 closer to the back button.
 */
const styles = StyleSheet.create({
  ground: { backgroundColor: paint.shade },
  title: { marginLeft: -8, color: paint.white },
});
