/*
 * Draws what surrounds and covers the picture in full screen: captions, player controls, seek bar
 * and two buttons. The settings and the kind of source are turned into a map from zone to text,
 * and each caption looks up its own zone in it, so the places are decided at one point. For a
 * hosted source the map puts all text beneath the picture, and a row there holds the controls as
 * well. Player, lines and settings are shared observables, so a change redraws the parts that read
 * it.
 */
import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { SubtitlePos } from "@/core/enums/SubtitlePos";
import { Theme } from "@/core/enums/Theme";
import { TransFirst } from "@/core/enums/TransFirst";
import { fade } from "@/core/theme/changeColor";
import { columnWidths } from "@/core/theme/measures";
import type { IconPicture } from "@/core/theme/PictureSource";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { paint } from "@/ui-framework/styles/paint";
import { isHosted } from "../player/PlayableSource";
import { PlayerControls } from "../player/PlayerControls";
import { SeekBar } from "../player/SeekBar";
import type { VideoDetailSettings } from "../settings/ObservableVideoDetailSettings";
import { HiddenLine } from "../subtitles/HiddenLine";
import { SpokenLines } from "../subtitles/SubtitleLine";
import { videoStrings } from "../videoStrings";
import type { DetailProps } from "./VideoDetailScreenDelegate";

/** "above" and "below" are beside the picture, the others on it. */
type CaptionZone = "above" | "top" | "middle" | "bottom" | "below";

/**
 * A zone without a key shows nothing. With "both", subtitle and translation stand together in that
 * zone.
 */
type Captions = Partial<Record<CaptionZone, "both" | "text" | "translation">>;

/** Where subtitle and translation stand in full screen. */
function placeCaptions(
  { subFullView, subPos, transFirst }: VideoDetailSettings["other"],
  isHosted: boolean,
): Captions {
  // With captions off, the empty map leaves the zones without a part, so neither caption nor band
  // is drawn, whatever position is chosen.
  if (!subFullView) return {};
  // This comes before the chosen position is looked up, so a hosted source has both texts below
  // even when `subPos` says top or middle.
  if (isHosted) return { below: "both" };
  // `first` is the upper of the two places. With topBottom and `TransFirst.On` the result is top:
  // "translation", bottom: "text"; the positions with both texts in one zone ignore the order
  // here.
  const [first, second] =
    transFirst === TransFirst.On ? (["translation", "text"] as const) : (["text", "translation"] as const);
  // Typed as a full record, so a new `SubtitlePos` does not compile until it has a place. Only
  // bothCenter fills the middle, and it leaves the bottom free, on which `OverPicture` relies.
  const places: Record<SubtitlePos, Captions> = {
    [SubtitlePos.bothTop]: { top: "both" },
    [SubtitlePos.bothCenter]: { middle: "both" },
    [SubtitlePos.bothBottom]: { bottom: "both" },
    [SubtitlePos.topBottom]: { top: first, bottom: second },
    [SubtitlePos.bothAround]: { above: first, below: second },
  };
  return places[subPos];
}

/**
 * Call it while an observer draws: settings and source are read at that moment, which is what lets
 * the captions follow a change.
 */
const getCaptions = ({ observableScreen: { settings, source } }: DetailProps) =>
  placeCaptions(settings.other, isHosted(source));

export const AbovePicture = observer(function AbovePicture(props: DetailProps) {
  return <Band {...props} zone="above" />;
});

/** The controls lie on the picture while it waits, and never where they would move a caption. */
export const OverPicture = observer(function OverPicture(props: DetailProps) {
  const { observableScreen, screenDelegate } = props;
  const { player, lookedUp, source } = observableScreen;
  // These replace the zero offsets of `absoluteFill` at the sides and the bottom; at the top the
  // layer still reaches the edge.
  const { left, right, bottom } = useSafeAreaInsets();
  // Wider than the condition for `controls`: while the player is not ready or has failed, the seek
  // bar and the buttons remain, so full screen can still be left. During a look-up they are gone,
  // although the video stands still.
  const hasControls = !player.isPlaying && !lookedUp;
  const controls =
    hasControls && player.isReady && !player.hasFailed ? (
      <View style={styles.controls}>
        <PlayerControls player={player} changeRate={screenDelegate.changeRate} />
      </View>
    ) : null;
  // With the middle taken, the controls move to the bottom zone. No caption is lost by it, as
  // bothCenter gives the bottom no text.
  const isMiddleTaken = getCaptions(props).middle !== undefined;
  // `box-none` lets a touch on an empty part of these layers pass to what lies under them, while
  // the captions and buttons inside can still take theirs.
  return (
    <View pointerEvents="box-none" style={[styles.layer, { left, right, bottom }]}>
      {isMiddleTaken ? (
        <View pointerEvents="box-none" style={[styles.layer, styles.zone, styles.middle]}>
          <Caption {...props} zone="middle" />
        </View>
      ) : null}
      <View pointerEvents="box-none" style={[styles.zone, styles.top]}>
        <Caption {...props} zone="top" />
      </View>
      {/* They have what the captions leave. */}
      <View pointerEvents="box-none" style={[styles.zone, styles.middle]}>
        {isMiddleTaken ? null : controls}
      </View>
      <View pointerEvents="box-none" style={[styles.zone, styles.bottom]}>
        {isMiddleTaken ? controls : <Caption {...props} zone="bottom" />}
      </View>
      {hasControls ? (
        <>
          <View style={styles.seek}>
            <SeekBar player={player} source={source} />
          </View>
          <View style={styles.corner}>
            <Buttons {...props} />
          </View>
        </>
      ) : null}
    </View>
  );
});

