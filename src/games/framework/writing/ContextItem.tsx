import { observer } from "mobx-react-lite";
import type { StyleProp, TextStyle } from "react-native";
import { findWordPosition } from "@/core/text/findWordPosition";
import type { ObservableDefinition } from "@/state/terms/ObservableDefinition";
import { DefaultText } from "@/ui-framework/controls/DefaultText";

interface Props {
  definition: Pick<ObservableDefinition, "extraFields">;
  /** The term to leave out. */
  word: string;
  style?: StyleProp<TextStyle>;
}

const BLANK = " ".repeat(14);

/** The first example of a definition, with a blank for its term; the blank alone when it does not hold it. */
export const ContextItem = observer(function ContextItem({ definition, word, style }: Props) {
  const example = (definition.extraFields.example[0]?.[0] ?? "").trim();
  const sought = word.trim();
  const place = findWordPosition(example, sought);
  return (
    <DefaultText style={style}>
      {place < 0 ? null : example.slice(0, place)}
      <DefaultText style={[style, { textDecorationLine: "underline" }]}>{BLANK}</DefaultText>
      {place < 0 ? null : example.slice(place + sought.length)}
    </DefaultText>
  );
});
