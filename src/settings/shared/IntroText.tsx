/*
 * Shows a single string as a paragraph in the text colour of the current palette, set in from both
 * sides and kept apart from what follows.
 */
import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

interface Props {
  children: string;
}

/** A paragraph of a settings page, above its groups. */
export function IntroText({ children }: Props) {
  const { text } = usePalette();
  return <DefaultText style={[styles.text, { color: text }]}>{children}</DefaultText>;
}

const styles = StyleSheet.create({ text: { marginHorizontal: 16, marginBottom: 16 } });
