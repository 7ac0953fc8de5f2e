import { ScrollView, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from "react-native";
import { DefaultText } from "../../controls/DefaultText";
import { isLowScreen } from "../../styles/isLowScreen";
import type { Layout } from "../../styles/Layout";

interface Props {
  screenLayout: Layout;
  message: string;
  style: StyleProp<ViewStyle>;
  textStyle: StyleProp<TextStyle>;
}

/** A long message scrolls by itself and leaves the buttons in view. In a low window the whole dialog scrolls instead. */
export function DialogMessage({ screenLayout, message, style, textStyle }: Props) {
  const maxHeight = isLowScreen(screenLayout) ? undefined : screenLayout.height / 2;
  return (
    <ScrollView
      tabIndex={0}
      nestedScrollEnabled
      alwaysBounceVertical={false}
      style={[styles.frame, { maxHeight }, style]}
    >
      <DefaultText testID="DIALOG_MESSAGE" style={textStyle}>
        {message}
      </DefaultText>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: "stretch", flexGrow: 0, flexShrink: 0 } });
