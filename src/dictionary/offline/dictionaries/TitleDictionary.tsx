import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  title: string;
  desc: string;
}

/** Says what the dictionaries below are good for. */
export function TitleDictionary({ theme, title, desc }: Props) {
  const { text, note } = getPalette(theme);
  return (
    <View style={styles.title}>
      <DefaultText kind="heading" role="heading" style={{ color: text }}>
        {title}
      </DefaultText>
      <DefaultText kind="note" style={{ color: note }}>
        {desc}
      </DefaultText>
    </View>
  );
}

const styles = StyleSheet.create({ title: { gap: 4, paddingHorizontal: 16, paddingBottom: 12 } });
