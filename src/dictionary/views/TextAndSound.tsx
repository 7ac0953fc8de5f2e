import { useEffect, useRef, useState } from "react";
import { StyleSheet, View } from "react-native";
import { link } from "@/core/media/link";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import type { SpeakText } from "../sound/createSpeakText";
import { SoundIcon } from "./SoundIcon";

interface Props {
  text: string;
  languageCode: string;
  /** The path of a recording, which is played in place of the device's voice. */
  sound?: string;
  /** Phonetic signs. */
  pron?: string;
  speakText: SpeakText;
}

/** A speaker that plays a text by itself, with how the text is said. */
export function TextAndSound({ text, languageCode, sound, pron, speakText }: Props) {
  const { secondaryText } = usePalette();
  const [isActive, setIsActive] = useState(false);
  const isShown = useRef(true);
  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  const play = () => {
    if (!text && !sound) return;
    setIsActive(true);
    const done = () => isShown.current && setIsActive(false);
    speakText(sound ? link(sound) : text, languageCode, done, Boolean(sound));
  };
  return (
    <View style={styles.row}>
      {pron ? <Phonetics text={pron} style={[styles.pron, { color: secondaryText }]} /> : null}
      <SoundIcon isActive={isActive} onPress={play} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { maxWidth: "100%", flexDirection: "row", alignItems: "center", gap: 4 },
  pron: { flexShrink: 1 },
});
