import type { ReactElement } from "react";
import type { ColorValue, StyleProp, TextStyle } from "react-native";
import { removeBracketAll } from "@/core/text/removeBracketAll";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { parseTextByBracket } from "./parseTextByBracket";

const HIGHLIGHT = "#f5a623";

/** The text with the parts in colour that it marks with square brackets; null for an empty one. */
export function renderHighlight(
  text: string,
  style?: StyleProp<TextStyle>,
  color: ColorValue = HIGHLIGHT,
): ReactElement | null {
  if (!text) return null;
  return (
    <DefaultText style={style}>
      {parseTextByBracket(text).map((part, position) =>
        part.startsWith("[") ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text are told apart by their place
          <DefaultText key={position} style={[style, { color }]}>
            {removeBracketAll(part)}
          </DefaultText>
        ) : (
          part
        ),
      )}
    </DefaultText>
  );
}
