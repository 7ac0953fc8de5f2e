/*
 * Draws a sample answer beside a sound icon. The text is only shown here; what is heard is up to
 * onSpeak.
 */
import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  text: string;
  speaker: GameSpeaker;
  onSpeak(): void;
}

/** What one could have said, to read and to hear. */
export const SampleAnswer = observer(function SampleAnswer({ text, speaker, onSpeak }: Props) {
  const palette = usePalette();
  // Reading the observable state during render lets the observer redraw the icon when the speaker
  // starts or stops. The state belongs to the speaker as a whole, so the icon is also active while
  // the same speaker says something else.
  const isActive = speaker.speakState.get() === ActivityState.ACTIVE;
  return (
    <View style={styles.row}>
      <DefaultText style={[styles.text, { color: palette.text }]}>{text}</DefaultText>
      <SoundIcon isActive={isActive} onPress={onSpeak} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flex: 1 },
});
