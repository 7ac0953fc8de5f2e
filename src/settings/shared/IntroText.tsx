import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  children: string;
}

/** A paragraph of a settings page, above its groups. */
export function IntroText({ theme, children }: Props) {
  return <DefaultText style={[styles.text, { color: getPalette(theme).text }]}>{children}</DefaultText>;
}

const styles = StyleSheet.create({ text: { marginHorizontal: 16, marginBottom: 16 } });
