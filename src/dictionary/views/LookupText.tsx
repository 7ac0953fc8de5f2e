import { type GestureResponderEvent, StyleSheet, type TextStyle } from "react-native";
import { config } from "@/core/config/config";
import { compareText } from "@/core/text/compareText";
import { cutWords } from "@/core/text/cutWords";
import { typography } from "@/core/theme/typography";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { showGlobalTrans } from "@/ui-framework/root/showGlobalTrans";

interface Props {
  text: string;
  /** Marked yellow wherever it stands in the text. */
  word?: string;
  /** The whole text, where this is a piece of it. */
  context?: string;
  kind?: "body" | "name" | "translation" | "note";
  style?: TextStyle;
}

/** A text in which every word can be looked up by touching it. */
export function LookupText({ text, word = "", context = text, kind = "body", style }: Props) {
  const lookUp =
    (content: string) =>
    ({ nativeEvent }: GestureResponderEvent) => {
      const { pageX: x, pageY: y } = nativeEvent;
      showGlobalTrans({ content, context, x, y, charHeight: typography[kind].lineHeight });
    };
  let end = 0;
  const pieces = cutWords(text).flatMap(({ word: part, index }) => {
    const gap = text.slice(end, index);
    end = index + part.length;
    const isMarked = word !== "" && compareText(part, word);
    return [
      gap,
      <DefaultText
        key={index}
        kind={kind}
        style={[style, isMarked ? styles.marked : undefined]}
        onPress={lookUp(part)}
      >
        {part}
      </DefaultText>,
    ];
  });
  return (
    <DefaultText kind={kind} style={style}>
      {pieces}
      {text.slice(end)}
    </DefaultText>
  );
}

const { warningSmooth, light } = config.styles;
const styles = StyleSheet.create({
  marked: { backgroundColor: warningSmooth, color: light.highEmphasis, fontWeight: "700" },
});
