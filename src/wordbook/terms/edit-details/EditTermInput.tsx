import type { ComponentProps } from "react";
import { TextField } from "@/ui-framework/controls/TextField";
import { countLines } from "../form/countLines";

interface Props extends Omit<ComponentProps<typeof TextField>, "value" | "onChange" | "onChangeText"> {
  value: string;
  onChange(value: string): void;
}

/** One detail of a term, in an input that grows with its text. */
export const EditTermInput = ({ value, onChange, ...field }: Props) => (
  <TextField
    {...field}
    numberOfLines={field.multiline ? countLines(value, 1) : undefined}
    textAlignVertical={field.multiline ? "top" : undefined}
    autoCapitalize="none"
    value={value}
    onChangeText={onChange}
  />
);