/** Nothing may lie over the player of a host, so all that belongs to it stands here. */
export const BelowPicture = observer(function BelowPicture(props: DetailProps) {
  const { observableScreen, screenDelegate } = props;
  const { player, source } = observableScreen;
  const { left, right, bottom } = useSafeAreaInsets();
  // The row for a hosted source stays while the video plays, unlike the controls on the picture,
  // which go away then.
  return (
    <View style={{ paddingLeft: left, paddingRight: right, paddingBottom: bottom }}>
      <Band {...props} zone="below" />
      {isHosted(source) ? (
        <View style={styles.row}>
          <View style={styles.beside}>
            <SeekBar player={player} source={source} />
          </View>
          <View style={styles.controlsInRow}>
            <PlayerControls player={player} changeRate={screenDelegate.changeRate} />
          </View>
          <View style={styles.buttons}>
            <Buttons {...props} />
          </View>
        </View>
      ) : null}
    </View>
  );
});

/**
 * Both functions are taken out of the delegate and called without it, so they must be bound to it.
 */
function Buttons({ screenDelegate: { openSettings, toggleFullScreen } }: DetailProps) {
  const button = (testID: string, icon: IconPicture["icon"], label: string, onPress: () => void) => (
    <Touchable testID={testID} aria-label={label} style={styles.button} onPress={onPress}>
      <Feather name={icon} size={24} color={paint.white} />
    </Touchable>
  );
  // The corner is a reversed column, so there the second button, which leaves full screen, stands
  // on top. In the row below the picture the settings come first.
  return (
    <>
      {button("VIDEO_SETTINGS_BTN", "type", videoStrings.subtitleSettings, openSettings)}
      {button("LEAVE_FULL_SCREEN_BTN", "minimize", videoStrings.leaveFullScreen, toggleFullScreen)}
    </>
  );
}

type ZoneProps = DetailProps & { zone: CaptionZone };

/** It keeps its height while a line is hidden or has no translation, so that the picture does not jump. */
const Band = observer(function Band(props: ZoneProps) {
  const part = getCaptions(props)[props.zone];
  // The band goes only when the zone has no part or there are no lines at all; an empty caption
  // inside it still leaves the minimum height.
  if (!part || props.observableScreen.lines.length === 0) return null;
  return (
    <View style={[styles.band, part === "both" ? styles.wideBand : undefined]}>
      <Caption {...props} />
    </View>
  );
});

const Caption = observer(function Caption(props: ZoneProps) {
  const { observableScreen, screenDelegate, zone } = props;
  const { player, lines } = observableScreen;
  // Undefined while the line is not to be read yet. Only the zone with the subtitle then shows the
  // placeholder: with text at the top and translation at the bottom, `HiddenLine` stands at the
  // top and the bottom stays empty.
  const { readIndex } = player;
  const part = getCaptions(props)[zone];
  if (!part || lines.length === 0) return null;
  return (
    <View testID={`CAPTION_${zone}`} style={styles.captionPlace}>
      {readIndex !== undefined ? (
        <SpokenLines
          observableScreen={observableScreen}
          lookupDelegate={screenDelegate.lookupDelegate}
          index={readIndex}
          only={part === "both" ? undefined : part}
          color={paint.white}
          translationColor={dark.secondaryText}
          phrases={screenDelegate.phrases}
          style={styles.caption}
        />
      ) : part === "translation" ? null : (
        <HiddenLine isLarge color={paint.white} style={styles.caption} showText={player.showText} />
      )}
    </View>
  );
});

/**
 * Fixed when the module loads, so the translation keeps its dark-theme colour whatever theme is in
 * use.
 */
const dark = getPalette(Theme.DARK);
const veil = fade(paint.shade, 0.28);
const BUTTON = 48;
/**
 * A caption at the top starts 48 + 16 = 64 from the side, past the corner buttons, which end at 8
 * + 48 = 56. The row below the picture needs 140 + 320 + 2 × 48 + 4 = 560; with less width it
 * wraps, with more the seek bar takes the rest.
 */
const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  zone: { alignItems: "center" },
  // Clear of the buttons in the corner.
  top: { paddingTop: 12, paddingHorizontal: BUTTON },
  middle: { flex: 1, justifyContent: "center" },
  bottom: { paddingBottom: 40 },
  band: { minHeight: 48, alignItems: "center", justifyContent: "center" },
  wideBand: { minHeight: 76 },
  captionPlace: { gap: 4, maxWidth: columnWidths.reading, marginHorizontal: 16 },
  caption: { borderRadius: 12, paddingHorizontal: 16, paddingVertical: 8, backgroundColor: veil },
  controls: { width: 400, maxWidth: "100%", borderRadius: 32, backgroundColor: veil },
  seek: { position: "absolute", left: 0, right: 0, bottom: 0, backgroundColor: veil },
  corner: { position: "absolute", top: 12, right: 8, flexDirection: "column-reverse", gap: 8 },
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "center",
    paddingRight: 4,
  },
  // All stand in one row on the smallest lying phone.
  beside: { flexGrow: 1, flexBasis: 140, paddingHorizontal: 16 },
  controlsInRow: { width: 320 },
  buttons: { flexDirection: "row" },
  button: {
    width: BUTTON,
    height: BUTTON,
    borderRadius: BUTTON / 2,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: fade(paint.shade, 0.38),
  },
});
