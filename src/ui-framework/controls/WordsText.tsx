import type { GestureResponderEvent, StyleProp, TextStyle } from "react-native";
import { type CutWord, cutWords } from "@/core/text/cutWords";
import type { TextStyleName } from "@/core/theme/typography";
import { DefaultText } from "./DefaultText";

interface Props {
  text: string;
  kind: TextStyleName;
  style?: StyleProp<TextStyle>;
  /** What sets this word apart from the others. */
  getWordStyle(word: CutWord): StyleProp<TextStyle>;
  onWord(word: CutWord, event: GestureResponderEvent): void;
}

/** A text of which every word takes touches of its own. */
export function WordsText({ text, kind, style, getWordStyle, onWord }: Props) {
  let end = 0;
  const pieces = cutWords(text).flatMap((cut) => {
    const gap = text.slice(end, cut.index);
    end = cut.index + cut.word.length;
    return [
      gap,
      <DefaultText
        key={cut.index}
        kind={kind}
        suppressHighlighting
        style={[style, getWordStyle(cut)]}
        onPress={(event) => onWord(cut, event)}
      >
        {cut.word}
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
