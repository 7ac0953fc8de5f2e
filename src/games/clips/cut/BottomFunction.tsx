/*
 * Draws the bar below the lines of a clip: cancel, play or pause, and finish. It keeps no state,
 * so what it shows follows from its props and each press goes to the caller.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { strings } from "@/core/strings/strings";
import { StageButton } from "@/exercises/stage/StageButton";
import { Button } from "@/ui-framework/controls/Button";
import { videoStrings } from "@/video/videoStrings";

interface Props {
  /**
   * The icon and the label name what a press will do, so a paused video shows "play".
   */
  paused: boolean;
  canFinish: boolean;
  onClickCancel(): void;
  playPause(): void;
  onClickFinish(): void;
}

export function BottomFunction({ paused, canFinish, onClickCancel, playPause, onClickFinish }: Props) {
  // Both outer buttons share this; their equal flex keeps the round button in the middle, however
  // long the texts are.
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

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", gap: 8 },
  cell: { flex: 1 },
});
