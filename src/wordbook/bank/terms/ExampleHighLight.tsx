import type { TextProps, TextStyle } from "react-native";
import { config } from "@/core/config/config";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { splitAround } from "./splitAround";

interface Props extends Pick<TextProps, "numberOfLines"> {
  text: string;
  /** The studied word, in colour. */
  highlight?: string;
  /** What the learner looks for, marked yellow. */
  textSearch?: string;
  styleText?: TextStyle;
}

/** A text in which words stand out. */
export function ExampleHighLight({ text, highlight = "", textSearch = "", styleText, numberOfLines }: Props) {
  if (!text) return null;
  const mark = (part: string, style?: TextStyle) =>
    splitAround(part, textSearch.trim()).map(({ key, text: piece, isMatch }) => (
      <DefaultText key={key} style={[styleText, style, isMatch ? styles.found : undefined]}>
        {piece}
      </DefaultText>
    ));
  return (
    <DefaultText numberOfLines={numberOfLines} style={styleText}>
      {splitAround(text, highlight).map(({ key, text: part, isMatch }) => (
        <DefaultText key={key} style={styleText}>
          {mark(part, isMatch ? styles.word : undefined)}
        </DefaultText>
      ))}
    </DefaultText>
  );
}

const { azure, warningSmooth, light } = config.styles;

const styles = {
  word: { color: azure },
  found: { backgroundColor: warningSmooth, color: light.highEmphasis },
};
