/*
 * Shows the explained text as a heading with its phonetics below, and beside them a button to hear
 * it and one for videos. It keeps no state: the parent says whether the text is being spoken and
 * handles both presses. A long text shrinks to as little as half its size to fit three lines.
 */
import { StyleSheet, View } from "react-native";
import { BtnSayIt } from "@/dictionary/views/BtnSayIt";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { Phonetics } from "@/ui-framework/controls/Phonetics";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  text: string;
  /**
   * Empty when unknown; the line is then left out.
   */
  phonetic: string;
  isSpeaking: boolean;
  speakText(): void;
  /** Shows videos in which the text is said. */
  onClick(): void;
}

/** The text that is explained, and how it sounds. */
export function WordAi({ text, phonetic, isSpeaking, speakText, onClick }: Props) {
  const palette = usePalette();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <DefaultText
          kind="title"
          role="heading"
          numberOfLines={3}
          adjustsFontSizeToFit
          minimumFontScale={0.5}
          style={{ color: palette.text }}
        >
          {text}
        </DefaultText>
        {phonetic ? <Phonetics text={phonetic} kind="translation" style={{ color: palette.note }} /> : null}
      </View>
      <SoundIcon testID="SPEAK_BTN" isActive={isSpeaking} onPress={speakText} />
      <BtnSayIt onClick={onClick} />
    </View>
  );
}

/**
 * The texts may take the full width, and the row wraps, so the buttons move below a long text
 * instead of squeezing it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 4 },
  texts: { flexGrow: 1, maxWidth: "100%", marginRight: 4 },
});
