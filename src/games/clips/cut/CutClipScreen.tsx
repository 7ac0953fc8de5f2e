/*
 * Joins the player, the timeline and the list of lines on one screen for cutting a clip. They
 * share one observable model and one delegate, so a range changed in one part shows in the others.
 * The lines are loaded on mount, and finishing stays disabled while there are none or while the
 * clip is being saved. The halves stand side by side on a wide screen and one above the other on a
 * tall one.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { ScreenName } from "@/core/enums/ScreenName";
import { formatString } from "@/core/strings/formatString";
import { strings } from "@/core/strings/strings";
import { columnWidths } from "@/core/theme/measures";
import { GameStage } from "@/exercises/stage/GameStage";
import { onPaper } from "@/exercises/stage/onPaper";
import { StageButton } from "@/exercises/stage/StageButton";
import { stage } from "@/exercises/stage/stage";
import { defineScreen } from "@/ui-framework/containers/defineScreen";
import { Screen } from "@/ui-framework/containers/Screen";
import { Button } from "@/ui-framework/controls/Button";
import { TextField } from "@/ui-framework/controls/TextField";
import { VideoPlayer } from "@/video/player/VideoPlayer";
import { videoStrings } from "@/video/videoStrings";
import { clipStrings } from "../clipStrings";
import { getPictureLimit } from "../frame/getPictureLimit";
import { CutClipScreenDelegate, ObservableCutClipScreen } from "./CutClipScreenDelegate";
import { PlayTimeLineView } from "./PlayTimeLineView";
import { SelectSub } from "./SelectSub";

/**
 * Made once, outside the view: a component created during a render would be a new type each time,
 * and the field would remount and lose its focus while typing.
 */
const NameField = onPaper(TextField);

/** A video over its lines, of which the learner chooses the first and the last one of a clip. */
export const CutClipScreenContainer = defineScreen({
  name: ScreenName.CUT_CLIP_SCREEN,
  kind: "night",
  model: ({ passedProps }) => new ObservableCutClipScreen(passedProps.videoDetail),
  delegate: (screen) => new CutClipScreenDelegate(screen),
  // The first draw may come before there are lines, so the view below has to cope with an empty
  // list.
  onMount: ({ screenDelegate }) => screenDelegate.load(),
  // Keeps the video from playing on beneath a screen that covers this one.
  onDisappear: ({ observableScreen }) => observableScreen.player.pause(),
  view: ({ observableScreen, screenDelegate }) => {
    // The isSaving flag guards against a second press on finish while the first is still being
    // worked on.
    const { screenLayout, player, source, lines, startIndex, nameClip, isSaving } = observableScreen;
    // A square counts as upright: 1024 by 768 puts the halves side by side, 800 by 800 stacks
    // them.
    const isLying = screenLayout.width > screenLayout.height;
    // Follows the chosen start, so the suggested name and the player's title change with it. With
    // no line at that index it is empty. The suggestion is just a placeholder: nameClip stays as
    // it is until the learner types.
    const firstLine = lines[startIndex]?.transcript ?? "";
    return (
      <Screen testID="CUT_CLIP_SCREEN" observableScreen={observableScreen} style={styles.screen}>
        <GameStage
          topBarID="CUT_CLIP_SCREEN_TOP_BAR"
          layout={screenLayout}
          top={
            <>
              <StageButton testID="BACK_BTN" icon="x" label={strings.Close} onPress={screenDelegate.leave} />
              {/* Up here no keyboard covers it. */}
              <NameField
                testID="CLIP_NAME_INPUT"
                label={clipStrings.clipName}
                hidesLabel
                placeholder={formatString(clipStrings.clipNamed, firstLine)}
                maxLength={100}
                value={nameClip}
                onChangeText={screenDelegate.setName}
                style={styles.name}
              />
            </>
          }
        >
          <View style={[styles.halves, isLying ? styles.lying : undefined]}>
            <View style={[styles.left, isLying ? styles.beside : undefined]}>
              <VideoPlayer
                player={player}
                source={source}
                title={firstLine}
                style={[styles.picture, getPictureLimit(screenLayout)]}
              />
              <PlayTimeLineView screen={observableScreen} delegate={screenDelegate} />
            </View>
            <View style={styles.half}>
              <SelectSub screen={observableScreen} delegate={screenDelegate} />
              <BottomFunction
                paused={!player.isPlaying}
                canFinish={!isSaving && lines.length > 0}
                onClickCancel={screenDelegate.leave}
                playPause={screenDelegate.playPause}
                onClickFinish={screenDelegate.finish}
              />
            </View>
          </View>
        </GameStage>
      </Screen>
    );
  },
});

interface BottomProps {
  paused: boolean;
  /**
   * Disables finish alone; cancelling and playing stay possible while a clip is saved.
   */
  canFinish: boolean;
  onClickCancel(): void;
  playPause(): void;
  onClickFinish(): void;
}

/**
 * Holds no state of its own: the player's isPlaying comes in reversed as paused, and the presses
 * go straight to the delegate's handlers.
 */
function BottomFunction({ paused, canFinish, onClickCancel, playPause, onClickFinish }: BottomProps) {
  // Spread first in each button, so a prop written after it would win over the shared one.
  const cell = { size: ButtonSize.LARGE, style: styles.cell };
  return (
    <View style={styles.bar}>
      <Button
        {...cell}
        testID="CANCEL_CUT_BTN"
        kind="text"
        text={strings.back_cut_clip}
        onPress={onClickCancel}
      />
      <StageButton
        testID="PLAY_CLIP_BTN"
        icon={paused ? "play" : "pause"}
        label={paused ? videoStrings.play : videoStrings.pause}
        isRound
        onPress={playPause}
      />
      <Button
        {...cell}
        testID="FINISH_CUT_BTN"
        text={strings.finish_cut_clip}
        disabled={!canFinish}
        onPress={onClickFinish}
      />
    </View>
  );
}

/**
 * On a wide screen beside comes after left in the style array, so its stretch replaces the
 * centring there, while the maximum width still holds. The left half and the picture may shrink,
 * so on a low screen the video gives up height to the lines below it.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: stage.ground },
  name: { flex: 1, marginRight: 8 },
  halves: { flex: 1, gap: 4 },
  lying: { flexDirection: "row", gap: 24 },
  half: { flex: 1, gap: 8 },
  beside: { flex: 1, alignSelf: "stretch" },
  left: { width: "100%", maxWidth: columnWidths.reading, alignSelf: "center", flexShrink: 1, gap: 4 },
  picture: { width: "100%", aspectRatio: 16 / 9, flexShrink: 1 },
  bar: { flexDirection: "row", alignItems: "center", gap: 8 },
  cell: { flex: 1 },
});
