import { Fragment } from "react";
import type { TextProps, TextStyle } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { paint } from "@/ui-framework/styles/paint";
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

const TERM = { color: paint.link, fontWeight: "600" } as const;

const FOUND = { backgroundColor: paint.marker, color: paint.ink };
