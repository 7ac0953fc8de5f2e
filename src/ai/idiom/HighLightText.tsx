import { type GestureResponderEvent, StyleSheet } from "react-native";
import { config } from "@/core/config/config";
import type { Theme } from "@/core/enums/Theme";
import { typography } from "@/core/theme/typography";
import { LookupText } from "@/dictionary/views/LookupText";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { AiIdiomScreenIds } from "./AiIdiomScreenIds";
import { cutAtPhrases } from "./cutAtPhrases";

interface Props {
  theme: Theme;
  text: string;
  phrases: readonly string[];
}

/** A text with phrases marked yellow. Touching one looks up all of it, elsewhere the word. */
export function HighLightText({ theme, text, phrases }: Props) {
  const color = getPalette(theme).text;
  const goDic =
    (content: string) =>
    ({ nativeEvent }: GestureResponderEvent) => {
      const { pageX: x, pageY: y } = nativeEvent;
      showGlobalTrans({ content, context: text, x, y, charHeight: typography.body.lineHeight });
    };
  let place = 0;
  return (
    <DefaultText testID={AiIdiomScreenIds.SOURCE_TEXT} style={{ color }}>
      {cutAtPhrases(text, phrases).map((piece) => {
        const key = place;
        place += piece.text.length;
        return piece.isPhrase ? (
          <DefaultText
            key={key}
            testID={AiIdiomScreenIds.PHRASE}
            style={styles.marked}
            onPress={goDic(piece.text)}
          >
            {piece.text}
          </DefaultText>
        ) : (
          <LookupText key={key} text={piece.text} context={text} style={{ color }} />
        );
      })}
    </DefaultText>
  );
}

const { warningSmooth, light } = config.styles;
const styles = StyleSheet.create({
  marked: { backgroundColor: warningSmooth, color: light.highEmphasis, fontWeight: "700" },
});
