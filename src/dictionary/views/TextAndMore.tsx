/*
 * Renders a group's title as a label with the heading role, which lets screen readers announce it
 * as a heading. The palette in use gives the colour.
 */
import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";
import { capitalise } from "./capitalise";

/** The title of a group of rows. */
export function TextAndMore({ text }: { text: string }) {
  const { accentText } = usePalette();
  return (
    <DefaultText kind="label" role="heading" style={[styles.title, { color: accentText }]}>
      {capitalise(text)}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 16, paddingBottom: 4 },
});
