import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

export function InfoHeading({ theme, title }: { theme: Theme; title: string }) {
  return (
    <DefaultText kind="heading" role="heading" style={[styles.heading, { color: getPalette(theme).text }]}>
      {title}
    </DefaultText>
  );
}

const styles = StyleSheet.create({ heading: { paddingTop: 24, paddingBottom: 4 } });
