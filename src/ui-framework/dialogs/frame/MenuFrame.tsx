import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, type ViewStyle } from "react-native";
import { columnWidths, getPageMargin } from "@/core/theme/measures";
import type { Layout } from "../../styles/Layout";
import { LightBoxFrame } from "./LightBoxFrame";
import type { LightBoxViewProps } from "./LightBoxViewProps";

export interface MenuBodyProps {
  screenLayout: Layout;
  close(): void;
}

interface Props extends LightBoxViewProps {
  boxContainer?: StyleProp<ViewStyle>;
  children(body: MenuBodyProps): ReactNode;
}

/** A title, a line of explanation, four rows and the buttons. */
const LEAST_MENU_HEIGHT = 360;

/** In a low window the margin gives way before the rows do. */
const getVerticalMargin = ({ height }: Layout) =>
  Math.min(150, Math.max(16, (height - LEAST_MENU_HEIGHT) / 2));

/** Draws a menu in the middle of the window; a long one scrolls inside. */
export const MenuFrame = observer(function MenuFrame({ boxContainer, children, ...props }: Props) {
  const { screenLayout } = props.observableScreen;
  return (
    <LightBoxFrame
      {...props}
      containerStyle={[
        styles.container,
        {
          paddingHorizontal: getPageMargin(screenLayout.width),
          paddingVertical: getVerticalMargin(screenLayout),
        },
        boxContainer,
      ]}
      innerStyle={styles.inner}
    >
      {children({ screenLayout, close: () => props.navigatorDelegate.dismissLightBox() })}
    </LightBoxFrame>
  );
});

const styles = StyleSheet.create({
  container: { justifyContent: "center" },
  inner: { alignSelf: "center", width: "100%", maxWidth: columnWidths.form },
});
