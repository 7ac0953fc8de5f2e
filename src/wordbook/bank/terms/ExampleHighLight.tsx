import { Fragment } from "react";
import type { TextProps, TextStyle } from "react-native";
import { config } from "@/core/config/config";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { splitAround } from "./splitAround";

interface Props extends Pick<TextProps, "numberOfLines"> {
  text: string;
  /** The term in one of its examples, written in colour. */
  highlight?: string;
  /** What the learner looks for, marked yellow. */
  textSearch?: string;
  styleText?: TextStyle;
}

/** A text in which the term and the words that were looked for stand out. */
export function ExampleHighLight({ text, highlight = "", textSearch = "", styleText, numberOfLines }: Props) {
  if (!text) return null;
  const markFound = (part: string) =>
    splitAround(part, textSearch.trim()).map(({ key, text: piece, isMatch }) =>
      isMatch ? (
        <DefaultText key={key} style={[styleText, FOUND]}>
          {piece}
        </DefaultText>
      ) : (
        piece
      ),
    );
  return (
    <DefaultText numberOfLines={numberOfLines} style={styleText}>
      {splitAround(text, highlight.trim()).map(({ key, text: piece, isMatch }) =>
        isMatch ? (
          <DefaultText key={key} style={[styleText, TERM]}>
            {markFound(piece)}
          </DefaultText>
        ) : (
          <Fragment key={key}>{markFound(piece)}</Fragment>
        ),
      )}
    </DefaultText>
  );
}

const TERM = { color: "#1DA1F2", fontWeight: "600" } as const;
const { warningSmooth, light } = config.styles;
const FOUND = { backgroundColor: warningSmooth, color: light.highEmphasis };
