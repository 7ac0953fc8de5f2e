/*
 * Draws the title above a section in the current palette's text colour, with a role that lets
 * screen readers announce it as a heading.
 */
import { StyleSheet } from "react-native";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { usePalette } from "@/ui-framework/styles/ThemeContext";

export function InfoHeading({ title }: { title: string }) {
  const { text } = usePalette();
  return (
    <DefaultText kind="heading" role="heading" style={[styles.heading, { color: text }]}>
      {title}
    </DefaultText>
  );
}

const styles = StyleSheet.create({ heading: { paddingTop: 24, paddingBottom: 4 } });
