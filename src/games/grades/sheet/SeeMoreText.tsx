/*
 * Shows a text in at most three lines, with a button below it that opens it and folds it again.
 * The number of characters alone decides whether there is a button; how many lines the text takes
 * plays no part.
 */
import { useState } from "react";
import type { StyleProp, TextStyle } from "react-native";
import { get } from "@/core/config/remoteSettings";
import { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  text: string | undefined;
  style?: StyleProp<TextStyle>;
}

/** A text that is folded while it is long. It stands on dark ground. */
export function SeeMoreText({ text = "", style }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  // `||` makes a setting of 0 count as 100 too. With 100, a text of 100 characters is still short
  // and one of 101 is long.
  const isLong = text.length > (get("maxLenShowMore") || 100);
  return (
    <>
      <DefaultText kind="note" numberOfLines={isLong && !isOpen ? 3 : 30} style={style}>
        {text}
      </DefaultText>
      {isLong ? (
        <DefaultText
          kind="note"
          role="button"
          suppressHighlighting
          style={{ color: getPalette(Theme.DARK).accentText }}
          onPress={() => setIsOpen(!isOpen)}
        >
          {isOpen ? strings.SeeLess : strings.SeeMore}
        </DefaultText>
      ) : null}
    </>
  );
}
