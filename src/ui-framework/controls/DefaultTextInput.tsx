import type { ComponentRef, Ref } from "react";
import { StyleSheet, TextInput, type TextInputProps } from "react-native";
import { typography } from "@/core/theme/typography";

interface Props extends TextInputProps {
  ref?: Ref<ComponentRef<typeof TextInput>>;
}

/** A bare input in the app's font. Forms use `TextField`. */
export function DefaultTextInput({ style, ...rest }: Props) {
  return <TextInput {...rest} style={[styles.input, style]} />;
}

const { lineHeight: _, ...font } = typography.body;
const styles = StyleSheet.create({
  // The field around it shows the focus. A line height would push the text down on iOS.
  input: { ...font, padding: 0, outlineStyle: "solid", outlineWidth: 0 },
});
