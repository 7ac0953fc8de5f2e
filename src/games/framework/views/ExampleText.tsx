import { StyleSheet, type TextStyle } from "react-native";
import { config } from "@/core/config/config";
import { typography } from "@/core/theme/typography";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";
import { splitByWord } from "../texts/splitByWord";

interface Props {
  text: string;
  /** Marked yellow wherever it stands in the text. */
  word?: string;
  style?: TextStyle;
}

/** A sentence in which every word can be looked up by touching it. */
export function ExampleText({ text, word = "", style }: Props) {
  const { lineHeight: charHeight } = typography.body;
  const lookUp = (content: string) => (event: { nativeEvent: { pageX: number; pageY: number } }) => {
    const { pageX: x, pageY: y } = event.nativeEvent;
    showGlobalTrans({ content, context: text, x, y, charHeight });
  };
  return (
    <DefaultText style={style}>
      {splitByWord(text, word).flatMap((piece, index) =>
        piece.isWord ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pieces of a text are told apart by their place
          <DefaultText key={index} style={[style, styles.marked]} onPress={lookUp(piece.text)}>
            {piece.text}
          </DefaultText>
        ) : (
          piece.text.split(/(\s+)/).map((part, place) =>
            part.trim() ? (
              // biome-ignore lint/suspicious/noArrayIndexKey: as above
              <DefaultText key={`${index} ${place}`} style={style} onPress={lookUp(part)}>
                {part}
              </DefaultText>
            ) : (
              part
            ),
          )
        ),
      )}
    </DefaultText>
  );
}

const { warningSmooth, light } = config.styles;

const styles = StyleSheet.create({
  marked: { backgroundColor: warningSmooth, color: light.highEmphasis, fontWeight: "700", borderRadius: 4 },
});
