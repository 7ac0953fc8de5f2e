import { observer } from "mobx-react-lite";
import { TextField } from "@/ui-framework/controls/TextField";
import { type CaretWishes, useCaret } from "./useCaret";

interface Props extends Pick<Parameters<typeof TextField>[0], "theme" | "label" | "placeholder" | "testID"> {
  getValue(): string;
  onChange(value: string): void;
  wishes: CaretWishes;
}

const CHARACTERS_PER_LINE = 34;

/** A browser's input of several lines doesn't grow by itself. */
const countLines = (value: string) =>
  value.split("\n").reduce((sum, line) => sum + Math.max(Math.ceil(line.length / CHARACTERS_PER_LINE), 1), 0);

/** An input of several lines for a text with its extra fields. Typing draws only this one again. */
export const VocabularyInput = observer(function VocabularyInput(props: Props) {
  const { getValue, onChange, wishes, ...field } = props;
  const caret = useCaret(wishes);
  const value = getValue();
  return (
    <TextField
      {...field}
      {...caret}
      value={value}
      onChangeText={onChange}
      multiline
      numberOfLines={Math.min(Math.max(countLines(value), 2), 12)}
      textAlignVertical="top"
      autoCapitalize="none"
    />
  );
});
