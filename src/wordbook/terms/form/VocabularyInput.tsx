import { observer } from "mobx-react-lite";
import { TextField } from "@/ui-framework/controls/TextField";
import { countLines } from "./countLines";
import { type CaretWishes, useCaret } from "./useCaret";

interface Props extends Pick<Parameters<typeof TextField>[0], "label" | "placeholder" | "testID"> {
  getValue(): string;
  onChange(value: string): void;
  wishes: CaretWishes;
}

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
      numberOfLines={countLines(value, 2)}
      textAlignVertical="top"
      autoCapitalize="none"
    />
  );
});
