import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { SoundIcon } from "@/dictionary/views/SoundIcon";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { aiStrings } from "../aiStrings";

interface Props {
  theme: Theme;
  text: string;
  phonetic: string;
  isSpeaking: boolean;
  speakText(): void;
  /** Shows videos in which the text is said. */
  onClick(): void;
}

/** The text that is explained, and how it sounds. */
export function WordAi({ theme, text, phonetic, isSpeaking, speakText, onClick }: Props) {
  const palette = getPalette(theme);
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
        {phonetic ? (
          <DefaultText kind="translation" style={{ color: palette.note }}>{`[${phonetic}]`}</DefaultText>
        ) : null}
      </View>
      <SoundIcon testID="SPEAK_BTN" theme={theme} isActive={isSpeaking} onPress={speakText} />
      <IconButton theme={theme} icon="film" label={aiStrings.inVideos} onPress={onClick} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 4 },
  texts: { flex: 1, marginRight: 4 },
});
