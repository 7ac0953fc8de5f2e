import { observer } from "mobx-react-lite";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { Theme } from "@/core/enums/Theme";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  text: string;
  speaker: GameSpeaker;
  onSpeak(): void;
}

/** What one could have said, to read and to hear. */
export const SampleAnswer = observer(function SampleAnswer({ theme, text, speaker, onSpeak }: Props) {
  const isActive = speaker.speakState.get() === ActivityState.ACTIVE;
  return (
    <View style={styles.row}>
      <DefaultText style={[styles.text, { color: getPalette(theme).text }]}>{text}</DefaultText>
      <SoundIcon theme={theme} isActive={isActive} onPress={onSpeak} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  text: { flex: 1 },
});
