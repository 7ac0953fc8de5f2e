/*
 * Draws the play button of a list and two chips that work as checkboxes. It keeps no state: the
 * flags come in as props and presses go out through the callbacks, so a chip looks selected only
 * once the owner has changed its flag.
 */
import { StyleSheet, View } from "react-native";
import { ButtonSize } from "@/core/enums/ButtonSize";
import { Button } from "@/ui-framework/controls/Button";
import { Chip } from "@/ui-framework/controls/Chip";
import { browsingStrings } from "../browsingStrings";

interface Props {
  isPlayListLoop: boolean;
  isPlayListShuffle: boolean;
  onPlay(): void;
  onLoop(): void;
  onShuffle(): void;
}

/** Plays a whole list, and says how. */
export function PlayListBar(props: Props) {
  const { isPlayListLoop, isPlayListShuffle, onPlay, onLoop, onShuffle } = props;
  return (
    <View style={styles.bar}>
      <Button
        testID="PLAY_LIST_BTN"
        size={ButtonSize.LARGE}
        icon="play"
        text={browsingStrings.playAll}
        style={styles.play}
        onPress={onPlay}
      />
      <Chip
        testID="LOOP_BTN"
        role="checkbox"
        icon="repeat"
        text={browsingStrings.loop}
        isSelected={isPlayListLoop}
        onPress={onLoop}
      />
      <Chip
        testID="SHUFFLE_BTN"
        role="checkbox"
        icon="shuffle"
        text={browsingStrings.shuffle}
        isSelected={isPlayListShuffle}
        onPress={onShuffle}
      />
    </View>
  );
}

/**
 * The button takes the width that the chips leave over, and the row wraps where they do not fit
 * side by side.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8, paddingBottom: 12 },
  play: { flexGrow: 1 },
});
