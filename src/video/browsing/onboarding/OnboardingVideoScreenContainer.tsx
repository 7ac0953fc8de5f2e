/*
 * Shows a modal card with a sideways row of starter videos and a button to search for another one.
 * The opener passes in the videos and the callbacks for both choices; the card keeps no state of
 * its own. Its buttons and its videos all leave through `close`, which dismisses the light box and
 * then runs the callback of that choice. A chosen video is handed over together with a map of the
 * offered ones by id, so the receiver knows the rest of the row too.
 */
import { FlatList, StyleSheet, View } from "react-native";
import { ScreenName } from "@/core/enums/ScreenName";
import { strings } from "@/core/strings/strings";
import { corners } from "@/core/theme/measures";
import { defineLightBox } from "@/ui-framework/containers/defineScreen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { LightBoxFrame } from "@/ui-framework/dialogs/frame/LightBoxFrame";
import { toLightBoxViewProps } from "@/ui-framework/dialogs/frame/LightBoxViewProps";
import { browsingStrings } from "../browsingStrings";
import "./OnboardingVideoParams";
import { columnWidths } from "@/core/theme/measures";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { OnboardingVideoItem } from "./OnboardingVideoItem";

/** A few videos to begin with. Its opener decides where the chosen one is played. */
export const OnboardingVideoScreenContainer = defineLightBox({
  name: ScreenName.ONBOARDING_VIDEO_SCREEN,
  view: (screen) => {
    const { page, text, secondaryText } = usePalette();
    const { passedProps, navigatorDelegate } = screen;
    const { videos, goToVideo, goToSearchYt } = passedProps;
    // The box is dismissed before `then` runs, so a screen that the callback opens is not the one
    // that gets dismissed. The close button passes no callback and only dismisses.
    const close = (then?: () => void) => {
      navigatorDelegate.dismissLightBox();
      // The opener may leave a callback out: the choice then just closes the box.
      then?.();
    };
    // The card stays 32 narrower than the screen, which matches the container's padding of 16 on
    // either side, and stops growing at the reading column. On a width of 360 it is at most 328
    // wide; on a height of 640 it is at most 592 high.
    const { width, height } = screen.observableScreen.screenLayout;
    return (
      <LightBoxFrame {...toLightBoxViewProps(screen)} containerStyle={styles.container}>
        <View
          role="dialog"
          aria-modal
          testID={ScreenName.ONBOARDING_VIDEO_SCREEN}
          style={[
            styles.card,
            {
              backgroundColor: page,
              width: Math.min(width - 32, columnWidths.reading),
              maxHeight: height - 48,
            },
          ]}
        >
          <View style={styles.heading}>
            <View style={styles.texts}>
              <DefaultText role="heading" kind="heading" style={{ color: text }}>
                {browsingStrings.pickVideo}
              </DefaultText>
              <DefaultText kind="translation" style={{ color: secondaryText }}>
                {browsingStrings.pickVideoText}
              </DefaultText>
            </View>
            <IconButton testID="CLOSE_BTN" icon="x" label={strings.Close} onPress={() => close()} />
          </View>
          <FlatList
            horizontal
            data={videos}
            keyExtractor={({ videoId }) => videoId}
            showsHorizontalScrollIndicator={false}
            contentContainerStyle={styles.list}
            renderItem={({ item }) => (
              <OnboardingVideoItem
                video={item}
                onClick={() =>
                  close(() => goToVideo?.(item, new Map(videos.map((video) => [video.videoId, video]))))
                }
              />
            )}
          />
          <Button
            testID="SEARCH_BTN"
            kind="text"
            icon="search"
            text={browsingStrings.searchOther}
            onPress={() => close(goToSearchYt)}
          />
        </View>
      </LightBoxFrame>
    );
  },
});

const styles = StyleSheet.create({
  container: { justifyContent: "center", alignItems: "center", padding: 16 },
  card: { gap: 16, borderRadius: corners.sheet, paddingVertical: 16 },
  heading: { flexDirection: "row", alignItems: "flex-start", gap: 8, paddingLeft: 16, paddingRight: 8 },
  texts: { flex: 1 },
  list: { gap: 12, paddingHorizontal: 16 },
});
