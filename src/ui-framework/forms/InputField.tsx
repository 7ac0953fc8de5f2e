import { observer } from "mobx-react-lite";
import { type ComponentRef, useEffect, useRef } from "react";
import type { TextInput, TextInputProps } from "react-native";
import { TextField } from "../controls/TextField";
import type { FormField } from "./FormField";

interface Props extends Omit<TextInputProps, "value" | "onChangeText" | "onSubmitEditing"> {
  label: string;
  value: FormField;
  /** The keyboard's return key. It goes on to `next` when that is given. */
  onSubmitEditing?(): void;
  next?: FormField;
}

/** The fields of account forms, with what password managers and keyboards need to know. */
export const emailInput = {
  keyboardType: "email-address",
  autoComplete: "email",
} as const satisfies TextInputProps;
export const passwordInput = {
  secureTextEntry: true,
  autoComplete: "current-password",
} as const satisfies TextInputProps;
export const newPasswordInput = {
  secureTextEntry: true,
  autoComplete: "new-password",
} as const satisfies TextInputProps;

/** A text field that edits a field of the screen's model. */
export const InputField = observer(function InputField({ value, next, onSubmitEditing, ...input }: Props) {
  const ref = useRef<ComponentRef<typeof TextInput>>(null);
  const { focusRequests } = value;
  useEffect(() => {
    if (focusRequests > 0) ref.current?.focus();
  }, [focusRequests]);
  return (
    <TextField
      autoCapitalize="none"
      autoCorrect={false}
      // Otherwise the keyboard would close and open again between two fields.
      submitBehavior={next ? "submit" : "blurAndSubmit"}
      returnKeyType={next ? "next" : "done"}
      {...input}
      ref={ref}
      value={value.get()}
      error={value.error}
      onChangeText={(text) => value.set(text)}
      onSubmitEditing={() => (next ? next.focus() : onSubmitEditing?.())}
    />
  );
});
