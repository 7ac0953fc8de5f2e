import { diffChars } from "diff";
import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";

interface Props {
  /** What the learner typed. */
  text: string;
  textCorrect: string;
  color: string;
  /** Of what does not belong there. */
  colorFalse: string;
}

/** A typed answer in which the mistakes are marked. What is missing is not shown. */
export function ShowText({ text, textCorrect, color, colorFalse }: Props) {
  let place = 0;
  const runs = diffChars(text, textCorrect, { ignoreCase: true })
    .filter(({ added }) => !added)
    .map(({ value, removed }) => {
      const start = place;
      place += value.length;
      // As it was typed: a run in common may differ in its capitals.
      return { start, typed: text.slice(start, place), isWrong: removed };
    });
  return (
    <DefaultText style={styles.text}>
      {runs.map(({ start, typed, isWrong }) => (
        <DefaultText
          key={start}
          style={[styles.text, { color: isWrong ? colorFalse : color }, isWrong ? styles.wrong : undefined]}
        >
          {typed}
        </DefaultText>
      ))}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 18, lineHeight: 26 },
  // Not by colour alone.
  wrong: { textDecorationLine: "line-through" },
});
