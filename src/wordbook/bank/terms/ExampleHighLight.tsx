import type { TextProps, TextStyle } from "react-native";
import { config } from "@/core/config/config";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { splitAround } from "./splitAround";

interface Props extends Pick<TextProps, "numberOfLines"> {
  text: string;
  /** What the learner looks for, marked yellow. */
  textSearch?: string;
  styleText?: TextStyle;
}

/** A text in which the words that were looked for stand out. */
export function ExampleHighLight({ text, textSearch = "", styleText, numberOfLines }: Props) {
  if (!text) return null;
  return (
    <DefaultText numberOfLines={numberOfLines} style={styleText}>
      {splitAround(text, textSearch.trim()).map(({ key, text: piece, isMatch }) =>
        isMatch ? (
          <DefaultText key={key} style={[styleText, FOUND]}>
            {piece}
          </DefaultText>
        ) : (
          piece
        ),
      )}
    </DefaultText>
  );
}

const { warningSmooth, light } = config.styles;
const FOUND = { backgroundColor: warningSmooth, color: light.highEmphasis };
