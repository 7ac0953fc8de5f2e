import { observer } from "mobx-react-lite";
import type { ReactNode } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { defineStyleSheet } from "../../styles/defineStyleSheet";
import type { Layout } from "../../styles/Layout";
import { defaultHorizontalMarginByBreakpoints } from "../../styles/ResponsiveStyleSheet";
import { useTheme } from "../../styles/ThemeContext";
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
  const theme = useTheme();
  const { screenLayout } = props.observableScreen;
  return (
    <LightBoxFrame
      {...props}
      containerStyle={[
        lightBoxMenuScreenResponsiveStyles.compile(screenLayout, theme).light_box_container,
        { paddingVertical: getVerticalMargin(screenLayout) },
        boxContainer,
      ]}
      innerStyle={{ alignSelf: "center", width: "100%", maxWidth: 480 }}
    >
      {children({ screenLayout, close: () => props.navigatorDelegate.dismissLightBox() })}
    </LightBoxFrame>
  );
});

const lightBoxMenuScreenResponsiveStyles = defineStyleSheet({
  baseStyles: (_scale, byBreakpoints) => ({
    light_box_container: {
      justifyContent: "center",
      paddingHorizontal: byBreakpoints(defaultHorizontalMarginByBreakpoints),
    },
  }),
});
