/*
 * Shows a row of buttons, one for each recording, and plays the one pressed through the shared
 * speaker. The speaker's state locks the other buttons until the sound ends, and the local index
 * tells which one to highlight.
 */
import { observer } from "mobx-react-lite";
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { ActivityState } from "@/core/enums/ActivityState";
import type { GameSpeaker } from "@/exercises/play/GameSpeaker";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { getRecording } from "../list/getRecording";

interface Props {
  /**
   * Texts must differ, since they are the keys of the rows.
   */
  pronuns: readonly { text: string; audio: string }[];
  speaker: GameSpeaker;
  /** Of each speaker. */
  size: number;
}

/** Recordings to tell apart. Only one is heard at a time. */
export const QuestionMultiAudio = observer(function QuestionMultiAudio({ pronuns, speaker, size }: Props) {
  const palette = usePalette();
  // Not reset when a sound ends; isSpeaking decides whether it counts.
  const [curSpeakIndex, setCurSpeakIndex] = useState(-1);
  // Read while rendering, so that the observer draws the buttons anew when speech starts or stops.
  const isSpeaking = speaker.speakState.get() === ActivityState.ACTIVE;
  return (
    <View style={styles.rows}>
      {pronuns.map(({ text, audio }, index) => (
        <View key={text} style={styles.row}>
          <IconButton
            kind={isSpeaking && index === curSpeakIndex ? "stage" : "tinted"}
            size={size}
            icon="volume-2"
            label={text}
            disabled={isSpeaking && index !== curSpeakIndex}
            onPress={() => {
              // Only the active button can still be pressed during speech, and that press must not
              // start it over.
              if (isSpeaking) return;
              setCurSpeakIndex(index);
              speaker.speakTerm({ vocabularyTerm: text, audio_f: getRecording(audio) });
            }}
          />
          <DefaultText style={{ color: palette.text }}>{text.toUpperCase()}</DefaultText>
        </View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  rows: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", columnGap: 24, rowGap: 8 },
  row: { flexDirection: "row", alignItems: "center", gap: 12 },
});
