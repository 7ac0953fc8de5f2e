import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { config } from "@/core/config/config";
import { ActivityState } from "@/core/enums/ActivityState";
import { Theme } from "@/core/enums/Theme";
import { fade } from "@/core/theme/changeColor";
import { PopupLookup } from "@/dictionary/popup/PopupLookup";
import type { OpenScreen } from "@/ui-framework/containers/OpenScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { StateView } from "@/ui-framework/controls/StateView";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { PlayerControls } from "../player/PlayerControls";
import { SeekBar } from "../player/SeekBar";
import { VideoPlayer } from "../player/VideoPlayer";
import { VideoSettingsSheet } from "../settings/VideoSettingsSheet";
import { LineList } from "../subtitles/LineList";
import { NoSubtitles } from "../subtitles/NoSubtitles";
import { SubtitleLine } from "../subtitles/SubtitleLine";
import { videoStrings } from "../videoStrings";
import type { ObservableVideoDetailScreen } from "./ObservableVideoDetailScreen";
import { VideoBar } from "./VideoBar";
import type { VideoDetailFactory } from "./VideoDetailFactory";
import type { VideoDetailParams } from "./VideoDetailParams";
import type { VideoDetailScreenDelegate } from "./VideoDetailScreenDelegate";

type Props = OpenScreen<
  VideoDetailParams,
  VideoDetailFactory,
  ObservableVideoDetailScreen,
  VideoDetailScreenDelegate
>;

/** The widest window in which the lines stand below the video. */
const NARROW = 576;
const TALL = 600;

/** A video over its lines, or beside them where the window lies. */
export const VideoDetailScreen = observer(function VideoDetailScreen(props: Props) {
  const { themeStore, observableScreen, screenDelegate, passedProps } = props;
  const { theme } = themeStore;
  const { screenLayout, video, source, fetchState, isFullScreen, isSettingsOpen, player } = observableScreen;
  const { lookupDelegate, popupDelegate } = screenDelegate.parts;
  const isWide = screenLayout.width > NARROW && screenLayout.width > screenLayout.height;
  const { surface, hairline } = getPalette(theme);
  const phrases = (passedProps.listPharse ?? []).map(({ wordP }) => wordP);
  const currentLine = <CurrentLine {...props} phrases={phrases} />;
  // A tablet has room for the line under its picture, a lying phone only beside it.
  const isBelowPicture = isWide && screenLayout.height >= TALL;
  return (
    <Screen
      testID="VIDEO_DETAIL_SCREEN"
      observableScreen={observableScreen}
      disableForceUseSafeAreaView
      style={{ backgroundColor: surface }}
    >
      {isFullScreen ? null : (
        <VideoBar
          title={video?.title ?? ""}
          leave={screenDelegate.leave}
          openSettings={screenDelegate.openSettings}
          toggleFullScreen={screenDelegate.toggleFullScreen}
        />
      )}
      {fetchState === ActivityState.ERROR ? (
        <StateView theme={theme} kind="error" text={videoStrings.videoGone} onAction={screenDelegate.load} />
      ) : (
        <View style={[styles.page, isWide ? styles.row : undefined]}>
          <View style={isFullScreen ? styles.full : isWide ? styles.left : undefined}>
            <VideoPlayer
              player={player}
              source={source}
              title={video?.title ?? ""}
              style={isFullScreen ? styles.full : styles.picture}
            >
              {isFullScreen ? <FullScreenLayer {...props} phrases={phrases} /> : null}
            </VideoPlayer>
            {isFullScreen ? null : (
              <>
                <SeekBar theme={theme} player={player} />
                <PlayerControls theme={theme} player={player} changeRate={screenDelegate.changeRate} />
                {isBelowPicture ? currentLine : null}
              </>
            )}
          </View>
          {isFullScreen ? null : (
            <View style={[styles.lines, isWide ? { borderColor: hairline, borderLeftWidth: 1 } : undefined]}>
              {isBelowPicture ? null : currentLine}
              <LineList
                theme={theme}
                observableScreen={observableScreen}
                lookupDelegate={lookupDelegate}
                phrases={phrases}
              />
            </View>
          )}
        </View>
      )}
      <PopupLookup
        theme={theme}
        screenLayout={screenLayout}
        observableScreen={observableScreen.popup}
        observableTranslateScreen={observableScreen.translate}
        screenDelegate={popupDelegate}
        closePopup={lookupDelegate.close}
      />
      {isSettingsOpen ? (
        <VideoSettingsSheet
          theme={theme}
          observableScreen={observableScreen}
          screenDelegate={screenDelegate}
        />
      ) : null}
    </Screen>
  );
});

