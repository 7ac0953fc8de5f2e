/*
 * Defines the page that plays the moments of one video in which a text is spoken: picture and seek
 * bar on top, the lines with their times below. The model carries player, source and lines; the
 * delegate loads them after mounting and answers presses. Picture and seek bar are given the same
 * player and source, so both follow when a line is pressed. If loading fails, an error view takes
 * the place of all this, and its action runs the same load again.
 */
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { columnWidths, getPageMargin } from "@/core/theme/measures";
import { formatTimeFromDuration } from "@/state/video/formatTimeFromDuration";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { PageFlatList } from "@/ui-framework/lists/pageScrolling";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { SeekBar } from "../player/SeekBar";
import { VideoPlayer } from "../player/VideoPlayer";
import { videoStrings } from "../videoStrings";
import { HitLine } from "./HitLine";
import { ObservableWordHuntDetailScreen, WordHuntDetailScreenDelegate } from "./WordHuntDetailScreenDelegate";

export const WordHuntDetailScreenContainer = defineScreen({
  name: ScreenName.WORD_HUNT_DETAIL_SCREEN,
  // Taken from the hit, so the title is there before the video has been loaded.
  title: ({ passedProps }) => passedProps.hit.title,
  // Text and hit go straight into the model, so the first lines can be drawn before any answer
  // arrives.
  model: ({ passedProps }) => new ObservableWordHuntDetailScreen(passedProps),
  delegate: (screen) => new WordHuntDetailScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  // The button below the lines pushes another screen over this one, and the video must not play on
  // beneath it.
  onDisappear: ({ observableScreen }) => observableScreen.player.pause(),
  onUnmount: ({ observableScreen }) => observableScreen.player.pause(),
  // A line's cueStart is divided by 1000 before it is formatted: 83000 is passed on as 83. It is
  // also the list key and part of the test id, so no two lines in hits may start at the same
  // moment.
  view: ({ observableScreen, screenDelegate, passedProps }) => {
    // Only ERROR changes the layout. During loading the player is drawn with an undefined source,
    // above the lines that came with the hit.
    const { player, source, hits, text, fetchState, screenLayout } = observableScreen;
    const { page, note } = usePalette();
    const margin = getPageMargin(screenLayout.width);
    return (
      <Screen
        testID="WORD_HUNT_DETAIL_SCREEN"
        observableScreen={observableScreen}
        style={{ backgroundColor: page }}
      >
        {fetchState === ActivityState.ERROR ? (
          <StateView kind="error" onAction={screenDelegate.load} />
        ) : (
          <>
            <VideoPlayer
              player={player}
              source={source}
              title={passedProps.hit.title}
              style={styles.picture}
            />
            <SeekBar player={player} source={source} />
            <PageFlatList
              data={hits}
              keyExtractor={({ cueStart }) => String(cueStart)}
              contentContainerStyle={[styles.hits, { paddingHorizontal: margin }]}
              renderItem={({ item }) => (
                <Touchable
                  testID={`HIT_LINE_${item.cueStart}`}
                  style={styles.hit}
                  onPress={() => screenDelegate.playHit(item)}
                >
                  <DefaultText kind="note" style={[styles.time, { color: note }]}>
                    {formatTimeFromDuration(item.cueStart / 1000)}
                  </DefaultText>
                  <View style={styles.line}>
                    <HitLine transcript={item.transcript} text={text} />
                  </View>
                </Touchable>
              )}
              ListFooterComponent={
                <Button
                  testID="WHOLE_VIDEO_BTN"
                  size={ButtonSize.LARGE}
                  text={videoStrings.wholeVideo}
                  style={styles.button}
                  onPress={screenDelegate.openVideo}
                />
              }
            />
          </>
        )}
      </Screen>
    );
  },
});

/**
 * The picture's height follows from its width, 640 wide being 360 high. The times have a fixed
 * width, so the lines beside them all begin at the same edge.
 */
const styles = StyleSheet.create({
  // On wide windows the lines must keep some room.
  picture: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", aspectRatio: 16 / 9 },
  hits: { paddingTop: 24, paddingBottom: 32 },
  hit: { minHeight: 44, flexDirection: "row", paddingVertical: 10, borderRadius: 8 },
  time: { width: 50, paddingTop: 3 },
  line: { flex: 1 },
  button: { paddingTop: 16 },
});
