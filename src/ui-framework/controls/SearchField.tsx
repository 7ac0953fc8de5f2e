import type { ComponentProps } from "react";
import { TextField } from "./TextField";

/** A field for what is looked for. Phones leave the text as it is typed. */
export function SearchField(props: Omit<ComponentProps<typeof TextField>, "icon" | "hidesLabel">) {
  return (
    <TextField
      placeholder={props.label}
      autoCapitalize="none"
      autoCorrect={false}
      returnKeyType="search"
      {...props}
      icon="search"
      hidesLabel
    />
  );
}
