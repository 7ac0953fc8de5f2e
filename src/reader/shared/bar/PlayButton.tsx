/*
 * The round button that starts and stops reading aloud. It shows what a press will do, not what is
 * going on: "pause" while the reader reads, "play" while it is silent.
 */
import Feather from "@expo/vector-icons/Feather";
import { StyleSheet } from "react-native";
import { Touchable } from "@/ui-framework/controls/Touchable";
import { paint } from "@/ui-framework/styles/paint";
import { readerStrings } from "../readerStrings";

interface Props {
  isReadAudio: boolean;
  disabled?: boolean;
  onPress(): void;
}

/**
 * Not an observer, so the parent has to read `isReadAudio` from its model and pass it down anew;
 * the parent also decides what a press does.
 */
export function PlayButton({ isReadAudio, disabled, onPress }: Props) {
  return (
    <Touchable
      testID="READ_ALOUD_BTN"
      aria-label={isReadAudio ? readerStrings.stopReading : readerStrings.readAloud}
      shrinks
      disabled={disabled}
      style={[styles.play, disabled ? styles.disabled : undefined]}
      onPress={onPress}
    >
      <Feather name={isReadAudio ? "pause" : "play"} size={22} color={paint.white} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  play: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: paint.accent,
  },
  disabled: { opacity: 0.4 },
});
