import { type ComponentRef, type Ref, useEffect, useState } from "react";
import type { TextInput } from "react-native";
import { TextField } from "@/ui-framework/controls/TextField";
import { countLines } from "../form/countLines";

interface Props extends Omit<Parameters<typeof TextField>[0], "value" | "onChange" | "onChangeText" | "ref"> {
  ref?: Ref<ComponentRef<typeof TextInput>>;
  /** As it was read from a term's text: without spaces around it. */
  value: string;
  onChange(value: string): void;
}

/** Keeps what the learner types: the space after a first word would be gone before the second one. */
export function EditTermInput({ value, onChange, ...field }: Props) {
  const [typed, setTyped] = useState(value);
  useEffect(() => {
    setTyped((current) => (current.trim() === value ? current : value));
  }, [value]);
  return (
    <TextField
      {...field}
      numberOfLines={field.multiline ? countLines(typed, 1) : undefined}
      textAlignVertical={field.multiline ? "top" : undefined}
      autoCapitalize="none"
      value={typed}
      onChangeText={(text) => {
        setTyped(text);
        onChange(text);
      }}
    />
  );
}
