import { StyleSheet, View } from "react-native";
import type { Theme } from "@/core/enums/Theme";
import { strings } from "@/core/strings/strings";
import { DefaultText } from "@/ui-framework/controls/DefaultText";
import { IconButton } from "@/ui-framework/controls/IconButton";
import { getPalette } from "@/ui-framework/styles/getPalette";

interface Props {
  theme: Theme;
  margin: number;
  title: string | undefined;
  onBack(): void;
}

/** Heads a page that is drawn inside a screen: its name, and the way back. */
export function BackBar({ theme, margin, title, onBack }: Props) {
  return (
    <View style={[styles.bar, { paddingHorizontal: margin - ICON_SPACE }]}>
      <IconButton testID="BACK_BTN" theme={theme} icon="chevron-left" label={strings.Back} onPress={onBack} />
      <DefaultText
        kind="heading"
        numberOfLines={1}
        role="heading"
        style={[styles.title, { color: getPalette(theme).text }]}
      >
        {title}
      </DefaultText>
    </View>
  );
}

/** What a button has around its icon: the icon itself stands at the margin. */
const ICON_SPACE = 12;

const styles = StyleSheet.create({
  bar: { minHeight: 52, flexDirection: "row", alignItems: "center" },
  title: { flex: 1 },
});