type PartProps = Props & { phrases: readonly string[] };

const CurrentLine = observer(function CurrentLine({
  themeStore,
  observableScreen,
  screenDelegate,
  phrases,
}: PartProps) {
  const { clipDetail, lines, shownIndex, isTextDelayed, fetchState } = observableScreen;
  const { text, secondaryText, note } = getPalette(themeStore.theme);
  return (
    <View testID="CURRENT_LINE" style={styles.current}>
      {isTextDelayed ? (
        <DefaultText kind="title" style={{ color: note }}>
          {videoStrings.listenFirst}
        </DefaultText>
      ) : lines.length > 0 ? (
        <SubtitleLine
          observableScreen={observableScreen}
          lookupDelegate={screenDelegate.parts.lookupDelegate}
          index={shownIndex}
          isLarge
          color={text}
          translationColor={secondaryText}
          phrases={phrases}
        />
      ) : clipDetail && fetchState === ActivityState.INACTIVE ? (
        <NoSubtitles
          theme={themeStore.theme}
          videoId={clipDetail._id}
          aiSubtitleDelegate={screenDelegate.parts.aiSubtitleDelegate}
          onMake={screenDelegate.makeSubtitles}
        />
      ) : null}
    </View>
  );
});

/** The subtitles lie on the picture; the controls only while the video waits. */
const FullScreenLayer = observer(function FullScreenLayer(props: PartProps) {
  const { observableScreen, screenDelegate, phrases } = props;
  const { player, shownIndex, isTextDelayed } = observableScreen;
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      {player.isPlaying ? null : (
        <Touchable
          testID="LEAVE_FULL_SCREEN_BTN"
          aria-label={videoStrings.leaveFullScreen}
          style={styles.leave}
          onPress={screenDelegate.toggleFullScreen}
        >
          <Feather name="minimize" size={24} color={white} />
        </Touchable>
      )}
      {isTextDelayed ? null : (
        <SubtitleLine
          observableScreen={observableScreen}
          lookupDelegate={screenDelegate.parts.lookupDelegate}
          index={shownIndex}
          isLarge
          color={white}
          translationColor={dark.secondaryTextColor}
          phrases={phrases}
          style={styles.caption}
        />
      )}
      {player.isPlaying ? null : (
        <View style={styles.controls}>
          <SeekBar theme={Theme.DARK} player={player} />
          <PlayerControls theme={Theme.DARK} player={player} changeRate={screenDelegate.changeRate} />
        </View>
      )}
    </View>
  );
});

const { white, grayDarkest, dark } = config.styles;
const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: "row" },
  left: { flex: 3 },
  full: { flex: 1 },
  // On a lying phone the controls come first.
  picture: { width: "100%", aspectRatio: 16 / 9, flexShrink: 1 },
  lines: { flex: 2 },
  current: { minHeight: 84, paddingHorizontal: 16, paddingTop: 8, paddingBottom: 16 },
  layer: { ...StyleSheet.absoluteFill, justifyContent: "flex-end" },
  leave: {
    position: "absolute",
    top: 12,
    right: 12,
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: fade(grayDarkest, 0.38),
  },
  caption: {
    alignSelf: "center",
    maxWidth: 720,
    marginHorizontal: 16,
    marginBottom: 16,
    borderRadius: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: fade(grayDarkest, 0.28),
  },
  controls: { backgroundColor: fade(grayDarkest, 0.28) },
});
