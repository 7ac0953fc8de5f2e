import Feather from "@expo/vector-icons/Feather";
import { observer } from "mobx-react-lite";
import { type ComponentProps, type ReactNode, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { usePalette } from "../../styles/ThemeContext";
import { BoxFrame } from "../frame/BoxFrame";
import type { LightBoxViewProps } from "../frame/LightBoxViewProps";

interface Props
  extends LightBoxViewProps,
    Pick<ComponentProps<typeof BoxFrame>, "testID" | "title" | "desc" | "closeID"> {
  list: { testID?: string; role: "menu" | "radiogroup" };
  /** Below the rows. */
  footer?: ReactNode;
  /** `MenuRow`s. */
  children: ReactNode;
}

/** A title, a line of explanation, four rows and the buttons. */
const LEAST_HEIGHT = 360;

/** The box of a menu. A long one scrolls inside. */
export const Menu = observer(function Menu({ list, footer, children, ...props }: Props) {
  const { quiet, secondaryText } = usePalette();
  const [height, setHeight] = useState(Number.POSITIVE_INFINITY);
  const [contentHeight, setContentHeight] = useState(0);
  const [isAtEnd, setAtEnd] = useState(false);
  return (
    <BoxFrame
      {...props}
      // In a low window the margin gives way before the rows do.
      margin={Math.min(150, Math.max(16, (props.observableScreen.screenLayout.height - LEAST_HEIGHT) / 2))}
      onClose={() => props.navigatorDelegate.dismissLightBox()}
    >
      <View style={styles.body}>
        <ScrollView
          {...list}
          aria-label={props.title}
          contentContainerStyle={styles.rows}
          alwaysBounceVertical={false}
          persistentScrollbar
          scrollEventThrottle={32}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
          onContentSizeChange={(_, measured) => setContentHeight(measured)}
          onScroll={({ nativeEvent }) => setAtEnd(nativeEvent.contentOffset.y + height >= contentHeight - 8)}
        >
          {children}
        </ScrollView>
        {/* A long menu may end cleanly between two rows, and would seem whole. */}
        {contentHeight > height + 1 && !isAtEnd ? (
          <View
            testID="MORE_ACTIONS_SIGN"
            aria-hidden
            pointerEvents="none"
            style={[styles.more, { backgroundColor: quiet }]}
          >
            <Feather name="chevrons-down" size={18} color={secondaryText} />
          </View>
        ) : null}
      </View>
      {footer}
    </BoxFrame>
  );
});

const styles = StyleSheet.create({
  body: { flexShrink: 1, paddingBottom: 8 },
  rows: { paddingHorizontal: 8 },
  more: { position: "absolute", right: 12, bottom: 12, borderRadius: 16, padding: 6 },
});
