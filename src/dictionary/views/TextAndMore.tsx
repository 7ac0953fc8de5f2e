import { StyleSheet } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";
import { capitalise } from "./capitalise";

/** The title of a group of rows. */
export function TextAndMore({ theme, text }: { theme: Theme; text: string }) {
  return (
    <DefaultText kind="label" role="heading" style={[styles.title, { color: getPalette(theme).accentText }]}>
      {capitalise(text)}
    </DefaultText>
  );
}

const styles = StyleSheet.create({
  title: { paddingTop: 16, paddingBottom: 4 },
});
