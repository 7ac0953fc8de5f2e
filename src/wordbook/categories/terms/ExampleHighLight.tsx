import { Fragment } from "react";
import type { TextProps, TextStyle } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
import { splitAround } from "./splitAround";

interface Props extends Pick<TextProps, "numberOfLines"> {
  text: string;
  /** The term in one of its examples. */
  highlight?: string;
  /** What the learner looks for. */
  textSearch?: string;
  styleText?: TextStyle;
}

/** A text in which the term and the words that were looked for are marked. */
export function ExampleHighLight({ text, highlight = "", textSearch = "", styleText, numberOfLines }: Props) {
  if (!text) return null;
  const markFound = (part: string) =>
    splitAround(part, textSearch.trim()).map(({ key, text: piece, isMatch }) =>
      isMatch ? (
        <DefaultText key={key} style={[styleText, MARKED]}>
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
          <DefaultText key={key} style={[styleText, MARKED]}>
            {markFound(piece)}
          </DefaultText>
        ) : (
          <Fragment key={key}>{markFound(piece)}</Fragment>
        ),
      )}
    </DefaultText>
  );
}

const MARKED = { backgroundColor: paint.marker, color: paint.ink };
