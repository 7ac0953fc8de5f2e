/*
 * Lays out the video screen: the video with its controls, the current line, the transcript, the
 * look-up popup and the settings sheet. The model holds the state, the delegate changes it, and
 * the view chooses its layout from the window size, full screen and failure. Mounting starts the
 * delegate and unmounting stops it, while appearing and disappearing only tell it whether the
 * screen is covered. The current line is made once and then placed either under the picture or
 * over the transcript.
 */
import { observer } from "mobx-react-lite";
import { Pressable, ScrollView, StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { ScreenName } from "@/core/enums/ScreenName";
import { SubtitleViewMode } from "@/core/enums/SubtitleViewMode";
import { Theme } from "@/core/enums/Theme";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { StateView } from "@/ui-framework/controls/StateView";
import { paint } from "@/ui-framework/styles/paint";
import { ThemeProvider, usePalette, useTheme } from "@/ui-framework/styles/ThemeContext";
import { LinePlayer } from "../player/LinePlayer";
import { PlayerControls } from "../player/PlayerControls";
import { SeekBar } from "../player/SeekBar";
import { VideoPlayer } from "../player/VideoPlayer";
import { ObservableVideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import { VideoSettingsSheet } from "../settings/VideoSettingsSheet";
import { HiddenLine } from "../subtitles/HiddenLine";
import { LineList } from "../subtitles/LineList";
import { SpokenLines } from "../subtitles/SubtitleLine";
import { SubtitleNotice } from "../subtitles/SubtitleNotice";
import { videoStrings } from "../videoStrings";
import { EndOffer } from "./EndOffer";
import { AbovePicture, BelowPicture, OverPicture } from "./FullScreen";
import { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import { VideoBar } from "./VideoBar";
import { type DetailProps, VideoDetailScreenDelegate } from "./VideoDetailScreenDelegate";

/** Up to this width the lines stand below the video. The smallest lying phones are wider, no standing one is. */
const NARROW = 500;
/**
 * From this height on, a lying window shows the current line under the picture: 1024 × 768 does,
 * 844 × 390 has it beside.
 */
const TALL = 600;

/** A video over its lines, or beside them where the window lies. */
export const VideoDetailScreenContainer = defineScreen({
  name: ScreenName.VIDEO_DETAIL_SCREEN,
  kind: "sheet",
  options: {
    // The bar above the video is dark in both themes.
    statusBar: { style: "light" },
    layout: { orientation: ["portrait", "landscape"] },
  },
  // Player and settings are handed to the model here, and the parts of the view reach them through
  // it, so all of them act on the same player.
  model: ({ rootStore }) => {
    const settings = new ObservableVideoDetailSettings(rootStore.userStore.settings.videoDetailSettings);
    return new ObservableVideoDetailScreen(new LinePlayer(), settings);
  },
  delegate: (screen) => new VideoDetailScreenDelegate(screen),
  onMount: ({ screenDelegate }) => screenDelegate.start(),
  onUnmount: ({ screenDelegate }) => screenDelegate.stop(),
  // Covering is kept apart from stopping: a screen that is covered stays mounted and can appear
  // again.
  onAppear: ({ screenDelegate }) => screenDelegate.setCovered(false),
  onDisappear: ({ screenDelegate }) => screenDelegate.setCovered(true),
  // The delegate's answer is returned to the framework, so keep the return value when changing
  // this.
  onBack: ({ screenDelegate }) => screenDelegate.onBack(),
  view: (props) => {
    const { observableScreen, screenDelegate } = props;
    const { screenLayout, video, source, fetchState, isSettingsOpen, player, settings } = observableScreen;
    const { lookupDelegate, popupDelegate } = screenDelegate;
    // A failure replaces the whole page by the error with its retry, player included, and
    // overrides full screen without resetting `isFullScreen`.
    const hasFailed = fetchState === ActivityState.ERROR;
    // A failure needs the bar with its way back.
    const isFullScreen = observableScreen.isFullScreen && !hasFailed;
    const { width, height } = screenLayout;
    // Both tests must hold. 480 × 320 lies but is too narrow, 820 × 1180 is wide enough but
    // stands, so both put the lines below; 844 × 390 puts them beside.
    const isWide = width > NARROW && width > height;
    // Hooks must run in the same order at each draw, so keep these above any branch that returns.
    const theme = useTheme();
    const { surface, hairline } = usePalette();
    // `visible` governs the current line and the transcript here. The captions in full screen go
    // by `subFullView` instead.
    const { visible, subViewMode } = settings.other;
    // The transcript is told the same value as `isBelowCurrentLine`, so the two have to change
    // together.
    const hasCurrentLine = visible && subViewMode === SubtitleViewMode.normal;
    const currentLine = hasCurrentLine ? <CurrentLine {...props} /> : null;
    // A tablet has room for the line under its picture, a lying phone only beside it.
    const isBelowPicture = isWide && height >= TALL;
    // The video player keeps its place in the tree when full screen is switched: the parts before
    // it become null instead of moving it, and the theme provider stays around it in both cases.
    // Moving it into a branch of its own would make React mount a new one. The popup and the
    // settings sheet stand outside the pressable page, so they also work in full screen.
    return (
      <Screen
        testID="VIDEO_DETAIL_SCREEN"
        observableScreen={observableScreen}
        disableForceUseSafeAreaView
        style={{ backgroundColor: surface }}
      >
        {isFullScreen ? null : <VideoBar {...props} />}
        {hasFailed ? (
          <StateView kind="error" text={videoStrings.videoGone} onAction={screenDelegate.retry} />
        ) : (
          // What is no word and no button closes the look-up.
          <Pressable
            accessible={false}
            focusable={false}
            tabIndex={-1}
            style={[styles.page, styles.ground, isWide ? styles.row : undefined]}
            onPress={lookupDelegate.close}
          >
            <ThemeProvider theme={isFullScreen ? Theme.DARK : theme}>
              <View style={isFullScreen ? styles.stage : isWide ? styles.left : undefined}>
                {isFullScreen ? <AbovePicture {...props} /> : null}
                <VideoPlayer
                  player={player}
                  source={source}
                  title={video?.title ?? ""}
                  style={isFullScreen ? styles.page : styles.picture}
                >
                  {isFullScreen ? <OverPicture {...props} /> : null}
                </VideoPlayer>
                {isFullScreen ? (
                  <BelowPicture {...props} />
                ) : (
                  <>
                    <SeekBar player={player} source={source} />
                    <PlayerControls player={player} changeRate={screenDelegate.changeRate} />
                    {isBelowPicture ? currentLine : null}
                  </>
                )}
              </View>
            </ThemeProvider>
            {isFullScreen ? null : (
              <View
                style={[styles.lines, isWide ? { borderColor: hairline, borderLeftWidth: 1 } : undefined]}
              >
                <EndOffer {...props} />
                {isBelowPicture ? null : currentLine}
                <SubtitleNotice {...props} />
                {visible ? (
                  <LineList
                    observableScreen={observableScreen}
                    lookupDelegate={lookupDelegate}
                    phrases={screenDelegate.phrases}
                    isBelowCurrentLine={hasCurrentLine}
                  />
                ) : null}
              </View>
            )}
          </Pressable>
        )}
        <PopupLookup
          screenLayout={screenLayout}
          observableScreen={observableScreen.popup}
          observableTranslateScreen={observableScreen.translate}
          screenDelegate={popupDelegate}
          closePopup={lookupDelegate.close}
        />
        {isSettingsOpen ? <VideoSettingsSheet {...props} /> : null}
      </Screen>
    );
  },
});

/** It gives way to the transcript where room is short, and scrolls then. */
const CurrentLine = observer(function CurrentLine(props: DetailProps) {
  const { observableScreen, screenDelegate } = props;
  const { lines, player } = observableScreen;
  // Undefined while the line is not to be read yet; `HiddenLine` stands in its place then. As it
  // is also the key, going from hidden to shown makes a new scroll view too, not only going from
  // one line to the next.
  const { readIndex } = player;
  const { text, secondaryText, note, hairline } = usePalette();
  // Without lines not even the placeholder is shown, and the transcript gets the room.
  if (lines.length === 0) return null;
  return (
    <ScrollView
      // Each line is read from its top.
      key={readIndex}
      testID="CURRENT_LINE"
      style={[styles.current, { borderColor: hairline }]}
      contentContainerStyle={styles.currentContent}
    >
      {readIndex === undefined ? (
        <HiddenLine isLarge color={note} showText={player.showText} />
      ) : (
        <SpokenLines
          observableScreen={observableScreen}
          lookupDelegate={screenDelegate.lookupDelegate}
          index={readIndex}
          color={text}
          translationColor={secondaryText}
          phrases={screenDelegate.phrases}
        />
      )}
    </ScrollView>
  );
});

/**
 * In a row the two sides share the width 3 to 2, so 1000 gives 600 and 400. Below each other, only
 * `lines` has a flex value and takes the height that is left. The picture would be 225 high at a
 * width of 400, but may shrink, which leaves room for the controls on a low window. The current
 * line grows with its text from 84 and may shrink as well.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  ground: { cursor: "auto" },
  row: { flexDirection: "row" },
  left: { flex: 3 },
  stage: { flex: 1, backgroundColor: paint.shade },
  // On a lying phone the controls come first.
  picture: { width: "100%", aspectRatio: 16 / 9, flexShrink: 1 },
  lines: { flex: 2 },
  // Either text can be cut where it meets the other.
  current: { flexGrow: 0, flexShrink: 1, borderBottomWidth: 1 },
  currentContent: { minHeight: 84, gap: 8, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 12 },
});
